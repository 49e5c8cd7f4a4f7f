/**
 * Holds the paths that the tracker navigates to; those under `/rent-tracking` have to match the
 * route table.
 */
export const OVERVIEW = '/rent-tracking';
export const EDUCATION = '/rent-tracking/education';
export const WIZARD = '/rent-tracking/add';
export const DETAILS = '/rent-tracking/details';
export const PAYMENTS = '/rent-tracking/payments';
export const UPDATE_TENANCY = '/rent-tracking/update-tenancy';
/**
 * Lies outside `/rent-tracking`, so the tracker's own routes don't cover it.
 */
export const SHORT_SETUP = '/simplified-rt';
