import { get, post } from '@/core/api/http';
import type {
  CreditInsights,
  CreditReport,
  FinanceScoreData,
  PremiumStatus,
  SimulatorData,
} from '@/state/types/premiumRecords';

export const getPremiumStatus = () => get<PremiumStatus>('/premium/status');
export const getCreditReport = () => get<CreditReport>('/premium/dashboard');
export const getInsights = () => get<CreditInsights>('/premium/insights');
export const getSimulator = () => get<SimulatorData>('/premium/simulator');
export const getFinanceScore = () => get<FinanceScoreData>('/premium/fhi');
export const startFinanceScore = () => post<unknown>('/premium/fhi');
