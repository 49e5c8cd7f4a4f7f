import { CTA } from '@/core/texts/CTA';

/** A main `value`, a smaller `note` under it, or both. `mark` refers to a footnote. */
type Cell = { value?: string; note?: string; mark?: string };
/** The cells are those of Nuvaro, Zero Deposit and Flatfair. */
export type Row = { title: string; cells: [Cell, Cell, Cell]; isAllEmphasised?: boolean };

const row = (title: string, ...cells: [Cell | string, Cell | string, Cell | string]): Row => ({
  title,
  cells: cells.map((cell) => (typeof cell === 'string' ? { value: cell } : cell)) as Row['cells'],
});

const { yes, no } = CTA;
const weeks = (value: string) => ({ value, note: 'Weeks' });
const oneWeek = { note: '1 week’s rent' };
const regulated = {
  value: yes,
  note: 'As a regulated product, its safeguards help landlords and tenants get a fair, transparent product with no hidden risks.',
};
const UNDERWRITER = 'Who is underwriting the cash deposit risk?';
const PROTECTION = 'As a Tenant, do I have any protection?';

export const howWeCompare = {
  topbarText: 'Nuvaro™ - Compare',
  title: 'How we compare',
  pageDescription: "Here's an example of how Nuvaro™ compares to everyone else.",
  pageSubTitle: 'Nuvaro™ product comparison based on',
  basis: [
    ['Weekly rent:', '£384'],
    ['Monthly rent:', '£1,665'],
    ['Typical cash deposit: (5 weeks)', '£1,921'],
  ],
  products: ['Nuvaro™', 'Zero Deposit', 'Flatfair'],
  classic: 'Classic',
  footnotes: [
    ['*', 'Please refer to the policy wording and the insurance product information document.'],
    ['†', 'Annual admin fees.'],
    [
      '^',
      'Flatfair reinsures only the broader credit risk, through another provider, with no specific protection for individual landlords.',
    ],
    [
      '‡',
      'For example, if a tenant loses their job or has a serious medical condition, the insurer pays the landlord’s claim and does not recover it from the tenant.',
    ],
  ],
};

export const priceRows = [
  row('Price', '£307', '£384', '£384'),
  row('Tax', '£37', '£0', '£77'),
  row('Admin fees', '£30', { value: '£26', mark: '†' }, '£0'),
  row('Total cost of deposit alternative product', '£374', '£410', '£461'),
];

export const blocks: { title: string; rows: Row[] }[] = [
  {
    title: 'Regulatory Matters',
    rows: [
      row('Is this product regulated?', yes, yes, no),
      row(
        UNDERWRITER,
        { note: 'HDI Global SE-UK (SwissRe is the underwriter)' },
        { note: 'MunichRe' },
        { note: 'Self insure' },
      ),
    ],
  },
  {
    title: 'Benefits to Landlords',
    rows: [
      { ...row(UNDERWRITER, weeks('8'), weeks('6'), weeks('12')), isAllEmphasised: true },
      row('Who pays for the policy?', 'Tenant', 'Tenant', 'Tenant'),
      row('Is the Renter liable for claims at the end of property?', yes, yes, yes),
    ],
  },
  {
    title: 'Benefits to Renter',
    rows: [
      row('Typical cost?', { note: '10% of the cash deposit amount' }, oneWeek, oneWeek),
      row(PROTECTION, { value: yes, note: 'Dovrel protects Renters', mark: '‡' }, no, no),
    ],
  },
  {
    title: 'Benefits to Estate Agent',
    rows: [
      row('Can you confirm that the Landlords we serve are protected?', yes, yes, yes),
      row(PROTECTION, regulated, regulated, { value: no, mark: '^' }),
      row('Does the Agent need to be FCA approved to offer deposit alternative this product?', no, yes, no),
    ],
  },
];
