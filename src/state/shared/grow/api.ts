import { get } from '@/core/api/http';
import type { GrowHomeData, MonthlyRoundupEntry } from '@/state/types/growRecords';

export const getDovrelGrowData = () => get<GrowHomeData>('/dovrel-plus/dovrel-grow');
export const getMonthlyRoundup = () => get<MonthlyRoundupEntry[]>('/premium/monthly-roundup');
