import { useEffect, useRef } from 'react';
import { useAppSelector, useAppStore } from '../store';
import { messageFor } from './state';
import type { FormState } from './state';

/** How a form reaches one of its controls. */
type FocusTarget = {
  /** The control's distance from the top of the window. */
  top: () => number;
  /** Focuses the control and scrolls it into view. */
  focus: () => void;
};

const targets = new Map<string, FocusTarget>();

/** Returns the function that unregisters the target. */
export const registerFocusTarget = (fieldId: string, target: FocusTarget) => {
  targets.set(fieldId, target);
  return () => void targets.delete(fieldId);
};

// By position, not by mount order: a field that an answer reveals mounts last but may stand anywhere.
const firstInError = (form: FormState) =>
  form.fields
    .filter(({ name }) => messageFor(form, name))
    .flatMap(({ id }) => targets.get(id) ?? [])
    .sort((one, other) => one.top() - other.top())
    .at(0);

/** Focuses the first invalid field after each failed submit. In an effect, so that the fields are unlocked by then. */
export const FocusFirstError = ({ form }: { form: string }) => {
  const store = useAppStore();
  const failedSubmits = useAppSelector((state) => state.form[form]?.failedSubmits ?? 0);
  const handled = useRef(failedSubmits);
  useEffect(() => {
    const entry = store.getState().form[form];
    if (entry && failedSubmits > handled.current) firstInError(entry)?.focus();
    handled.current = failedSubmits;
  }, [store, form, failedSubmits]);
  return null;
};
