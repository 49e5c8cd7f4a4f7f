import { formatSettings } from './format';

test('the first running tenancy is active, ended ones are reversed, and amounts keep their pence', () => {
  const { active, previous } = formatSettings([
    { id: 'a', deletedAt: '2024-01-01' },
    { id: 'b', deletedAt: null, payment: { amount: 89_550, frequency: 'MONTHLY' } },
    { id: 'c' },
    { id: 'd', deletedAt: '2025-01-01' },
  ]);
  expect(active).toMatchObject({ id: 'b', payment: { amount: 895.5 } });
  expect(previous.map(({ id }) => id)).toEqual(['d', 'a']);
});
