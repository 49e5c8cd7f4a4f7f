/*
 * Covers the address changer from its first page to payment. Most steps start with a stored
 * request, as if earlier screens had been filled in, and share their storage and `mode` through
 * one spread object. Where a second entry leaves out the stored order or the navigation state, the
 * visit has to end at '/address-changer'.
 */
import type { AddressChangerRequest } from '@/features/address-changer/api';
import type { Samples } from '../routes/sample.ts';

const uk = { countryCode: 'GB', countryName: 'United Kingdom' };
/**
 * The sample for '/address-changer/confirm-your-details' expects 'The Elms, Park Road', which is
 * the house name and street of the destination here, so change them together.
 */
const request: AddressChangerRequest = {
  slotMoveServices: ['WATER_PROVIDER', 'COUNCIL_TAX', 'TV_LICENSING'],
  slotMoveSourceAddress: { ...uk, houseNumber: '4', street: 'Mill Lane', town: 'Leeds', postcode: 'LS1 4AB' },
  slotMoveDestinationAddress: { ...uk, houseName: 'The Elms', street: 'Park Road', town: 'York', postcode: 'YO1 7HH' },
  slotMoveUserData: {
    firstName: 'Fay',
    lastName: 'Ng',
    dob: '1990-03-05',
    email: 'fay@renter.test',
    mobile: '07400123456',
  },
  slotMoveMoveInDate: '2026-07-01',
  amount: 29.99,
  successUrl: '',
  cancelUrl: '',
};

/** As after a checkout that was left. */
const storage = { ADDRESS_CHANGER_COST: '29.99', ADDRESS_CHANGER_REQUEST_DATA: JSON.stringify(request) };
/**
 * Spreading is shallow: a `params` written after `...create` replaces the whole object, `mode`
 * included. That is why the auto-search entry takes only `storage` and lists all three of its
 * parameters.
 */
const create = { storage, params: { mode: 'create' } };
/**
 * `as const` keeps `only` as the literal 'android'; widened to string it wouldn't fit `Sample`.
 * `keepsLoading` allows the spinner that stays on this screen.
 */
const checkout = { only: 'android', params: { token: 'sample' }, shows: 'Secure payment', keepsLoading: true } as const;

export const samples: Samples = {
  '/address-changer': { shows: '£30' },
  '/address-changer/select-services/:mode': { ...create, shows: 'Select all' },
  '/address-changer/address-list/:mode': { ...create, shows: 'Current Address' },
  '/address-changer/where-old-home/:mode': { ...create, shows: 'Search for your address' },
  '/address-changer/where-new-home/:mode': { ...create, shows: 'Search for the postcode' },
  '/address-changer/address-auto-search/:addressTypeValue/:searchTypeValue/:mode': {
    storage,
    params: { addressTypeValue: 'destinationAddress', searchTypeValue: 'manual', mode: 'edit' },
    shows: 'Search by postcode instead',
  },
  '/address-changer/when-you-moving/:mode': { ...create, shows: 'When are you moving?' },
  '/address-changer/about-you/:mode': { ...create, shows: 'Tell us a bit about you' },
  '/address-changer/confirm-your-details': [
    { storage, shows: 'The Elms, Park Road' },
    { shows: 'Who we can tell', endsAt: '/address-changer' },
  ],
  '/address-changer/redirect-to-payment/:token': checkout,
  '/address-changer/redirect-to-payment-web/:token': { ...checkout, as: null },
  '/address-changer/payment-processing': [
    { storage: { ADDRESS_CHANGER_ORDER_ID: 'unpaid' }, shows: 'Oops, something went wrong', isErrorPage: true },
    { storage, shows: 'Who we can tell', endsAt: '/address-changer' },
  ],
  '/address-changer/payment-success': [
    { state: { isApproved: true }, shows: 'What next?' },
    { shows: 'Who we can tell', endsAt: '/address-changer' },
  ],
};
