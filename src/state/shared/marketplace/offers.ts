import { reportUnexpected } from '@/core/api/failures';
import { push } from '@/core/navigation/actions';
import { openGenericURL } from '@/core/navigation/openUrl';
import { LocalStorage } from '@/core/storage';
import type { AsyncAction } from '@/core/store';
import type { MarketplaceOffer } from '@/state/marketing';
import { saveOfferData } from '@/state/services';

/** How an offer without a page of its own in the content store opens: at a route of the app, or as a stored page. */
export const TYPE_OF_CARDS = { nonHtml: 'NON-HTML', html: 'HTML' } as const;

/** "Home Insurance" as links and events name it: "home_insurance". */
export const formatCategoryName = (title?: string) => title?.replaceAll(' ', '_').toLowerCase();

// The address changer's order reads this offer later.
const keepPrice = (url: string, price = '') =>
  url === '/address-changer' && price
    ? LocalStorage.setItem('ADDRESS_CHANGER_COST', price.replaceAll('£', ''))
    : LocalStorage.removeItem('ADDRESS_CHANGER_COST').catch(reportUnexpected);

type Offer = Pick<MarketplaceOffer, 'jsonbody' | 'price'> & { url?: string; isNonHtml: boolean };

/** Opens an offer that has no page in the content store. */
export const saveOfferDetail =
  ({ jsonbody, url = '', price, isNonHtml }: Offer): AsyncAction =>
  async (dispatch) => {
    if (!isNonHtml) {
      dispatch(saveOfferData(jsonbody ?? {}));
      dispatch(push('/services/custom_service'));
      return;
    }
    if (!url) return;
    await keepPrice(url, price);
    await openGenericURL(url, (path) => dispatch(push(path)));
  };
