/*
 * Samples the income pages, mostly through the account's first income item. One helper supplies
 * that item's id, and the bank pages add the id of the first bank to it.
 */
import type { Me } from '../../sandbox/api.ts';
import type { Samples } from '../routes/sample.ts';

/**
 * Takes the same object as a params function, so it can be passed directly or called and spread.
 * The edit page names its param id, which is why it doesn't use this helper.
 */
const job = ({ me }: { me: Me }) => ({ incomeId: me.income.items[0].id });

export const samples: Samples = {
  '/income': [{ shows: '£34,500 per annum' }, { as: 'new@renter.test', shows: 'Choose your main income' }],
  '/income/sources/no-income': { shows: 'To confirm you have no income' },
  '/income/sources/add': { state: { flow: 'employer' }, shows: 'Company name' },
  '/income/sources/edit/:id': { params: ({ me }) => ({ id: me.income.items[0].id }), shows: 'Edit Income' },
  '/income/:incomeId': { params: job, shows: '2 Documents' },
  '/income/:incomeId/bank': { params: job, shows: 'Connected Banks' },
  '/income/:incomeId/bank/:connection': {
    params: ({ me }) => ({ ...job({ me }), connection: me.banks[0].id }),
    shows: 'Choose one',
  },
  '/income-info/employment-situation': { shows: 'Are you currently employed?' },
  '/income-info/:incomeId/seed-less-transactions/:connectionId': {
    // Same bank id as the page above, but this route calls the param connectionId.
    params: ({ me }) => ({ ...job({ me }), connectionId: me.banks[0].id }),
    shows: 'Holloway Design Salary',
  },
};
