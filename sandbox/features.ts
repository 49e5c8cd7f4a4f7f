// One line for each feature. Its name here is the name of its state on the renter: `me.account`.
export * as account from './features/account.ts';
export * as statuses from './features/statuses.ts';
