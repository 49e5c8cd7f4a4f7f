/** Next-step texts for the completion dialogs. */
export const leasecardRouteTextForModals = {
  redirectToIncome: 'The next step is to verify your income.',
  redirectToRent: "The next step is to verify that you've been paying your rent.",
  redirectToCreditCheck: 'The next step is to do a background check.',
  redirectToRentPref: 'The next step is to tell us about your rental preferences.',
  redirectToEmployerRef: 'The next step is to request a reference from your employer.',
  redirectToLandlordRef: 'The next step is to request a reference from your landlord.',
  redirectToGuarantor: 'The next step is to invite a rent guarantor.',
  redirectToDFIOrShareIfNoAvailable: 'Unfortunately, you have not qualified for deposit-free insurance this time.',
};
