import type { ContentFile } from '@/state/marketing';
import { get, getOrEmpty, post, put, requireData } from '@/core/api/http';
import type { PartnerOffer, Redemption } from '@/state/referralProgram';

export const postVerifyCodeAndPartner = ({ partner, code }: PartnerOffer) =>
  post<Redemption>('/dovrel-plus/partner/embed', { partner, code }).then(requireData);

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
export type PopupAnswer = 'CLOSED' | 'CTA_CLICKED';

export type PopupAction = { templateKey: string; action: PopupAnswer };

/** What the choice depends on, in the back end's own words. */
export const getRenterIsStudent = () => getOrEmpty<Record<string, string | number | boolean>>('/user/post-lc-popup');
export const getPostLcPopupData = (query: Awaited<ReturnType<typeof getRenterIsStudent>>) =>
  get<PopupTemplate[]>('/marketing-partners/post-lc-popup', query);
export const getPopupAction = (templateKey: string) =>
  getOrEmpty<{ action?: { action?: string } | null }>('/marketing-partners/smart-popup/action', { templateKey });
export const updatePopupAction = (answer: PopupAction) => put('/marketing-partners/smart-popup/action', answer);
