export const texts = { securePayment: 'Secure payment', identityCheck: 'Identity check' };
