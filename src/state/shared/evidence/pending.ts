import type { EvidenceKind, EvidenceTarget } from '../../itemVerification';

/** One item, or all of a kind. */
type Scope = { kind: EvidenceKind; id?: string };

/** Work that is still running, by item. It outlives the screen that started it, which is why no hook holds it. */
const createTracker = () => {
  const running = new Map<Promise<unknown>, EvidenceTarget>();
  let started = 0;

  const track = <Result>(target: EvidenceTarget, work: Promise<Result>) => {
    started += 1;
    running.set(work, target);
    return work.finally(() => running.delete(work));
  };

  /** Resolves to the outcomes of the scope's work once all of it has ended. */
  const settled = async (scope: Scope): Promise<PromiseSettledResult<unknown>[]> => {
    const own = [...running].filter(([, { kind, id }]) => kind === scope.kind && id === (scope.id ?? id));
    if (own.length === 0) return [];
    const outcomes = await Promise.allSettled(own.map(([work]) => work));
    return [...outcomes, ...(await settled(scope))];
  };

  return { track, settled, started: () => started };
};

export const writes = createTracker();
export const uploads = createTracker();

/** Reads after the pending writes, and again if one began meanwhile, so that the result is never older than an edit. */
export const readAfterWrites = async <Result>(scope: Scope, read: () => Promise<Result>): Promise<Result> => {
  await writes.settled(scope);
  const before = writes.started();
  const result = await read();
  return writes.started() === before ? result : readAfterWrites(scope, read);
};
