import { newTrace } from '@/platform/performanceClient';

/** Named performance traces. The caller starts a trace, adds metrics and stops it. */
export const PerformanceMonitoring = { trace: newTrace };
