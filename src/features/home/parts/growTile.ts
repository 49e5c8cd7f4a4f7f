import { GROW_TAB } from '@/core/navigation/tabPaths';
import { planListPath } from '@/state/shared/plans/paths';
import type { GrowHomeData, HomePageTileConfig } from '@/state/types/growRecords';
import { cards } from '../texts';

const { statusTxt, nextStepTxt } = cards.dovrelGrow;

/** How far the credit builder is set up. */
export const HOME_DG_STATUS = {
  HOME_NOT_STARTED: 'NOT_STARTED',
  HOME_IN_PROGRESS: 'IN_PROGRESS',
  HOME_ERROR: 'ERROR',
  HOME_ACTIVE: 'ACTIVE',
} as const;

/** What its plans are called. */
export const HOME_DG_SUB_STATUS: Readonly<Record<string, string | undefined>> = {
  STD: 'Standard',
  PREM: 'Premium',
  PLUS: 'Plus',
};

const states = {
  error: { status: HOME_DG_STATUS.HOME_ERROR, statusTxt: statusTxt.inActive, icon: 'info-fill' },
  new: { status: HOME_DG_STATUS.HOME_NOT_STARTED, statusTxt: statusTxt.notStarted, icon: 'icon-play' },
  begun: { status: HOME_DG_STATUS.HOME_IN_PROGRESS, statusTxt: statusTxt.continueSetup, icon: 'icon-play' },
  active: { status: HOME_DG_STATUS.HOME_ACTIVE, statusTxt: statusTxt.Active, icon: 'rt-tick' },
} as const;

const plans = planListPath('HOME', 'NORMAL', 'PREM');

type Next = {
  in: (typeof states)[keyof typeof states];
  text: string;
  picture: `image${'Complete' | 'Credit' | 'Error' | 'Grow' | 'KestrumCredit' | 'Rent'}`;
  goTo: string;
};

/** The next setup step and the resulting status. With no step left, the plan is active. */
const nextOf = (data: GrowHomeData | null, isBankExpired: boolean): Next => {
  if (isBankExpired) {
    return { in: states.error, text: nextStepTxt.reconnectOpenBank, picture: 'imageError', goTo: '/account/banks' };
  }
  if (!data?.subscription) return { in: states.new, text: '', picture: 'imageGrow', goTo: plans };
  const isPremium = data.subscription === 'PREM';
  const credit = { in: states.begun, text: nextStepTxt.creditProfileFHI, picture: 'imageCredit' } as const;
  if (isPremium && !data.kestrumCredit) {
    const goTo = '/kestrum-credit/education/PREM';
    return { in: states.begun, text: nextStepTxt.setKestrumCredit, picture: 'imageKestrumCredit', goTo };
  }
  if (!data.rentTracking && Object.hasOwn(HOME_DG_SUB_STATUS, data.subscription)) {
    return { in: states.begun, text: nextStepTxt.setRentTracking, picture: 'imageRent', goTo: '/rent-track' };
  }
  if (isPremium && !data.equifaxCreditCheck) return { ...credit, goTo: '/dovrel-prem/cc-details/edu-credit/PREM' };
  if (isPremium && !data.equifaxFhi) return { ...credit, goTo: '/dovrel-prem/cc-details/edu-finance/PREM' };
  return { in: states.active, text: '', picture: 'imageComplete', goTo: GROW_TAB };
};

/** Everything that the tile of the credit builder shows. */
export const growTile = (
  data: GrowHomeData | null,
  isBankExpired: boolean,
  content: HomePageTileConfig['dovrelGrowMoved'] = {},
  isWide = false,
) => {
  const next = nextOf(data, isBankExpired);
  return {
    ...next.in,
    nextStepHead: isBankExpired ? cards.dovrelGrow.attentionRequired : cards.dovrelGrow.nextStep,
    nextStepTxt: next.text,
    backImg: content[isWide ? (`${next.picture}Web` as const) : next.picture],
    goTo: next.goTo,
    subName: HOME_DG_SUB_STATUS[data?.subscription ?? ''] ?? '',
    isReportedToOne: data?.subscription === 'STD',
  };
};
