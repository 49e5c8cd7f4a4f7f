import { post } from '@/core/api/http';
import type { ContentFile } from '@/state/marketing';

export type Suggestion = { suggestion: string };
export const postSuggestion = (body: Suggestion) => post('/marketing-partners/suggestions', body);

/** A partner's product page, as the content system has it. */
export type OfferPage = Partial<{
  header: string;
  sub_header: string;
  illustration: ContentFile | null;
  illustration_web: ContentFile | null;
  price_label: string;
  price_value: string;
  logo_label: string;
  logo: ContentFile | null;
  emphasis: string;
  body: string;
  bullets_title: string;
  bullets: string[] | null;
  /** Ticks instead of dots. */
  bullet_design: boolean;
  bullets_footer: string;
  tnc: string;
  trust_pilot_image: ContentFile | null;
  trust_pilot_redirection: string | null;
  cta: string;
  link: string | null;
  /** The key under which taking up the offer is reported. */
  customer_io: string | null;
  promo_id: string;
  product: { name: string } | null;
}>;
