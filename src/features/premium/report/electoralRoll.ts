/*
 * Turns electoral roll data into a registration flag and display lines, the current address before
 * the previous ones.
 */
import { getYearFromDate } from '@/core/dates';
import { addressToString } from '@/core/domain/formatAddress';
import type { CreditReport, ElectoralRollEntry } from '@/state/types/premiumRecords';
import { personal as texts } from './texts';

type Line = { label: string; note: string; value: string };

/**
 * Falsy parts are dropped, so a missing house name leaves no stray separator.
 */
const join = (separator: string, ...parts: (string | number | undefined)[]) => parts.filter(Boolean).join(separator);

const lineOf = (label: string, entry: ElectoralRollEntry): Line => ({
  label,
  note: `${entry.startDate} - ${entry.endDate || texts.present}`,
  value: join(
    ',\n',
    join(', ', join(' ', entry.houseNumber, entry.houseName), entry.street),
    join(', ', entry.postTown, entry.postcode),
  ),
});

/** Whether the renter is registered where they live now, and their addresses on the roll, newest first. */
export const electoralRollOf = (
  data: Partial<Pick<CreditReport['personal'], 'electoralRole' | 'electoralRollData'>> = {},
) => {
  const { electoralRole, electoralRollData: entries } = data;
  const current = entries?.find((entry) => entry.current);
  // `filter` makes a new array, so the in-place sort leaves the report's own data alone.
  const previous = (entries ?? []).filter((entry) => !entry.current).sort((a, b) => b.startDate - a.startDate);
  const lines = [
    ...(current ? [lineOf(texts.currentAddress, current)] : []),
    ...previous.map((entry, index) =>
      lineOf(previous.length > 1 ? `${texts.previousAddress} ${index + 1}` : texts.previousAddress, entry),
    ),
  ];
  // Only a roll that is there but empty falls back on the registered address. A missing roll gives
  // no lines, though `isPresent` can still be true.
  if (entries?.length === 0 && electoralRole?.present) {
    const address = electoralRole.currentAddress ?? {};
    const note = `${getYearFromDate(address.startDate)} - ${texts.present}`;
    lines.push({ label: texts.currentAddress, note, value: addressToString(address) });
  }
  return { isPresent: Boolean(current || electoralRole?.present), lines };
};
