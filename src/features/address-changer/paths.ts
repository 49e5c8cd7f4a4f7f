import { path } from '@/core/navigation/match';
import type { PickedHome } from '@/state/services';

/** "create" is the first pass through the steps; "edit" changes one answer from the confirmation screen. */
export type ScreenMode = 'create' | 'edit';
/** Whether the address form starts from a lookup result or from the stored answer. */
export type SearchType = 'auto' | 'manual';

export const LANDING_PATH = '/address-changer';
export const EXIT_PATH = '/home/services';
export const paymentSuccessUrl = '/address-changer/payment-processing';
/** The confirmation screen. */
export const paymentCanceledUrl = '/address-changer/confirm-your-details';

export const stepPaths = {
  services: (mode: ScreenMode) => path('/address-changer/select-services/:mode', { mode }),
  addressList: (mode: ScreenMode) => path('/address-changer/address-list/:mode', { mode }),
  search: (home: PickedHome['home'], mode: ScreenMode) =>
    home === 'sourceAddress'
      ? path('/address-changer/where-old-home/:mode', { mode })
      : path('/address-changer/where-new-home/:mode', { mode }),
  addressForm: (addressTypeValue: PickedHome['home'], searchTypeValue: SearchType, mode: ScreenMode) =>
    path('/address-changer/address-auto-search/:addressTypeValue/:searchTypeValue/:mode', {
      addressTypeValue,
      searchTypeValue,
      mode,
    }),
  moveDate: (mode: ScreenMode) => path('/address-changer/when-you-moving/:mode', { mode }),
  aboutYou: (mode: ScreenMode) => path('/address-changer/about-you/:mode', { mode }),
};
