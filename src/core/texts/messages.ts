/** Success toasts. */
export const successMessages = {
  categoryUpdated: 'Category has been updated successfully',
  budgetDeleted: 'Budget has been deleted successfully',
  budgetUpdate: 'Budget has been updated successfully',
  budgetSave: 'Budget has been saved successfully',
  slothSave: 'Sloth data has been saved successfully',
  suggestionPosted: "Got it, thanks! We'll take that on board.",
};

export const commonMessages = {
  checkYouInternet: 'Please check your internet connection.',
};
