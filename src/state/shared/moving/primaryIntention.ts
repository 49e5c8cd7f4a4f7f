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
 * Tells the back end why the renter joined, if a link said so: the one on screen, or an earlier one that the device
 * remembers. Several screens do this when they open; together they tell it once. What fails is tried again next time.
 */
export const handOverPrimaryIntention = (fromLink?: string) => {
  underWay ??= handOver(fromLink)
    .catch(reportUnexpected)
    .finally(() => {
      underWay = undefined;
    });
  return underWay;
};
