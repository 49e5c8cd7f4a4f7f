import { openGenericURL } from '@/core/navigation/openUrl';
import { showFailure } from '@/core/api/failures';
import { get, getOrEmpty, put } from '@/core/api/http';
import { push } from '@/core/navigation/actions';
import { Analytics } from '@/core/services/analytics';
import type { Thunk } from '@/core/store';
import type { ContentFile } from '@/state/marketing';

/* The one offer that the back end chooses for a renter whose Leasecard is ready. */

export type PopupTemplate = {
  template_key: string;
  header: string;
  title: string;
  subtitle: string;
  cta: string;
  illustration?: Partial<ContentFile> | null;
  redirect_url?: string;
  promo_id?: string;
  product?: { name: string } | null;
};

/** What the renter did with it. Either keeps it from coming back. */
const answers = ['CLOSED', 'CTA_CLICKED'] as const;
export type PopupAnswer = (typeof answers)[number];

/** What the choice depends on, in the back end's own words. */
const getRenterIsStudent = () => get<Record<string, string | number | boolean>>('/user/post-lc-popup');
const getPostLcPopupData = (query: Record<string, string | number | boolean>) =>
  get<PopupTemplate[]>('/marketing-partners/post-lc-popup', query);
const getPopupAction = (templateKey: string) =>
  getOrEmpty<{ action?: { action?: string } | null }>('/marketing-partners/smart-popup/action', { templateKey });
const updatePopupAction = (answer: { templateKey: string; action: PopupAnswer }) =>
  put('/marketing-partners/smart-popup/action', answer);

/** The first template, and whether the renter has answered it before. */
export const findPopup = async () => {
  const [template] = await getPostLcPopupData(await getRenterIsStudent());
  if (!template) return undefined;
  const { action } = await getPopupAction(template.template_key);
  return { template, wasAnswered: answers.some((answer) => answer === action?.action) };
};

/** Tells the back end what the renter did, and follows the link if they want to. */
export const answerPopup =
  ({ template_key: templateKey, redirect_url }: PopupTemplate, action: PopupAnswer, instance_id: string): Thunk =>
  (dispatch) => {
    // Whoever wants to see the offer sees it at once: a browser opens no window after a wait.
    updatePopupAction({ templateKey, action }).catch(showFailure);
    if (action === 'CLOSED') return;
    void Analytics.logEvent('adTap', { instance_id });
    void openGenericURL(redirect_url, (address) => dispatch(push(address)));
  };
