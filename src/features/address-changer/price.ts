import { failureWith, reportUnexpected } from '@/core/api/failures';
import { LocalStorage } from '@/core/storage';
import { requestMarketingPartnersByCategories } from '@/state/shared/marketplace/api';
import { LANDING_PATH } from './paths';
import { texts } from './texts';

/** "£1,000" in pounds; undefined unless it is a positive amount. */
const parsePrice = (text?: string | null) => {
  const amount = Number.parseFloat(text?.replace(/[£,]/g, '') ?? '');
  return amount > 0 ? amount : undefined;
};

/** The price that a tap on the marketplace tile or the landing page has stored. */
export const readStoredPrice = async () => parsePrice(await LocalStorage.getItem('ADDRESS_CHANGER_COST'));

const askPrice = async () => {
  const { tiles } = await requestMarketingPartnersByCategories('');
  const price = parsePrice(tiles?.find(({ redirection }) => redirection === LANDING_PATH)?.price);
  if (!price) throw failureWith(texts.noPrice);
  await LocalStorage.setItem('ADDRESS_CHANGER_COST', `${price}`);
  return price;
};

/** Today's price, since the stored one may be of an earlier visit. That one only counts if asking fails. */
export const loadPrice = () =>
  askPrice().catch(async (failure: unknown) => {
    const stored = await readStoredPrice();
    if (!stored) throw failure;
    reportUnexpected(failure);
    return stored;
  });

/** The price to order at: the one that the renter has seen. */
export const requirePrice = async () => (await readStoredPrice()) ?? askPrice();
