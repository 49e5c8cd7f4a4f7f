/*
 * Opens the budget tracker's screens, with the new renter standing in for one who has no
 * transactions yet. Categories, dates and amounts travel in the path, so they are all strings.
 */
import type { Samples } from '../routes/sample.ts';

/**
 * Fills the four parameters that both re-categorization routes share. The screen is expected to
 * show the amount '-12.5' as '£12.50', without its sign.
 */
const transaction = { category: 'GENERAL', date: '2026-05-12', amount: '-12.5', id: '1' };

export const samples: Samples = {
  '/budget-tracker': [{ shows: 'Takes 8 mins' }, { as: 'new@renter.test', shows: 'Simply connect your bank' }],
  '/budget-tracker/import-transactions': { shows: 'Importing your transactions' },
  '/budget-tracker/import-transactions-success': { shows: 'You spent the most in these categories' },
  '/budget-tracker/dashboard': [{ shows: 'Household bills' }, { as: 'new@renter.test', shows: '+ £0.00' }],
  '/budget-tracker/category-transactions/:category': [
    { params: { category: 'GROCERIES' }, shows: 'top 25% of spenders' },
    { params: { category: 'GENERAL' }, shows: 'APR' },
    { as: 'new@renter.test', params: { category: 'RENT' }, shows: 'You have no transactions' },
  ],
  '/budget-tracker/re-categorization-transaction/:category/:date/:amount/:id/:spentFor/*': {
    params: { ...transaction, spentFor: '24/7 PHARMACY' },
    shows: '24/7 PHARMACY',
  },
  '/budget-tracker/re-categorization-transaction/:category/:date/:amount/:id': { params: transaction, shows: '£12.50' },
  '/budget-tracker/select-time': { shows: 'December' },
  '/budget-tracker/set-budget/:category': { params: { category: 'NO_CATEGORY' }, shows: 'Select a Category' },
  '/budget-tracker/edit-budget/:category': { params: { category: 'GROCERIES' }, shows: 'Save changes' },
  '/budget-tracker/budget-detail/:category': { params: { category: 'GROCERIES' }, shows: 'Saving Tips' },
  '/budget-tracker/budget-insight': { shows: 'Cash flow' },
};
