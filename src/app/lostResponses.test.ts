import { isSilent } from '@/core/api/failures';
import { unsetToken } from '@/core/api/http';
import { fakeBackEnd, ok, settle } from '@/core/testing/backEnd';
import { createReference } from '@/features/references/api';
import { addAddress } from '@/state/shared/addresses/api';
import { formatAddress } from '@/state/shared/addresses/format';
import { Rent, Savings } from '@/state/shared/evidence/api';
import { Income } from '@/state/shared/income/api';

const LOST = 0;
const referee = { firstName: 'Ada', lastName: 'Marsh', email: 'ada@acme.test', phoneNumber: '07700900123' };
const house = { houseNumber: '1', street: 'Mill Lane', postCode: 'BS6 5QA' };

/** Each request, the record as its list shows it, and what would make it another record. */
const creations: [string, () => Promise<{ id?: string }>, object, object][] = [
  [
    'employer reference',
    () => createReference('employer', { id: null, referee, companyName: 'Acme' }),
    { referee, companyName: 'Acme' },
    { companyName: 'Globex' },
  ],
  [
    'landlord reference',
    () => createReference('landlord', { id: null, referee, addressId: 'a1' }),
    { referee },
    { referee: { ...referee, lastName: 'Moor' } },
  ],
  [
    'income',
    () => Income.createEmployment({ source: 'RETIRED', name: 'Pension' }),
    { source: 'RETIRED', employment: { name: 'Pension', jobTitle: null } },
    { employment: { name: 'Annuity' } },
  ],
  ['rent', () => Rent.create({ name: 'Flat', payee: 'Marlow' }), { name: 'Flat', payee: 'Marlow' }, { payee: 'Moor' }],
  ['saving', () => Savings.create({ name: 'Fund', type: 'OTHER' }), { name: 'Fund', type: 'OTHER' }, { name: 'Car' }],
  [
    'address',
    () => addAddress({ ...formatAddress(house), startDate: '2021-03-01T00:00:00.000Z' }),
    { ...house, flat: null, startDate: '2021-03-01' },
    { startDate: '2019-03-01' },
  ],
];

describe.each(creations)('a new %s', (_name, create, fields, difference) => {
  const [old, made] = ['old', 'made'].map((id) => ({ ...fields, id }));
  const other = { ...fields, ...difference, id: 'other' };

  // A number stands for a failure with that status.
  test.each<[string, object[] | number, number, object[] | number, string]>([
    ['is found after a lost response', [old], LOST, [old, other, made], 'made'],
    ['is not mistaken for an older one', [old], LOST, [old], 'failed'],
    ['is not mistaken for another new one', [], LOST, [other], 'failed'],
    ['is found after an internal error', [], 500, [made], 'made'],
    ['is not looked for after a refusal', [], 400, [made], 'failed'],
    ['fails if the list is lost too', [], LOST, LOST, 'failed'],
    ['fails silently if an outage follows', [], LOST, 503, 'silent'],
  ])('%s', async (_title, before, status, after, expected) => {
    const calls = fakeBackEnd();
    // Forgets the doubts of the test before.
    unsetToken();
    const outcome = create().then(
      ({ id }) => id,
      (failure: unknown) => (isSilent(failure) ? 'silent' : 'failed'),
    );
    for (const [index, reply] of [before, status, after].entries()) {
      await settle();
      if (typeof reply === 'number') await calls[index]?.answer(reply, { success: false, error: { status: reply } });
      else await calls[index]?.answer(200, ok(reply));
    }
    expect(await outcome).toBe(expected);
    expect(calls.filter(({ method }) => method === 'POST')).toHaveLength(1);
  });
});
