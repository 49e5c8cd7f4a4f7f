export const texts = { securePayment: 'Secure payment' };
