import type { KestrumCreditStatus } from '@/state/kestrumCredit';
import type { Routes, Stage } from '../api.ts';

export const start = (): KestrumCreditStatus => ({});

export const premium: Stage = (me) => {
  me.kestrum = { status: 'ACTIVE', reportedInDays: 12, trackedCount: 6 };
};

export const routes: Routes = { 'GET /premium/kestrum-credit': ({ me }) => me.kestrum };
