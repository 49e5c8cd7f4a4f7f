import { useEffect, useState } from 'react';
import { useAppDispatch } from '../store';
import type { AppDispatch, AsyncAction } from '../store';

const createAutosave = (dispatch: AppDispatch, pause: number) => {
  const waiting = new Map<string, AsyncAction<unknown>>();
  let timer: ReturnType<typeof setTimeout> | undefined;
  let running: Promise<void> | undefined;

  const saveAll = async () => {
    for (const [name, action] of waiting) {
      waiting.delete(name);
      try {
        await dispatch(action);
      } catch (failure) {
        // Kept for the next try, unless something newer waits in its place.
        if (!waiting.has(name)) waiting.set(name, action);
        throw failure;
      }
    }
  };

  /** Saves what waits, now. Fails when something can't be saved: await it before a submission. */
  const finish = async (): Promise<void> => {
    clearTimeout(timer);
    if (running) {
      // Several may wait for the same save: whoever comes second waits for what the first one then begins.
      await running.catch(() => {});
      return finish();
    }
    running = saveAll().finally(() => {
      running = undefined;
    });
    await running;
  };

  /** Saves after a pause in the typing, the newest action under each name. Make the action of the values at the edit: when it runs, the form may be gone. */
  const later = (name: string, action: AsyncAction<unknown>) => {
    waiting.delete(name);
    waiting.set(name, action);
    clearTimeout(timer);
    // A failure has been told by then, and what failed waits for the next try.
    timer = setTimeout(() => void finish().catch(() => {}), pause);
  };

  return { later, finish };
};

/** Saves while the renter types, one save after another; at once when the screen closes or turns to another record. */
export const useAutosave = (id: string | number = '', pause = 800) => {
  const dispatch = useAppDispatch();
  const [autosaves] = useState(() => new Map<string | number, ReturnType<typeof createAutosave>>());
  const autosave = autosaves.get(id) ?? createAutosave(dispatch, pause);
  autosaves.set(id, autosave);
  useEffect(() => () => void autosave.finish().catch(() => {}), [autosave]);
  return autosave;
};
