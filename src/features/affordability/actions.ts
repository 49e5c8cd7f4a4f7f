/*
 * Ties the affordability requests to the store: reads go through `load` and writes through `send`,
 * each with the slice part that it belongs to. The questions and both kinds of reply to them share
 * one part.
 */
import { load, send } from '@/core/api/requests';
import { replace } from '@/core/navigation/actions';
import type { AsyncAction } from '@/core/store';
import * as slice from '@/state/rentAffordability';
import * as api from './api';
import type { Answer, Bills, CategoryChoice, RentShare } from './api';
import { CALCULATOR_PATH } from './constants';

/**
 * The spread adds `isQuiet` for this request without changing the slice's own object.
 */
export const requestVerifyIncome = () => load({ ...slice.financialInfo, isQuiet: true }, api.getMonthlyAmounts);

export const updateRAStatus = () => send(slice.affordabilityStart, api.submitStatus);

export const updateRAValue = (share: RentShare) => send(slice.affordabilityUpdate, api.updateStatus, share);

/**
 * If the save rejects, the calculator isn't opened. Replacing the page keeps Back from returning
 * to the one that saved the bills.
 */
const savingBills =
  (request: typeof api.submitBills) =>
  (bills: Bills): AsyncAction =>
  async (dispatch) => {
    await dispatch(send(slice.billsSave, request, bills));
    dispatch(replace(CALCULATOR_PATH));
  };

export const addAffordabilityBills = savingBills(api.submitBills);
export const updateAffordabilityBills = savingBills(api.updateBills);

export const requestQuestions = () => load(slice.affordabilityQuestions, api.getInterestQuestions);
export const postCategory = (choice: CategoryChoice) =>
  send(slice.affordabilityQuestions, api.submitInterestCategory, choice);
export const postAnswers = (answer: Answer) => send(slice.affordabilityQuestions, api.submitInterestAnswers, answer);
