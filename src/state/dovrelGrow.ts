import { createAction, createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import { addRequestCases, withError } from './helpers/requestCases';
import type {
  CreditQuizTileConfig,
  GrowBlogConfig,
  GrowHomeData,
  HomePageTileConfig,
  MonthlyRoundupConfig,
  MonthlyRoundupEntry,
  PillarTileConfig,
  SubscriptionOverviewConfig,
} from './types/growRecords';
import type { AccountRecord } from './shared/session/loginData';

const getting = <Result>(name: string) =>
  remoteActions<Result, { error: string }>(`DOVREL_GROWGET/GET_${name}`, withError);

export const educationSlider = remoteActions<boolean>('DOVREL_GROWGET/GET_DOVREL_GROW_EDUCATION_SLIDER');
export const subscriptionTexts = getting<SubscriptionOverviewConfig>('FIREBASE_SUB_TEXT');
export const growBlog = getting<GrowBlogConfig>('FIREBASE_DG_BLOG');
export const growUser = getting<AccountRecord>('DG_USER_DATA');
export const growHome = getting<GrowHomeData>('DG_HOME_PAGE_CARD_API');
export const growHomeTile = getting<HomePageTileConfig>('DG_HOME_FIREBASE_DATA');
export const pillarTile = getting<PillarTileConfig>('DG_PILLAR_FIREBASE_DATA');
export const creditQuizTile = getting<CreditQuizTileConfig>('DG_CREDIT_QUIZ_FIREBASE_DATA');
export const monthlyRoundup = getting<MonthlyRoundupEntry[]>('DG_PAGE_MONTHLY_ROUNDUP_API');
export const monthlyRoundupTile = getting<MonthlyRoundupConfig>('DG_MONTHLY_ROUNDUP_FIREBASE_DATA');

export const updateSliderBlogLink = createAction<string>('DOVREL_GROWGET/UPDATE_SLIDER_BLOG_LINK');
export const updateHasShownEduSubscription = createAction<boolean>(
  'DOVREL_GROWUPDATE/UPDATE_HAS_SHOWN_EDUCATION_DG_SUBSCRIPTION',
);
export const updateOpenReplyStart = createAction<boolean>('DOVREL_GROWGET/UPDATE_OPEN_REPLAY_START');

type State = {
  showDGEducationSlider: boolean;
  firebaseSubTextData: SubscriptionOverviewConfig | null;
  firebaseBlogData: GrowBlogConfig | null;
  /** The blog entry that was opened. */
  blogSlideLink: string | null;
  /** The subscription prompt was shown since the app started. */
  hasShownSubscription: boolean;
  dgHomePageData: GrowHomeData | null;
  userData: AccountRecord | null;
  firebaseHomeDGData: HomePageTileConfig | null;
  firebasePillarData: PillarTileConfig | null;
  creditQuizData: CreditQuizTileConfig | null;
  /** Session replay has been started. */
  openReplayStarted: boolean;
  monthlyRoundupData: MonthlyRoundupEntry[] | null;
  firebaseMonthlyRoundupData: MonthlyRoundupConfig | null;
  isLoading?: boolean;
  error?: string | { error: string };
};

const initialState: State = {
  showDGEducationSlider: false,
  firebaseSubTextData: null,
  firebaseBlogData: null,
  blogSlideLink: null,
  hasShownSubscription: false,
  dgHomePageData: null,
  userData: null,
  firebaseHomeDGData: null,
  firebasePillarData: null,
  creditQuizData: null,
  openReplayStarted: false,
  monthlyRoundupData: null,
  firebaseMonthlyRoundupData: null,
};

export const dovrelGrow = createReducer(initialState, (on) => {
  // The only request that doesn't set the loading flag.
  on.addCase(educationSlider.success, (state, { payload }) => ({ ...state, showDGEducationSlider: payload }));
  on.addCase(educationSlider.failure, (state, { payload }) => ({ ...state, error: payload }));

  addRequestCases(on, subscriptionTexts, { success: (firebaseSubTextData) => ({ firebaseSubTextData }) });
  addRequestCases(on, growBlog, { success: (firebaseBlogData) => ({ firebaseBlogData }) });
  addRequestCases(on, growUser, { success: (userData) => ({ userData }) });
  addRequestCases(on, growHome, { success: (dgHomePageData) => ({ dgHomePageData }) });
  addRequestCases(on, growHomeTile, { success: (firebaseHomeDGData) => ({ firebaseHomeDGData }) });
  addRequestCases(on, pillarTile, { success: (firebasePillarData) => ({ firebasePillarData }) });
  addRequestCases(on, creditQuizTile, { success: (creditQuizData) => ({ creditQuizData }) });
  addRequestCases(on, monthlyRoundup, { success: (monthlyRoundupData) => ({ monthlyRoundupData }) });
  addRequestCases(on, monthlyRoundupTile, {
    success: (firebaseMonthlyRoundupData) => ({ firebaseMonthlyRoundupData }),
  });

  on.addCase(updateSliderBlogLink, (state, { payload }) => ({ ...state, blogSlideLink: payload }));
  on.addCase(updateHasShownEduSubscription, (state, { payload }) => ({ ...state, hasShownSubscription: payload }));
  on.addCase(updateOpenReplyStart, (state, { payload }) => ({ ...state, openReplayStarted: payload }));
});
