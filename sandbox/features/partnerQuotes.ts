import type { AnorakRequest, UrbanJungleRequest } from '@/features/partner-quotes/api';
import type { Occupation, UrbanJunglePolicy } from '@/state/services';
import type { Call, Routes } from '../api.ts';
import { externalUrl, newId, Refusal } from '../api.ts';
import type { Pages } from '../page.ts';
import { html, page } from '../page.ts';

/** What the insurers have been sent. */
type Requests = { incomeProtection: AnorakRequest[]; contents: UrbanJungleRequest[] };

export const start = (): Requests => ({ incomeProtection: [], contents: [] });

const occupations = [
  'Accountant',
  'Architect',
  'Barista',
  'Bus driver',
  'Care worker',
  'Chef',
  'Civil servant',
  'Delivery driver',
  'Designer',
  'Doctor',
  'Electrician',
  'Hairdresser',
  'Nurse',
  'Office manager',
  'Plumber',
  'Police officer',
  'R&D manager',
  'Sales assistant',
  'Software engineer',
  'Solicitor',
  'Student',
  'Teacher',
  'Teaching assistant',
  'Warehouse worker',
].map((name): Occupation => [name, name.toUpperCase().replace(/\W+/g, '_')]);

const tiers = [
  { coverLevel: 'good', price: 5, contents: 10_000, liability: 0, outOfHome: 0 },
  { coverLevel: 'better', price: 8.4, contents: 20_000, liability: 10_000, outOfHome: 1000 },
  { coverLevel: 'best', price: 13.75, contents: 40_000, liability: 10_000, outOfHome: 3000 },
] as const;

const PRICE_PER_HOUSEMATE = 1.5;

export const routes: Routes = {
  'GET /insurance-reference/occupations': ({ query: { search = '' } }) =>
    occupations.filter(([name]) => name.toLowerCase().includes(search.trim().toLowerCase())),

  'POST /insurance-reference/anorak': ({ me, body, headers }: Call<AnorakRequest>) => {
    if (!/^\d{4}-\d\d-\d\d$/.test(body.dob)) throw new Refusal(400, 'This date of birth is not valid.');
    if (!occupations.some(([, value]) => value === body.occupation)) throw new Refusal(400, 'Choose an occupation.');
    me.partnerQuotes.incomeProtection.push(body);
    return { referenceLink: externalUrl(headers, '/sandbox/insurer/income-protection') };
  },

  'POST /contents-insurance-quotes/urban-jungle': ({ me, body, headers }: Call<UrbanJungleRequest>) => {
    if (!/^[a-z]{1,2}\d[a-z\d]? ?\d[a-z]{2}$/i.test(body.postcode))
      throw new Refusal(400, 'We can’t quote for this postcode.');
    me.partnerQuotes.contents.push(body);
    return tiers.map(({ coverLevel, price, contents, liability, outOfHome }): UrbanJunglePolicy => ({
      id: newId(),
      coverLevel,
      quoteAmount: (price + PRICE_PER_HOUSEMATE * body.housemateInfo.length).toFixed(2),
      purchaseLink: externalUrl(headers, `/sandbox/insurer/contents-${coverLevel}`),
      coverAmount: {
        contents_cover_level: contents.toFixed(2),
        tli_cover_level: liability.toFixed(2),
        out_of_home_cover: outOfHome.toFixed(2),
        legal_expenses_cover: '0.00',
      },
    }));
  },
};

export const pages: Pages = {
  'GET insurer': () =>
    page(
      'An insurer',
      html`<p>This stands for the insurer's website, where the quote would continue. It sells nothing.</p>
        <p class="quiet">Close this window to go back to the app.</p>`,
      true,
    ),
};
