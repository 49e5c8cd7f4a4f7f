import { reportUnexpected } from '@/core/api/failures';
import { LocalStorage } from '@/core/storage';
import { OPTIONS } from '@/core/domain/whyJoined';
import type { WhyJoined } from '@/core/domain/whyJoined';
import { changeWhyChooseDovrel } from './api';

const isAnswer = (value?: string | null): value is WhyJoined => Object.hasOwn(OPTIONS, value ?? '');

const handOver = async (fromLink?: string) => {
  const answer = isAnswer(fromLink) ? fromLink : await LocalStorage.getItem('primaryIntention');
  if (!isAnswer(answer)) return;
  await changeWhyChooseDovrel({ answer });
  await LocalStorage.removeItem('primaryIntention');
};

let underWay: Promise<void> | undefined;

/**
 * Sends why the renter joined, if the current link or a stored earlier one says so. Several screens call this on mount,
 * but it is sent once. A failure is retried on the next call.
 */
export const handOverPrimaryIntention = (fromLink?: string) => {
  underWay ??= handOver(fromLink)
    .catch(reportUnexpected)
    .finally(() => {
      underWay = undefined;
    });
  return underWay;
};
