/** For a return from the checkout to an account that doesn't have the payment. Another account may have it. */
export const paymentNotFound = {
  title: 'Payment not found',
  text: 'We can’t find a payment in this account. If you have just paid with another one, sign in there and don’t pay again.',
};
