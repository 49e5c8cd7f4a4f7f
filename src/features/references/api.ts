import { createOnce, hasFields } from '@/core/api/createOnce';
import { del, get, getOrEmpty, post, put, requireData } from '@/core/api/http';
import { once } from '@/core/api/once';
import type { noQualifiedEmploymentStatuses } from '@/core/domain/statuses';
import { path } from '@/core/navigation/match';
import { isEmailsEqual } from '@/core/validation/validators';
import type {
  EmployerReferenceRecord,
  LandlordReferenceRecord,
  Referee,
  ReferenceHistoryEntry,
  SentAddress,
} from '@/state/types/referenceRecords';
import type { Kind } from './kind';

export type Reference = EmployerReferenceRecord & LandlordReferenceRecord;

export type Employment = Pick<
  Reference,
  | 'annualSalary'
  | 'companyName'
  | 'contractLength'
  | 'employmentStatus'
  | 'employmentType'
  | 'jobTitle'
  | 'paymentFrequency'
  | 'startDate'
>;
export type Tenancy = Pick<Reference, 'paymentFrequency' | 'rentAmount' | 'rentReceiver'>;

/** With an `id`, that reference is requested again. */
export type NewReference = Employment &
  Tenancy & { id: string | null; referee: Referee; incomeId?: string; addressId?: string };

export type ExclusiveType = { type: keyof typeof noQualifiedEmploymentStatuses };

const root = (kind: Kind) => `${kind}-reference`;
const about = (kind: Kind, id: string, part: string) => path('/:root/:id/:part', { root: root(kind), id, part });
const one = (kind: Kind, id: string) => path('/:root/:id', { root: root(kind), id });
const all = (kind: Kind) => path('/:root', { root: root(kind) });

export const getList = (kind: Kind) => get<Reference[]>(all(kind));
export const getReferenceById = (kind: Kind, id: string) => get<Reference>(one(kind, id));
export const getHistory = (kind: Kind, id: string) =>
  getOrEmpty(about(kind, id, 'info')).then((list) => (Array.isArray(list) ? (list as ReferenceHistoryEntry[]) : []));

/** Each request e-mails the referee and voids the link before it, and adds a pending entry to the reference's history. */
const askOnce = (kind: Kind, id: string, body: object, email: string, send: () => Promise<Reference>) =>
  once({
    key: [kind, id, body],
    send,
    before: () => getHistory(kind, id),
    check: async (before) => {
      const asked = (await getHistory(kind, id)).filter(({ step }) => step === 'REFEREE').at(-1);
      const isNew = asked?.status === 'PENDING' && !before.some(({ date }) => date === asked.date);
      return isNew && isEmailsEqual(asked.data?.email ?? '', email) && getReferenceById(kind, id);
    },
    shownBy: about(kind, id, 'info'),
  });

export const createReference = (kind: Kind, body: NewReference) => {
  const create = () => post<Reference>(all(kind), body).then(requireData);
  if (body.id) return askOnce(kind, body.id, body, body.referee.email, create);
  const { firstName, lastName } = body.referee;
  return createOnce({
    key: [kind, body],
    create,
    list: all(kind),
    matches: (reference) =>
      hasFields(reference, { companyName: body.companyName }) && hasFields(reference.referee, { firstName, lastName }),
  });
};
export const deleteReference = (kind: Kind, id: string) => del(one(kind, id));
export const notifyReferee = (kind: Kind, id: string) => post(about(kind, id, 'notify'));

// The last segment says whose details change: the referee's, or the renter's.
export const updateReferee = (kind: Kind, id: string, body: Referee) =>
  askOnce(kind, id, body, body.email, () => put<Reference>(about(kind, id, kind), body));
export const updateEmployment = (id: string, body: Employment) => put(about('employer', id, 'employee'), body);
export const updateTenancy = (id: string, body: Tenancy) => put(about('landlord', id, 'renter'), body);

export const setExclusiveType = (body: ExclusiveType) => post('/employer-reference/exclusive-type', body);
export const setNotRent = () => post('/landlord-reference/not-rent');
export const getFreeLandlordAddresses = () => get<SentAddress[]>('/landlord-reference/free-addresses');
