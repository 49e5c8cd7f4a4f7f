import { makeQuery } from '@/core/navigation/query';
import { GROW_TAB } from '@/core/navigation/tabPaths';
import type { GrowCard } from '@/state/dovrelPremium';
import type { KestrumCreditStatus } from '@/state/kestrumCredit';
import type { DG_NEXT_STEP_TYPE } from '@/state/shared/grow/constants';
import type { CREDIT_PROFILE_CARD_STATUS } from '@/state/shared/premium/constants';
import { isProfileComplete } from '@/state/shared/premium/selectors';
import type { FinanceScoreData, PremiumStatus } from '@/state/types/premiumRecords';
import { creditIntroPath, financeIntroPath, kestrumIntroPath } from './paths';
import { buttons, creditProfileCard as texts } from './tabTexts';

type NextStep = {
  nextStepTxt: string;
  title: string;
  btnText: string;
  path: string;
  type: keyof typeof DG_NEXT_STEP_TYPE;
  from?: GrowCard;
};

/** What is missing here hasn't loaded, and so suggests no step. */
export type Progress = {
  isPremium: boolean;
  bankDisconnected?: boolean;
  rent?: { isTracking: boolean; hasReminders: boolean; hasAcceptedTerms: boolean };
  /** Also missing while the feature is switched off. */
  kestrumCredit?: KestrumCreditStatus;
  credit?: PremiumStatus | null;
  finance?: FinanceScoreData | null;
};

const step = (title: string, isStarted: boolean, path: string, from?: GrowCard): NextStep => ({
  nextStepTxt: texts.nextStep,
  title,
  btnText: isStarted ? buttons.continueSetUp : buttons.letsGo,
  path,
  type: 'DG_NORMAL',
  from,
});

const reconnect: NextStep = {
  nextStepTxt: texts.bankDisconnected,
  title: texts.reconnectYourBankTo,
  btnText: texts.reconnectBank,
  path: `/account/banks${makeQuery({ from: GROW_TAB })}`,
  type: 'DG_ERROR',
};

const rentStep = ({ rent }: Progress) =>
  rent && (!rent.isTracking || rent.hasReminders)
    ? step(texts.setUpRenting, rent.hasAcceptedTerms, '/rent-track')
    : undefined;

const creditStep = ({ credit }: Progress) => {
  if (!credit || isProfileComplete(credit)) return undefined;
  const isStarted = [credit.idVerification, credit.bankConnection, credit.creditCheck].some((one) => one !== 'BEGIN');
  return step(texts.connectToYourCredit, isStarted, creditIntroPath(true), 'CARD_DOVREL_GROW');
};

export const lacksFinanceScore = (finance?: FinanceScoreData | null) =>
  ['in_progress', 'no_customer', 'no_score'].includes(finance?.status ?? '');

const financeStep = ({ finance }: Progress) =>
  lacksFinanceScore(finance)
    ? step(texts.connectToYourFinance, false, financeIntroPath(true), 'CARD_FINANCE_SCORE')
    : undefined;

export const hasKestrumCredit = ({ status }: KestrumCreditStatus) => status === 'ACTIVE' || status === 'INACTIVE';

/** The one setup step that matters most now, if any. */
export const nextStepOf = (progress: Progress): NextStep | undefined => {
  const { isPremium, bankDisconnected, kestrumCredit } = progress;
  if (!isPremium) return rentStep(progress) && (bankDisconnected ? reconnect : rentStep(progress));
  if (bankDisconnected) return reconnect;
  const open = rentStep(progress) ?? creditStep(progress) ?? financeStep(progress);
  // Kestrum credit is optional: it goes first, but never keeps the strip on screen by itself.
  return open && kestrumCredit && !hasKestrumCredit(kestrumCredit)
    ? step(texts.setUpKestrumCredit, false, kestrumIntroPath(true))
    : open;
};

/** Which of the three dials shows. A failed bank connection doesn't affect the credit score. */
export const cardCreditStatus = (status?: PremiumStatus | null): keyof typeof CREDIT_PROFILE_CARD_STATUS => {
  if (status?.creditCheck === 'ERROR' || status?.idVerification === 'ERROR' || status?.idVerification === 'FRAUD') {
    return 'RE_CONNECT';
  }
  return isProfileComplete(status) && status?.creditScore ? 'COMPLETE' : 'NOT_STARTED';
};
