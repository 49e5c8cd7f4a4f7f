import { formatDate, MMM_YYYY } from '@/core/dates';
import { addressToString } from '@/core/domain/formatAddress';
import { formatValue } from '@/core/formatters';
import type { ReferenceHistoryEntry } from '@/state/types/referenceRecords';
import type { Reference } from './api';
import type { Kind } from './kind';
import { kinds, list, stepsTitle, timeline } from './texts';

export const refereeNameOf = ({ referee }: Reference) => (referee ? `${referee.firstName} ${referee.lastName}` : '');

/** "from: Mar 2021", or '' if the start is unknown. */
export const startOf = ({ address, startDate }: Reference) => {
  const start = address?.startDate ?? startDate;
  return start ? `${list.from}: ${formatDate(start, MMM_YYYY)}` : '';
};

/** The heading of a reference's page. */
export const summaryOf = (kind: Kind, reference: Reference) =>
  kind === 'employer'
    ? { title: reference.companyName, subtitle: `${formatValue(reference.annualSalary)} / ${list.perAnnum} ` }
    : { title: refereeNameOf(reference), subtitle: addressToString(reference.address ?? {}) };

export const statusMessageOf = (kind: Kind, { currentStep, status = '' }: Reference) =>
  kinds[kind].messages[currentStep ?? '']?.[status];

/** The title of a timeline card. A history opens with the renter's details and the first request. */
export const cardText = ({ step, status }: Pick<ReferenceHistoryEntry, 'step' | 'status'>, index: number) => {
  if (step === 'REFEREE' && status === 'PENDING' && index !== 1) return timeline.newRequest;
  if (step === 'USER' && index !== 0) return timeline.detailsUpdated;
  if (step === 'HISTORY') return timeline.updated;
  return stepsTitle[step]?.[status] ?? '';
};
