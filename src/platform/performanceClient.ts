import { recordServiceCall } from './outside';

/** Starts a named trace; its duration is reported when it stops. */
export const newTrace = (name: string) => {
  const attributes: Record<string, string> = {};
  const metrics: Record<string, number> = {};
  let start = 0;
  return {
    start: () => {
      start = performance.now();
    },
    putAttribute: (key: string, value: string) => {
      attributes[key] = value;
    },
    putMetric: (key: string, value: number) => {
      metrics[key] = value;
    },
    stop: () =>
      recordServiceCall('performance', 'trace', name, {
        milliseconds: Math.round(performance.now() - start),
        attributes,
        metrics,
      }),
  };
};
