/** The addresses that carry a secret: whoever reads the segment after them can sign in, or answer in another's name. */
const secretAfter = [
  '/sign-in-with-token/',
  '/auth/ghost-mode/',
  '/references/landlord-submit/',
  '/references/employer-submit/',
  '/address-changer/redirect-to-payment/',
  '/address-changer/redirect-to-payment-web/',
  '/rent-track/redirect-to-payment/',
  '/rent-track/redirect-to-payment-web/',
];

/** A pathname as it may be told to others. */
export const maskTokens = (pathname: string) => {
  const prefix = secretAfter.find((start) => pathname.startsWith(start));
  return prefix ? prefix + pathname.slice(prefix.length).replace(/^[^/]+/, ':token') : pathname;
};
