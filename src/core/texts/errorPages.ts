/** The not-found page. */
export const notFound = {
  title: 'Nothing to see here',
  description:
    'It looks as though that page isn’t available. Sorry for the inconvenience. Tap below and we’ll get you on your way!',
  primaryButtonText: 'Head home',
};

/** The page shown while the back end is down. */
export const serverUnavailable = {
  title: 'Hmm. That’s not right!',
  description: 'We’re sorry, something went wrong. Please tap below to head home and try again.',
  primaryButtonText: 'Head home',
};
