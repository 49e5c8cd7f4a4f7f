import { path } from '@/core/navigation/match';
import { makeQuery } from '@/core/navigation/query';
import type { Kind } from './kind';

export const listPath = { employer: '/employer-reference', landlord: '/references/landlord' };

/** Where the renter asks for their first reference. */
export const startPath = {
  employer: '/references/employer/new-reference',
  landlord: '/references/landlord/where-did-you-live',
};

export const LANDLORD_WIZARD_PATH = '/references/landlord/new-reference';

const employerPaths = (id: string) => ({
  detail: path('/references/employer/:id', { id }),
  editReferee: path('/references/employer/:id/edit-referee', { id }),
  editDetails: path('/references/employer/:id/edit-employment', { id }),
  requestAgain: path('/employer-reference/edit/:id', { id }),
});

const landlordPaths = (id: string) => ({
  detail: path('/references/landlord/:id', { id }),
  editReferee: path('/references/landlord/:id/edit-referee', { id }),
  editDetails: path('/references/landlord/:id/edit', { id }),
  requestAgain: `${LANDLORD_WIZARD_PATH}${makeQuery({ id })}`,
});

/** The pages of one reference. */
export const pathsOf = (kind: Kind, id: string) => (kind === 'employer' ? employerPaths : landlordPaths)(id);

const successPages = { employer: '/success/employer', landlord: '/success/landlord' };

export const successPath = (kind: Kind, type: 'DONE' | 'NOT_SUPPLY') => `${successPages[kind]}${makeQuery({ type })}`;
