import { useEffect, useState } from 'react';
import { reportUnexpected } from './failures';
import { isDuplicate } from './requests';
import { useAppDispatch } from '../store';
import type { AppDispatch, AsyncAction } from '../store';

export type AutosaveState = 'saved' | 'pending' | 'failed';

const createAutosave = (dispatch: AppDispatch, pause: number, setState?: (state: AutosaveState) => void) => {
  const waiting = new Map<string, AsyncAction<unknown>>();
  let timer: ReturnType<typeof setTimeout> | undefined;
  let running: Promise<void> | undefined;

  const saveAll = async () => {
    for (const [name, action] of waiting) {
      waiting.delete(name);
      try {
        await dispatch(action);
      } catch (failure) {
        // The renter has come back and entered the same, which is being saved.
        if (isDuplicate(failure)) continue;
        // Requeue for the next attempt, unless a newer action has replaced it.
        if (!waiting.has(name)) waiting.set(name, action);
        throw failure;
      }
    }
  };

  /** Flushes pending saves and rejects if one fails. Await it before submitting. */
  const finish = async (): Promise<void> => {
    clearTimeout(timer);
    timer = undefined;
    if (running) {
      // Wait for the running save, then flush whatever was queued meanwhile.
      await running.catch(reportUnexpected);
      return finish();
    }
    const end = (state: AutosaveState) => {
      running = undefined;
      // During a new edit the state stays "pending".
      if (!timer) setState?.(state);
    };
    running = saveAll().then(
      () => end('saved'),
      (failure: unknown) => {
        end('failed');
        throw failure;
      },
    );
    await running;
  };

  /**
   * Debounces a save; the latest action per name wins. Build the action from the values at the time of the edit, since
   * the form may be unmounted when it runs.
   */
  const later = (name: string, action: AsyncAction<unknown>) => {
    waiting.delete(name);
    waiting.set(name, action);
    setState?.('pending');
    clearTimeout(timer);
    // The failure has been shown, and the action stays queued for the next attempt.
    timer = setTimeout(() => void finish().catch(reportUnexpected), pause);
  };

  /** Drops the waiting save of this name, or all of them: the value became invalid, or the record is gone. */
  const discard = (name?: string) => {
    if (name === undefined) waiting.clear();
    else waiting.delete(name);
    if (!waiting.size && !timer && !running) setState?.('saved');
  };

  return { later, finish, discard };
};

/**
 * Saves in sequence while the user types. Flushes on unmount and when `id` changes. `setState`, a state setter, is told
 * how the saving stands: show "failed" until a retry by `finish` succeeds.
 */
export const useAutosave = (id: string | number = '', pause = 800, setState?: (state: AutosaveState) => void) => {
  const dispatch = useAppDispatch();
  const [autosaves] = useState(() => new Map<string | number, ReturnType<typeof createAutosave>>());
  const autosave = autosaves.get(id) ?? createAutosave(dispatch, pause, setState);
  autosaves.set(id, autosave);
  useEffect(() => () => void autosave.finish().catch(reportUnexpected), [autosave]);
  return autosave;
};
