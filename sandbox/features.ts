// One line for each feature. Its name here is the name of its state on the renter: `me.account`.
export * as account from './features/account.ts';
export * as statuses from './features/statuses.ts';
export * as notifications from './features/notifications.ts';
export * as addresses from './features/addresses.ts';
export * as moving from './features/moving.ts';
export * as marketing from './features/marketing.ts';
export * as connections from './features/connections.ts';
export * as sharing from './features/sharing.ts';
export * as banks from './features/banks.ts';
export * as plans from './features/plans.ts';
export * as documents from './features/documents.ts';
export * as savings from './features/savings.ts';
