/** Toasts after a change to the address history. */
export const addressMessages = {
  addressAdded: 'Address was successfully added.',
  addressDeleted: 'Address was successfully deleted.',
  addressEdited: 'Address was successfully edited.',
};

/** Validation errors for a manually entered address. */
export const addressErrors = {
  errorHouse: 'At least one house name or house number should be specified.',
  errorStreet: 'Street is required.',
  errorTown: 'Town / City is required.',
  errorPostcode: 'Postcode is required.',
};

export const dateInFuture = 'Date can not be in future.';
