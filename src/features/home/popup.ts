import { getPopupAction, getPostLcPopupData, getRenterIsStudent, updatePopupAction } from './api';
import type { PopupAnswer, PopupTemplate } from './api';
import { openGenericURL } from '@/core/navigation/openUrl';
import { showFailure } from '@/core/api/failures';
import { push } from '@/core/navigation/actions';
import { Analytics } from '@/core/services/analytics';
import type { Thunk } from '@/core/store';

/* The one offer that the back end chooses for a renter whose Leasecard is ready. */

const answers: PopupAnswer[] = ['CLOSED', 'CTA_CLICKED'];

/** The first template, and whether the renter has answered it before. */
export const findPopup = async () => {
  const [template] = await getPostLcPopupData(await getRenterIsStudent());
  if (!template) return undefined;
  const { action } = await getPopupAction(template.template_key);
  return { template, wasAnswered: answers.some((answer) => answer === action?.action) };
};

/** Sends the renter's response, and opens the link if they accepted. */
export const answerPopup =
  ({ template_key: templateKey, redirect_url }: PopupTemplate, action: PopupAnswer, instance_id: string): Thunk =>
  (dispatch) => {
    // Open it synchronously: browsers block pop-ups after an await.
    updatePopupAction({ templateKey, action }).catch(showFailure);
    if (action === 'CLOSED') return;
    void Analytics.logEvent('adTap', { instance_id });
    void openGenericURL(redirect_url, (path) => dispatch(push(path)));
  };
