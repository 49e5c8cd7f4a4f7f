import { weakMapMemoize } from '@reduxjs/toolkit';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import type { RootState } from '@/core/store';
import { leasecardRouteTextForModals } from '@/core/texts/nextStep';
import { isOneOf } from '@/state/types/passportStatuses';
import type { AnyStatus, PassportStatuses, Status } from '@/state/types/passportStatuses';

/** Where a credit check ends. */
export const ccEndRoute = ({ creditCheckStatus }: { creditCheckStatus?: Status }) => {
  if (creditCheckStatus === 'EXPIRED') return '/credit-check/expired';
  return isOneOf(creditCheckStatus, 'ERROR', 'AUTO_REJECTED', 'REJECTED') ? '/credit-check/submit' : LEASECARD_TAB;
};

/** The outstanding steps, from the raw statuses rather than the displayed ones. */
const openSteps = (record: PassportStatuses, isSelfCertified: boolean) => {
  const { fullReferencing, rentAndIncomeState: income } = record;
  const employer = record.employerReferenceState.status;
  const landlord = record.landlordReferenceState.status;
  const isCreditDone = !isOneOf(record.creditCheckState.status, 'NO', 'DRAFT', 'EXPIRED');
  const hasNoEmployer = isOneOf(employer, 'SELF_EMPLOYED', 'STUDENT', 'RETIRED', 'UNEMPLOYED');
  const isEmployerSettled = hasNoEmployer || isOneOf(employer, 'DONE', 'PENDING', 'CAN_NOT_PROVIDE');
  const isEmployerDue = isCreditDone && fullReferencing && !isEmployerSettled;
  const isLandlordSettled =
    isOneOf(landlord, 'DONE', 'PENDING', 'NOT_RENT', 'HOMEOWNER') || income.rentStatus === 'HOMEOWNER';
  return {
    isIncomeOpen: isOneOf(income.incomeStatus, 'NO', 'IN_PROGRESS'),
    isRentDue: !isSelfCertified && income.rentStatus === 'NO',
    isCreditDone,
    isEmployerDue,
    isLandlordDue: fullReferencing && !isEmployerDue && !isLandlordSettled,
    isProfileDue: record.rentalPreferences.status !== 'DONE' && !record.isGuarantor,
    isIdentityOpen: isOneOf(record.identityVerificationStatus, 'BLOCKED', 'ERROR', 'IN_PROGRESS', 'REQUIRED'),
  };
};

/** `says` is the key of the sentence that the dialog adds: undefined keeps its texts, null shows none. */
type Step = {
  isDue: boolean;
  path: string;
  textKey?: keyof typeof leasecardRouteTextForModals | null;
  isEnd?: boolean;
};

/** A section that isn't started opens with its introduction. */
const startOr = (status: AnyStatus, introduction: string, section: string) =>
  status === 'NO' ? introduction : section;

/** All steps; the first that is due is the next. */
const stepsOf = (record: PassportStatuses, path: string, finished: string, isSelfCertified: boolean): Step[] => {
  const open = openSteps(record, isSelfCertified);
  const credit = record.creditCheckState.status;
  const areSectionsDone = !(open.isEmployerDue || open.isLandlordDue || open.isIdentityOpen || open.isProfileDue);
  return [
    { isDue: !(open.isIncomeOpen && open.isRentDue) && open.isCreditDone && areSectionsDone, path: LEASECARD_TAB },
    {
      isDue: record.rentAndIncomeState.incomeStatus === 'NO' && finished !== 'INCOME',
      path: '/education/income',
      textKey: 'redirectToIncome',
    },
    { isDue: open.isRentDue, path: '/education/rent', textKey: 'redirectToRent' },
    { isDue: isOneOf(credit, 'NO', 'DRAFT'), path: '/education/credit-check', textKey: 'redirectToCreditCheck' },
    {
      isDue: credit === 'EXPIRED' && path !== '/credit-check/submit',
      path: ccEndRoute({ creditCheckStatus: credit }),
      textKey: 'redirectToCreditCheck',
    },
    {
      isDue: open.isEmployerDue && finished !== 'employer-references',
      path: startOr(record.employerReferenceState.status, '/education/employer-references', '/employer-reference'),
      textKey: 'redirectToEmployerRef',
    },
    {
      isDue: open.isLandlordDue && finished !== 'landlord-references',
      path: startOr(record.landlordReferenceState.status, '/education/landlord-references', '/references/landlord'),
      textKey: 'redirectToLandlordRef',
    },
    {
      isDue: record.guarantorsState.status === 'REQUIRED',
      path: '/connections/guarantor/list',
      textKey: 'redirectToGuarantor',
    },
    {
      isDue: open.isProfileDue && finished !== 'rental-preferences',
      path: '/education/rental-preferences',
      textKey: 'redirectToRentPref',
    },
    {
      isDue: open.isIdentityOpen,
      path:
        record.identityVerificationStatus === 'REQUIRED'
          ? '/education/identity-verification'
          : '/identity-verification/overview',
      textKey: null,
    },
    {
      isDue: record.fullReferencing && !open.isEmployerDue && !open.isLandlordDue,
      path: LEASECARD_TAB,
      textKey: 'redirectToDFIOrShareIfNoAvailable',
      isEnd: true,
    },
  ];
};

/** The texts of the dialog shown after a step. */
type Modal = { text?: string; successTitle?: string; title?: string };

type Next = { path: string; modalTranslations: Modal & { routeTexts?: string }; isPassportComplete?: boolean };

const decide = weakMapMemoize(
  (record: PassportStatuses, modal: Modal, path: string, finished: string, isSelfCertified: boolean): Next => {
    const step = stepsOf(record, path, finished, isSelfCertified).find(({ isDue }) => isDue);
    if (!step?.textKey)
      return { path: step?.path ?? LEASECARD_TAB, modalTranslations: step?.textKey === null ? {} : modal };
    const routeTexts = leasecardRouteTextForModals[step.textKey];
    const modalTranslations = { ...modal, routeTexts, text: `${modal.text ?? ''}\n${routeTexts}` };
    if (!step.isEnd) return { path: step.path, modalTranslations };
    return {
      path: step.path,
      modalTranslations: { ...modalTranslations, title: modal.successTitle },
      isPassportComplete: true,
    };
  },
);

type Situation<Texts> = {
  statuses: Pick<RootState['statuses'], 'passport'>;
  modal: Texts;
  /** Where the renter is. */
  currentPath?: string;
  /** What they have just finished: "INCOME", "RENT", "rental-preferences", "landlord-references" or "employer-references". */
  currentStep?: string;
  selfCertified?: boolean;
};

/**
 * Where the renter goes after finishing a step, and the dialog's texts: the caller's, plus a sentence about the next
 * step. Memoised on the statuses and the arguments.
 */
export const getRedirectPathAndModalTranslations = <Texts extends Modal>({
  statuses: { passport },
  modal,
  currentPath = '',
  currentStep = '',
  selfCertified = false,
}: Situation<Texts>) =>
  decide(passport, modal, currentPath, currentStep, selfCertified) as Omit<Next, 'modalTranslations'> & {
    modalTranslations: Partial<Texts> & Next['modalTranslations'];
  };
