/** Path prefixes followed by a secret token. */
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

/** Masks any token in a pathname, so that it is safe to report. */
export const maskTokens = (pathname: string) => {
  const prefix = secretAfter.find((start) => pathname.startsWith(start));
  return prefix ? prefix + pathname.slice(prefix.length).replace(/^[^/]+/, ':token') : pathname;
};
