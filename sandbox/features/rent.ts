import type { EvidenceNote, LivingSituation, RentItem } from '@/state/types/rentRecords';
import type { Call, Controls, Me, Routes, Stage } from '../api.ts';
import { add, dayFrom, newId } from '../api.ts';
import type { Evident } from '../evidence.ts';
import { evidence, isDue, reviewControls, sectionOf, shownItem } from '../evidence.ts';
import { paymentsNote, PAYMENTS_A_YEAR, proveByPayments } from '../payments.ts';
import { pdf } from '../pdf.ts';

type State = {
  items: Evident<RentItem>[];
  situation: LivingSituation;
  /** The simple flow takes no documents: a renter proves the rent by bank, or certifies it themselves. */
  isSimple: boolean;
};

export const start = (): State => ({
  items: [],
  situation: { renter: null, homeowner: null, isLivingSituationUpdated: false },
  isSimple: false,
});

/** A rent whose bank statements wait for our team. */
export const halfway: Stage = (me, now, world) => {
  me.rent.situation = { renter: true, homeowner: false, isLivingSituationUpdated: true };
  const rent = add(me.rent.items, {
    name: 'My Home',
    payee: 'Marlow Lettings',
    amount: 895,
    frequency: 'MONTHLY',
    status: 'VERIFICATION',
    submittedAt: now.getTime(),
    manualVerificationItems: [],
    automaticVerificationItems: [],
  });
  const [id, month] = [newId(), dayFrom(now, -31).slice(0, 7)];
  const lines = [`Statement to ${month}`, ...Array<string>(3).fill('MARLOW LETTINGS RENT   GBP 895.00')];
  const base64 = Buffer.from(pdf(lines)).toString('base64');
  const file = (world.files[id] = { id, name: `statement-${month}.pdf`, type: 'application/pdf', base64 });
  const description = 'My last three months of rent';
  add(rent.manualVerificationItems, { docRefId: id, docName: file.name, description, status: 'PENDING' });
};

export const finished: Stage = ({ rent: { items } }) => {
  items[0].status = 'MANUALLY_VERIFIED';
  items[0].manualVerificationItems[0].status = 'ACCEPTED';
};

export const guarantor: Stage = (me) => {
  me.rent.situation = { renter: false, homeowner: true, isLivingSituationUpdated: true };
};

const sectionStatus = ({ items, situation: { renter, homeowner } }: State, now: Date) => {
  if (!renter && homeowner) return 'HOMEOWNER';
  if (renter === false) return 'NOT_RENT';
  return renter && items.length === 0 ? 'IN_PROGRESS' : sectionOf(items, now);
};

export const status = (me: Me, now: Date) => ({ rentAndIncomeState: { rentStatus: sectionStatus(me.rent, now) } });

export const controls = {
  ...reviewControls('rent', (me) => me.rent.items),
  switchFlow: {
    label: 'Rent switches between the extended flow (bank or documents) and the simple one (bank only)',
    appliesTo: (me) => !me.account.selfCertified,
    run: (me) => void (me.rent.isSimple = !me.rent.isSimple),
  },
} satisfies Controls;

const isSimple = (me: Me) => me.rent.isSimple || me.account.selfCertified;

const requirements: EvidenceNote = {
  type: 'info',
  reason: 'REQUIREMENTS',
  note: 'Show your last three months of rent payments.',
};

/** What keeps the bank evidence from proving the rent. */
const shortfallOf = ({ amount, frequency, automaticVerificationItems: payments }: Evident<RentItem>) => {
  const perYear = PAYMENTS_A_YEAR[frequency as keyof typeof PAYMENTS_A_YEAR] ?? 12;
  return payments.length === 0 ? requirements : paymentsNote(payments, amount && (amount * perYear) / 12, 0.9);
};

const derive = (item: Evident<RentItem>, { me }: Call): Partial<RentItem> => {
  const note = item.manualVerificationItems.length > 0 ? undefined : shortfallOf(item);
  return {
    verificationFlowType: isSimple(me) ? 'SIMPLE' : 'EXTENDED',
    evidenceNote: isSimple(me) && note ? { ...note, note: note.note?.replace(/,? or upload documents/, '') } : note,
    readyForSubmit: isDue(item) && Boolean(item.amount && item.frequency) && (isSimple(me) || !note),
  };
};

/** A rent as the back end sends it. */
export const shownRent = (item: Evident<RentItem>, call: Call) => shownItem<RentItem>(item, call, { derive });

export const routes: Routes = {
  'GET /rent/living-situation': ({ me }) => me.rent.situation,
  'POST /rent/living-situation': ({ me, body }: Call<LivingSituation>) => Object.assign(me.rent.situation, body),
  ...evidence<RentItem>('/rent', (me) => me.rent.items, proveByPayments, {
    derive,
    submittedAs: (item, me) => (isSimple(me) && shortfallOf(item) ? 'SELF_CERTIFIED' : undefined),
  }),
};
