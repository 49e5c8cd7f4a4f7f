/**
 * Holds the wording of the marketplace tab: the search placeholder that `Services` reads, the
 * category label, and the texts for suggesting a missing service.
 */
export const services = {
  searchOurOffers: 'Search our offers',
  categories: 'Categories',
  dialogTitle: 'Something missing?',
  dialogDesc: 'Let us know if there’s a product or service you’re interested in, and we’ll see what we can do.',
  dialogActionTitle: 'Let us know',
  suggestionsPopupTitle: "Tell us what's missing",
  suggestionsPopupDesc:
    "We're always keen to know what services interest you, so we can do our best to make it happen.",
  placeholderText: 'Type your suggestions here...',
  send: 'Send',
};
