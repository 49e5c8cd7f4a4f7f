// One line per module in `features/`, sorted. The name is also the key of its state on a renter: `me.account`.
export * as account from './features/account.ts';
export * as addresses from './features/addresses.ts';
export * as bankLink from './features/bankLink.ts';
export * as banks from './features/banks.ts';
export * as checkout from './features/checkout.ts';
export * as clock from './features/clock.ts';
export * as connections from './features/connections.ts';
export * as documents from './features/documents.ts';
export * as grow from './features/grow.ts';
export * as marketing from './features/marketing.ts';
export * as moving from './features/moving.ts';
export * as notifications from './features/notifications.ts';
export * as partners from './features/partners.ts';
export * as plans from './features/plans.ts';
export * as savings from './features/savings.ts';
export * as sharing from './features/sharing.ts';
export * as statuses from './features/statuses.ts';
