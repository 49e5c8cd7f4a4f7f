/**
 * Holds the wording of the document screens: choosing a category, uploading and previewing. Most
 * entries are fixed strings; the category subtitles and the unsupported-file message are built
 * from their arguments.
 */
type CategorizationTexts = { backButtonText: string; subtitle: string };

/**
 * Only the last words of the subtitle vary: `rent` gives "to verify your rent."
 */
const verifying = (backButtonText: string, what: string): CategorizationTexts => ({
  backButtonText,
  subtitle: `Please select which document you would like to upload to verify your ${what}.`,
});

/**
 * A `Map` lookup gives undefined for an unlisted section, and `default` has the same shape to
 * stand in.
 */
export const categorization = {
  title: 'Choose Document Type',
  bySection: new Map([
    ['income', verifying('Income details', 'income')],
    ['rent', verifying('Rent details', 'rent')],
    ['savings', verifying('Savings details', 'savings')],
  ]),
  default: { backButtonText: 'Back', subtitle: 'Please select which document you would like to upload.' },
};

export const upload = { backButtonText: 'Document type', genericBackButtonText: 'Back' };

export const preview = {
  title: 'Document',
  statuses: { ACCEPTED: 'Document Accepted', REJECTED: 'Document Rejected' },
  previous: 'Previous document',
  next: 'Next document',
  missing: 'We could not find this document. It may have been removed.',
  problemToLoad: 'There was a problem loading file preview',
  refresh: 'Refresh',
  // `pdf` gives "Unable to preview pdf files"; an empty extension gives "Unable to preview such
  // files".
  unableToPreview: (extension: string) => `Unable to preview ${extension || 'such'} files`,
};
