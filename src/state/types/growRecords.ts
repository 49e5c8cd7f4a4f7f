import type { DG_MONTHLY_ROUNDUP_STATUS } from '../shared/grow/constants';

/** What the Grow tier shows: the renter's own figures, and content that remote configuration supplies. */

/** Which parts of the tier are set up, and the renter's plan. */
export type GrowHomeData = {
  subscription?: '' | 'PLUS' | 'PREM' | 'STD';
  rentTracking: boolean;
  kestrumCredit: boolean;
  equifaxCreditCheck: boolean;
  equifaxFhi: boolean;
};

type RoundupPart =
  | 'creditCheck'
  | 'fhi'
  | 'insightsNegative'
  | 'insightsPositive'
  | 'kestrumCredit'
  | 'rentTracking'
  | 'rentTrackingAmount'
  | 'scoreSimulator';

/** One month, as "YYYY-MM-DD". The tracked amount is in pence. */
export type MonthlyRoundupEntry = {
  month: string;
  score: number;
  detail: Record<RoundupPart, { state: keyof typeof DG_MONTHLY_ROUNDUP_STATUS; value?: number | string | null }>;
};

/** A line of a plan's list, and what its information dialog says. */
export type SubscriptionPoint = {
  heading: string;
  title?: string;
  content?: string;
  link?: string;
  linkText?: string;
};

export type SubscriptionOverviewConfig = {
  subTitle?: string;
  linkText?: string;
  link?: string;
  flashOffer?: { show?: boolean; urlWeb?: string; urlMobile?: string };
  stdPointData?: SubscriptionPoint[];
  plusPointData?: SubscriptionPoint[];
  premPointData?: SubscriptionPoint[];
  /** These replace the previous two when there is no free plan. */
  plusPoints?: SubscriptionPoint[];
  premPoints?: SubscriptionPoint[];
  btnStandTxt?: { title?: string };
  btnPlusTxt?: { title?: string; titleSupFee?: string };
  btnPremTxt?: { title?: string; titleSupFee?: string };
  stdDialog?: { included?: string[]; notIncluded?: string[] };
};

export type GrowBlogConfig = {
  show?: boolean;
  title?: string;
  blogList?: { title: string; image: string; link: string; type: string }[];
};

type TilePicture = 'Complete' | 'Credit' | 'Error' | 'Grow' | 'KestrumCredit' | 'Rent';

export type HomePageTileConfig = {
  dovrelGrowMoved?: { title?: string; text?: string; buttonTxt?: string } & {
    [Name in `image${TilePicture}${'' | 'Web'}`]?: string;
  };
  dovrelGrowMoving?: {
    badge?: string;
    title?: string;
    text?: string;
    tap?: string;
    isPrimary?: boolean;
    image?: string;
    onPress?: string;
  };
};

type Card = { show?: boolean; img?: string; title?: string; content?: string; btnTxt?: string };

/** The `upgrade` texts are for renters without the Premium plan. */
export type PillarTileConfig = Card & { upgradeTitle?: string; upgradeBtnTxt?: string };
export type CreditQuizTileConfig = Card & { quizLink?: string };
export type MonthlyRoundupConfig = { show?: boolean };
