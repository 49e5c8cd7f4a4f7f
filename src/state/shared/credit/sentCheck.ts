import { reportUnexpected } from '@/core/api/failures';
import { LocalStorage, readRecord, writeRecord } from '@/core/storage';
import type { AsyncAction, RootState } from '@/core/store';
import type { PassportStatuses } from '@/state/types/passportStatuses';
import { loadPassportStatuses } from '../statuses/actions';
import { CHECK_TIMEOUT_MS } from './api';

/** A check whose result the renter hasn't seen. It is stored, so that a reload doesn't cost another attempt. */
type SentCheck = {
  at: number;
  /** The details that were checked. */
  details: string;
  /** The result that was there before; absent once the back end has said that the check is done. */
  earlierResult?: string;
};

type State = Pick<PassportStatuses['creditCheckState'], 'status' | 'updatedAt'> | null | undefined;

/** Differs for every check, even if two end alike. */
export const resultOf = (state: State) => `${state?.status ?? ''} ${state?.updatedAt ?? ''}`;

const detailsOf = ({ auth: { user }, addressHistory: { addresses } }: RootState) => {
  const { firstName, middleName, lastName, dateOfBirth, phone, nationality } = user;
  return JSON.stringify([firstName, middleName, lastName, dateOfBirth, phone, nationality, addresses]);
};

const KEY = 'sentCreditCheck';
export const readSentCheck = () => readRecord<SentCheck>(KEY);
export const forgetSentCheck = () => LocalStorage.removeItem(KEY);

/** Remembers the check that is about to be sent, or that the back end has just finished. */
export const rememberCheck = (state: RootState, isDone = false) =>
  writeRecord(KEY, {
    at: Date.now(),
    details: detailsOf(state),
    earlierResult: isDone ? undefined : resultOf(state.statuses.passport.creditCheckState),
  } satisfies SentCheck);

/** Forgets the check, so that a retry sends another, if this is its result. Resolves to false if it isn't. */
export const forgetSeenCheck = async (state: State) => {
  const sent = await readSentCheck().catch(reportUnexpected);
  if (sent && resultOf(state) === sent.earlierResult) return false;
  await forgetSentCheck().catch(reportUnexpected);
  return true;
};

/** How long the result of a check without a response may still take. */
export const remainingTime = ({ at, earlierResult }: SentCheck) =>
  earlierResult === undefined ? 0 : CHECK_TIMEOUT_MS - Math.max(0, Date.now() - at);

/** Whether a check of the same details is running, or has a result that the renter hasn't seen. */
export const hasUnseenCheck = (): AsyncAction<boolean> => async (dispatch, getState) => {
  const sent = await readSentCheck();
  if (!sent || sent.details !== detailsOf(getState())) return false;
  if (sent.earlierResult === undefined || remainingTime(sent) > 0) return true;
  return resultOf((await dispatch(loadPassportStatuses())).creditCheckState) !== sent.earlierResult;
};
