import { get } from '@/core/http';
import { load } from '@/core/requests';
import { RemoteConfig } from '@/core/services/remoteConfig';
import { HOME_PAGE_TILE } from '@/core/services/remoteKeys';
import { growHome, growHomeTile } from '../dovrelGrow';
import type { GrowHomeData, HomePageTileConfig } from '../growRecords';

const getDovrelGrowData = () => get<GrowHomeData>('/dovrel-plus/dovrel-grow');
const readHomeTile = () => RemoteConfig.getParsedJSON<HomePageTileConfig>(HOME_PAGE_TILE);

/** Loads how far the renter's credit building is set up. */
export const getHomeCardDGApi = () => load(growHome, getDovrelGrowData);
/** Reads the texts and pictures of the cards that lead to it. */
export const getFirebaseHomeDGData = () => load(growHomeTile, readHomeTile);
