import { isPastDay } from '@/core/dates';
import { COUNTRIES_LIST } from '@/core/domain/countries';
import { shortAddressToString } from '@/core/domain/formatAddress';
import { currentWebAppUrl } from '@/core/links';
import type { AddressChangerAddress, SlotMove } from '@/state/services';
import type { PostalAddress } from '@/state/types/address';
import type { AddressChangerRequest, OrderAddress } from './api';
import { paymentCanceledUrl, paymentSuccessUrl } from './paths';

/** Service codes by display name. */
const SLOTH_SERVICES: Record<string, string> = {
  'Water provider': 'WATER_PROVIDER',
  HMRC: 'HMRC',
  'Council Tax': 'COUNCIL_TAX',
  'Electoral Roll': 'ELECTORAL_ROLL',
  'Student Loans': 'STUDENT_LOANS',
  'TV Licensing': 'TV_LICENSING',
};
const SLOTH_SERVICES_RESERVE = Object.fromEntries(Object.entries(SLOTH_SERVICES).map(([name, code]) => [code, name]));

export const OFFERED_SERVICES = ['Water provider', 'HMRC', 'Council Tax', 'Student Loans', 'TV Licensing'];

export type CompleteMove = { [Step in keyof SlotMove]-?: NonNullable<SlotMove[Step]> };

/** A move whose day has passed was left, and counts as not begun. */
export const isComplete = (move: SlotMove): move is CompleteMove =>
  move.slotMoveServices.length > 0 &&
  Boolean(move.slotMoveSourceAddress && move.slotMoveDestinationAddress && move.slotMoveUserData) &&
  Boolean(move.slotMoveMoveInDate && !isPastDay(move.slotMoveMoveInDate));

export const toChangerAddress = ({ flat, ...address }: PostalAddress): AddressChangerAddress => ({
  flatNumber: flat,
  ...address,
});

export const describeHome = (home: AddressChangerAddress) =>
  shortAddressToString({ ...home, flat: home.flatNumber, district: home.county });

const toOrderAddress = ({ id: _id, postCode, ...home }: AddressChangerAddress): OrderAddress => ({
  ...home,
  postcode: postCode,
  countryName: COUNTRIES_LIST.find(({ value }) => value === home.countryCode)?.label ?? '',
});

export const toRequest = (move: CompleteMove, amount: number): AddressChangerRequest => {
  const { slotMoveSourceAddress: from, slotMoveDestinationAddress: to } = move;
  return {
    slotMoveServices: move.slotMoveServices.map((name) => SLOTH_SERVICES[name]),
    slotMoveSourceAddress: toOrderAddress({ ...from, county: from.county ?? '', flatNumber: from.flatNumber ?? '' }),
    // Unlike the old home's, these two are left out when empty.
    slotMoveDestinationAddress: toOrderAddress({
      ...to,
      county: to.county || undefined,
      flatNumber: to.flatNumber || undefined,
    }),
    slotMoveUserData: move.slotMoveUserData,
    slotMoveMoveInDate: move.slotMoveMoveInDate,
    amount,
    successUrl: currentWebAppUrl + paymentSuccessUrl,
    cancelUrl: currentWebAppUrl + paymentCanceledUrl,
  };
};

const fromOrderAddress = ({ postcode, countryName: _name, ...home }: OrderAddress) => ({ ...home, postCode: postcode });

/** The answers in a stored request. Another version of the app may have left some out. */
export const fromRequest = (request: Partial<AddressChangerRequest>): SlotMove => ({
  slotMoveServices: request.slotMoveServices?.map((code) => SLOTH_SERVICES_RESERVE[code]) ?? [],
  slotMoveSourceAddress: request.slotMoveSourceAddress && fromOrderAddress(request.slotMoveSourceAddress),
  slotMoveDestinationAddress:
    request.slotMoveDestinationAddress && fromOrderAddress(request.slotMoveDestinationAddress),
  slotMoveUserData: request.slotMoveUserData,
  slotMoveMoveInDate: request.slotMoveMoveInDate,
});
