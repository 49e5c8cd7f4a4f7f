import { failureWith } from '@/core/api/failures';
import { LocalStorage } from '@/core/storage';
import { requestMarketingPartnersByCategories } from '@/state/shared/marketplace/api';
import { LANDING_PATH } from './paths';
import { texts } from './texts';

/** "£1,000" in pounds; undefined unless it is a positive amount. */
const parsePrice = (text?: string | null) => {
  const amount = Number.parseFloat(text?.replace(/[£,]/g, '') ?? '');
  return amount > 0 ? amount : undefined;
};

/** The price that a tap on the marketplace tile has stored. */
export const readStoredPrice = async () => parsePrice(await LocalStorage.getItem('ADDRESS_CHANGER_COST'));

/** Links and reminders bypass the tile, so its price may have to be fetched. Rejects if there is none. */
export const requirePrice = async () => {
  const stored = await readStoredPrice();
  if (stored) return stored;
  const { tiles } = await requestMarketingPartnersByCategories('');
  const price = parsePrice(tiles?.find(({ redirection }) => redirection === LANDING_PATH)?.price);
  if (!price) throw failureWith(texts.noPrice);
  await LocalStorage.setItem('ADDRESS_CHANGER_COST', `${price}`);
  return price;
};
