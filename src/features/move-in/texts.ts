export const addressForm = {
  deleteTitle: 'Are you sure you want to delete this address?',
  deleteText: '3 or more years of address history will give you a more accurate (and usually higher) credit indicator.',
  deleteButton: 'Yes, Delete it',
  dismissTitle: 'Are you sure you want to dismiss addition of this address?',
  dismissButton: 'Yes, Dismiss it',
};
