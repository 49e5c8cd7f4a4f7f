/*
 * Samples the employer and landlord reference pages, as seen by the renter and by the referee. The
 * renter's pages are opened with the id of an existing reference. The referee's pages have no
 * account and are opened with a token, which is created and stored on the reference just before
 * the visit.
 */
import type { Sample, Samples } from '../routes/sample.ts';

/**
 * The values double as keys of the account's references, so they must match those names exactly.
 */
type Kind = 'employer' | 'landlord';

/**
 * For 'landlord' this gives the id of the first landlord reference; that list must not be empty.
 */
const own = (kind: Kind, shows: string): Sample => ({ params: ({ me }) => ({ id: me.references[kind][0].id }), shows });

const invited = (kind: Kind, shows: string): Sample => ({
  as: null,
  // Unlike the other params functions here, this one also changes data.
  params: ({ me, world }) => {
    // The token is made for this kind and this account, so an employer token isn't reused for the
    // landlord pages.
    const token = world.secret(kind, me.account.id, 86_400_000);
    // Without this the reference would not hold the token that the path carries. A second call
    // replaces the first token.
    me.references[kind][0].token = token;
    return { token };
  },
  shows,
});

export const samples: Samples = {
  '/employer-reference': [{ shows: 'Priya Holloway' }, { as: 'new@renter.test', shows: 'First we need to create' }],
  '/employer-reference/add-income': { shows: '£34,500.00 per annum' },
  '/employer-reference/add/:incomeId': {
    params: ({ me }) => ({ incomeId: me.income.items[0].id }),
    shows: 'When did you start working here?',
  },
  '/employer-reference/edit/:id': own('employer', 'Edit your Employment'),
  '/references/employer': { shows: 'Holloway Design' },
  '/references/employer/entry': { shows: 'Why do I need an employee reference?' },
  '/references/employer/new-reference': { shows: 'What is your current employment situation?' },
  '/references/employer/:id': own('employer', 'everything is complete'),
  '/references/employer/:id/edit-referee': own('employer', 'Referee Contact Details'),
  '/references/employer/:id/edit-employment': own('employer', 'Edit your employment'),
  '/references/employer-submit/:token': invited('employer', 'Verify employment'),
  '/references/employer-submit/:token/reject': invited('employer', 'Please provide a brief explanation'),
  '/references/landlord': [{ shows: 'Martin Reeves' }, { as: 'new@renter.test', shows: 'added any yet' }],
  '/references/landlord/entry': { shows: 'Why do I need a landlord reference?' },
  '/references/landlord/where-did-you-live': { shows: 'Have you rented in the last 12 months?' },
  '/references/landlord/new-reference': { shows: 'Bristol' },
  '/references/landlord/:id': own('landlord', 'everything is complete'),
  '/references/landlord/:id/edit-referee': own('landlord', 'Referee Contact Details'),
  '/references/landlord/:id/edit': own('landlord', 'How often do you pay rent?'),
  '/references/landlord-submit/:token': [
    invited('landlord', 'Verify Tenancy'),
    { as: null, params: { token: 'wrong' }, shows: 'Token has already expired' },
  ],
  '/references/landlord-submit/:token/reject': invited('landlord', 'Please provide a brief explanation'),
};
