import { newTrace } from '@/platform/performanceClient';

/** Named traces of how long work takes. The caller starts a trace, adds to it and stops it. */
export const PerformanceMonitoring = { trace: newTrace };
