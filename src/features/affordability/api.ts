/*
 * Gives the affordability endpoints typed functions. The record and its bills each have a post and
 * a put on the same path, which return the same type. Writes pass their response through
 * `requireData`, while reads return it as it comes.
 */
import { get, post, put, requireData } from '@/core/api/http';
import type { AffordabilityBills, AffordabilityRecord, FinancialInfo, Questions } from '@/state/rentAffordability';

/** Whole pounds a month, or -1 for none. */
export type Bills = Omit<AffordabilityBills, 'total'>;
export type RentShare = { trackerPc: number };
export type CategoryChoice = { category: 'FINANCE' | 'LIFESTYLE' };
export type Answer = { questionId: string; optionId: string };

export const getMonthlyAmounts = () => get<FinancialInfo>('/facts/financial-info');

/**
 * The body is empty, so a caller has nothing to supply; a share is sent through `updateStatus`.
 */
export const submitStatus = () => post<AffordabilityRecord>('/affordability', {}).then(requireData);
export const updateStatus = (share: RentShare) => put<AffordabilityRecord>('/affordability', share).then(requireData);

export const submitBills = (bills: Bills) => post<AffordabilityRecord>('/affordability/bill', bills).then(requireData);
export const updateBills = (bills: Bills) => put<AffordabilityRecord>('/affordability/bill', bills).then(requireData);

export const getInterestQuestions = () => get<Questions>('/affordability/questions');
/**
 * Returns `Questions`, like the read above, so the store can handle both alike.
 */
export const submitInterestCategory = (choice: CategoryChoice) =>
  post<Questions>('/affordability/response', choice).then(requireData);
export const submitInterestAnswers = (answer: Answer) =>
  post<Questions>('/affordability/answer', answer).then(requireData);
