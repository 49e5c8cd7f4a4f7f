import type { Me, Settings } from '../api.ts';
import { Refusal } from '../api.ts';

/** Offer codes that partners gave away; each can be redeemed once. */
export const codes = ['GROW-1001', 'GROW-1002', 'GROW-1003'];

export const isRedeemed = (renters: Me[], code: string) => renters.some(({ account }) => account.partnerCode === code);

/** Validates a sign-up's offer code. The app distinguishes the three errors by status. */
export const redeem = (renters: Me[], partner?: string, code?: string) => {
  if (!code) return '';
  if (!partner || !/^[A-Z]+-\d+$/.test(code)) throw new Refusal(400, 'This code is not valid.');
  if (!codes.includes(code)) throw new Refusal(404, 'We could not find this code.');
  if (isRedeemed(renters, code)) throw new Refusal(403, 'This code has already been redeemed.');
  return code;
};

export const settings: Settings = ({ picture }) => {
  const partner = (name: string, logo: string) => ({
    title: `${name} has a gift for you`,
    subTitle: 'Three months of Dovrel Grow, free',
    img: picture(logo),
    setupTitle: `Welcome from ${name}`,
    setupSubTitle: 'Your three free months of Dovrel Grow are ready. Set up rent tracking and let your rent count.',
  });

  return {
    embed_partner: {
      bunch: partner('The Bunch', 'partner/the-bunch-logo'),
      dazoVar: partner('DazoVar', 'partner/dazovar-logo'),
      landlordTP: partner('Landlord & Tenant Protection', 'partner-landlord-tp'),
    },
  };
};
