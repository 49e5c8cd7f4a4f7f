import { getDovrelGrowData } from './api';
import { load } from '@/core/api/requests';
import { RemoteConfig } from '@/core/services/remoteConfig';
import { HOME_PAGE_TILE } from '@/core/services/remoteKeys';
import { growHome, growHomeTile } from '@/state/dovrelGrow';
import type { HomePageTileConfig } from '@/state/types/growRecords';

const readHomeTile = () => RemoteConfig.getParsedJSON<HomePageTileConfig>(HOME_PAGE_TILE);

/** Loads how far the renter's credit building is set up. */
export const getHomeCardDGApi = () => load({ ...growHome, isQuiet: true }, getDovrelGrowData);
/** Reads the texts and pictures of the cards that lead to it. */
export const getFirebaseHomeDGData = () => load(growHomeTile, readHomeTile);
