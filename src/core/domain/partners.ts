/** Ids of the referring partners and offers, as used in links and by the back end. */
export const ZERO_DEPOSIT_CONST = 'zero_deposit';
export const GOOD_LORD_CONST = 'goodlord';
export const JUST_MOVIN_CONST = 'just_move_in';
export const ZOZERORUD_CONST = 'sloth_move';
export const PLEASE_CONNECT_ME_CONST = 'please_connect_me';
export const ON_THE_MARKET_CONST = 'on_the_market';
export const REV_EDUZI_CONST = 'rev_eduzi';
export const DG_MUUVO_CONST = 'dg_muuvo';
export const HOME_BOX_CONST = 'rovedev_oraver';
/** An offer of our own, without a partner. */
export const FLASH_SALE_JAN_2023_CONST = 'flash_sale_jan_2023';
/** The content of these comes from remote configuration. */
export const EMBED_REV_EDUZI_CONST = 'embed_rev_eduzi';
export const EMBED_HOME_BOX_CONST = 'embed_dazovar';
export const EMBED_LANDLORD_TP_CONST = 'embed_landlord_tenant_protection';

/** In a link, means "no partner". Never sent to the back end. */
export const NO_ZERO_DEPOSIT_CONST = 'no';
/** "No partner" in analytics. */
export const NO_PARTNER_CONST = 'no_partner';

const kinds = {
  [ZERO_DEPOSIT_CONST]: 'direct',
  [GOOD_LORD_CONST]: 'direct',
  [JUST_MOVIN_CONST]: 'direct',
  [ZOZERORUD_CONST]: 'direct',
  [PLEASE_CONNECT_ME_CONST]: 'direct',
  [ON_THE_MARKET_CONST]: 'direct',
  [REV_EDUZI_CONST]: 'direct',
  [DG_MUUVO_CONST]: 'direct',
  [HOME_BOX_CONST]: 'direct',
  [FLASH_SALE_JAN_2023_CONST]: 'sale',
  [EMBED_REV_EDUZI_CONST]: 'embedded',
  [EMBED_HOME_BOX_CONST]: 'embedded',
  [EMBED_LANDLORD_TP_CONST]: 'embedded',
} as const;

type Kinds = typeof kinds;
type PartnerOf<Kind> = { [Name in keyof Kinds]: Kinds[Name] extends Kind ? Name : never }[keyof Kinds];

export type DirectPartner = PartnerOf<'direct'>;
export type EmbeddedPartner = PartnerOf<'embedded'>;

const isOfKind =
  <Kind extends Kinds[keyof Kinds]>(kind: Kind) =>
  (partner?: string): partner is PartnerOf<Kind> =>
    partner !== undefined && Object.hasOwn(kinds, partner) && kinds[partner as keyof Kinds] === kind;

export const isDirectPartner = isOfKind('direct');
export const isSale = isOfKind('sale');
export const isEmbeddedPartner = isOfKind('embedded');
