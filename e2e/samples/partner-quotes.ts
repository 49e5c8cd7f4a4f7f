/*
 * Samples the income protection and contents insurance pages, from introduction to quotes. The
 * detail pages receive a consent flag through navigation state, not through the path.
 */
import type { Samples } from '../routes/sample.ts';

/**
 * Shared by three samples, two of them for the same contents insurance page under different
 * accounts. A field added here reaches them all.
 */
const state = { hasConsented: true };

export const samples: Samples = {
  '/services/income_protection': { shows: 'Get cover in case of illness or injury' },
  '/services/income_protection/service-tc': { shows: 'Quotes are provided by Anorak' },
  '/services/income_protection/service-info': { shows: 'Your date of birth' },
  '/services/income_protection/anorak-detail': { state, shows: 'What’s your main occupation?' },
  '/services/contents_insurance': { shows: 'Designed for renters' },
  '/services/contents_insurance/service-tc': { shows: '*ELIGIBILITY FOR £5 PER MONTH POLICY' },
  '/services/contents_insurance/service-info': { shows: 'Your DOB' },
  '/services/contents_insurance/service-ujdetail': [
    { state, shows: 'Who do you want to cover on the policy?' },
    { as: 'new@renter.test', state, shows: 'Who do you want to cover on the policy?' },
  ],
  '/services/contents_insurance/service-policies': { shows: 'There are no quotes to show' },
};
