import { load } from '@/core/api/requests';
import type { Remote } from '@/core/api/requests';
import { RemoteConfig } from '@/core/services/remoteConfig';
import * as keys from '@/core/services/remoteKeys';
import {
  creditQuizTile,
  educationSlider,
  growBlog,
  growUser,
  monthlyRoundup,
  monthlyRoundupTile,
  pillarTile,
  subscriptionTexts,
} from '@/state/dovrelGrow';
import { getPersonalInfo } from '../session/api';
import { getMonthlyRoundup } from './api';

// The home screen's two loads are in ./home, which keeps these out of its download.

const loadConfig = <Config>(remote: Remote<Config>, key: keys.RemoteKey) =>
  load(remote, RemoteConfig.getParsedJSON<Config>, key);

export const getGovrelGrowEducationSliderShow = () =>
  load(educationSlider, RemoteConfig.getBoolean, keys.DOVREL_GROW_EDUCATION_SLIDER);

/** Loads the texts of the plan chooser. */
export const getFirebaseSubscriptionData = (isFreeSuppressed = false) =>
  loadConfig(
    subscriptionTexts,
    isFreeSuppressed ? keys.SUPPRESS_FREE_SUBSCRIPTION_OVERVIEW : keys.SUBSCRIPTION_OVERVIEW_SCREEN,
  );
export const getFirebaseBlogData = () => loadConfig(growBlog, keys.DOVREL_GROW_BLOG);
export const getFirebasePillarDGData = () => loadConfig(pillarTile, keys.PILLAR_TILE);
export const getFirebaseCreditQuizDGData = () => loadConfig(creditQuizTile, keys.CREDIT_QUIZ_TILE);
export const getFirebaseMonthlyRoundupDGData = () => loadConfig(monthlyRoundupTile, keys.MONTHLY_ROUND_UP);

/** Loads the account, for its `partner`. */
export const getUserDataDGApi = () => load(growUser, getPersonalInfo);
export const getMonthlyRoundupAPI = () => load(monthlyRoundup, getMonthlyRoundup);
