import { matchPath } from './match';

/**
 * The routes whose `:token` must not be reported: a secret by which anybody could act in another's name, or what a renter
 * pays. They are listed here because a path is reported before its lazy route table has loaded. app/routes.test.ts fails
 * on a missing token.
 */
const secretRoutes = [
  '/address-changer/redirect-to-payment-web/:token',
  '/address-changer/redirect-to-payment/:token',
  '/auth/ghost-mode/:token',
  // Here they are a payment's amount and payee, and below a month's rent: its status, amount and dates.
  '/budget-tracker/re-categorization-transaction/:category/:date/:token/:id/:token',
  '/budget-tracker/re-categorization-transaction/:category/:date/:token', // not a route
  '/missing-rt/details/payment-list/:id/:token/:token/:token/:token',
  '/missing-rt/details/payment-list/:id/:token',
  '/references/employer-submit/:token',
  '/references/landlord-submit/:token',
  '/rent-track/redirect-to-payment/:token',
  '/sign-in-with-token/:token',
];

/** A pathname that is safe to report. It uses the router's matcher, so what opens such a route is always masked. */
export const maskTokens = (pathname: string) => {
  // In any case of letters: a link that ends on the not-found page still holds a live token.
  const pattern = secretRoutes.find((route) => matchPath(`${route}/*`, pathname.toLowerCase()));
  if (!pattern) return pathname;
  const names = pattern.split('/').filter(Boolean);
  const segments = pathname.split('/').filter(Boolean);
  return `/${segments.map((segment, index) => (names[index] === ':token' ? ':token' : segment)).join('/')}`;
};
