import { get } from '@/core/api/http';
import type { GrowHomeData } from '@/state/types/growRecords';

export const getDovrelGrowData = () => get<GrowHomeData>('/dovrel-plus/dovrel-grow');
