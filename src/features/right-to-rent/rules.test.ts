import type { RightToRentRequest, RightToRentVerification } from '@/state/rightToRent';
import { evidenceTypeOf, getEvidence, moveRequest, toSubmission } from './rules';

const check: RightToRentVerification = { id: 'c', status: 'READY_TO_VERIFY', documents: [{ documentUrl: 'old' }] };

test.each([
  ['', '', undefined],
  ['no', '', undefined],
  ['yes', 'yes', 'SHARE_CODE'],
  ['no', 'yes', 'RTR_TIME_LIMITED'],
  ['no', 'no', 'RTR_NO_TIME_LIMITED'],
])('applied %p and time-limited %p lead to %p', (applied, limited, evidenceType) => {
  expect(evidenceTypeOf(applied, limited)).toBe(evidenceType);
});

test.each<[Partial<RightToRentVerification>, string]>([
  [{ type: 'AUTO', country: 'GB', documentType: 'PASSPORT' }, 'GB Passport'],
  [{ type: 'AUTO', country: 'GB', documentType: 'VISA' }, 'GB '],
  [{ type: 'MANUAL', metadata: { typeOfProof: 'ukPassport' } }, 'UK / EU Passport'],
  [{ type: 'MANUAL', metadata: { typeOfProof: 'letter' } }, 'letter'],
])('the evidence of %j reads %p', (fields, text) => {
  expect(getEvidence({ ...check, ...fields })).toBe(text);
});

test('an answered request moves to the end of its new list', () => {
  const [a, b, c] = ['a', 'b', 'c'].map((id): RightToRentRequest => ({ id, status: 'PENDING', companyName: id }));
  const lists = { pending: [a], active: [b], declined: [c] };
  expect(moveRequest(lists, 'c', 'declined', 'active')).toEqual({ pending: [a], active: [b, c], declined: [] });
  expect(moveRequest(lists, 'c', 'pending', 'active')).toEqual(lists);
});

test.each([[['old', 'new']], [['new']]])('a submission of %j adds the new document and deletes none', (docRefIds) => {
  expect(toSubmission(check, { docRefIds, additionalInfo: '', rtrSharecode: '' })).toEqual({
    verificationId: 'c',
    docRefIds: ['new'],
    documents: [],
    documentsToDelete: [],
  });
});
