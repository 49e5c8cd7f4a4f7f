import { useSyncExternalStore } from 'react';
import type { ReactNode } from 'react';
import type { DialogProps } from './Dialog';
import { dismissKeyboard } from './focusTrap';

/** A dialog in the stack. */
export type DialogEntry = {
  id: number;
  /** False during the closing animation. */
  isOpen: boolean;
  props: DialogProps;
  /** Wraps the content in the contexts of where the dialog is declared. */
  wrap: (children: ReactNode) => ReactNode;
  /** Rethrows a render error where the dialog is declared. */
  onFailure: (failure: unknown) => void;
};

type Given = Omit<DialogEntry, 'isOpen'>;

let layers: readonly DialogEntry[] = [];
let queue: readonly Given[] = [];
const listeners = new Set<() => void>();

let lastId = 0;
export const nextDialogId = () => {
  lastId += 1;
  return lastId;
};

const setLayers = (next: readonly DialogEntry[]) => {
  layers = next;
  for (const listener of listeners) listener();
};

/** Opens a dialog on top. Its own fields aren't rendered yet, so the one that has the keyboard is outside of it. */
const open = (given: Given, below: readonly DialogEntry[]) => {
  dismissKeyboard();
  setLayers([...below, { ...given, isOpen: true }]);
};

const openNext = () => {
  const [next, ...rest] = queue;
  if (!next || layers.length) return;
  queue = rest;
  open(next, []);
};

// Delayed, so that a dialog opened from `onModalHide` goes before the queued ones.
const openNextSoon = () => {
  setTimeout(openNext, 60);
};

/** Syncs the stack with a dialog's latest props: opens, updates, queues or closes it. */
export const showDialog = (given: Given) => {
  const { id, props } = given;
  const present = layers.find((layer) => layer.id === id);
  const others = layers.filter((layer) => layer !== present);
  const renew = (next: DialogEntry) => setLayers(layers.map((layer) => (layer === present ? next : layer)));

  if (!props.isVisible) {
    queue = queue.filter((waiting) => waiting.id !== id);
    // A closing dialog keeps its last content while it animates out; only `onModalHide` is updated.
    if (present) renew({ ...present, isOpen: false, props: { ...present.props, onModalHide: props.onModalHide } });
  } else if (present?.isOpen) {
    renew({ ...given, isOpen: true });
  } else if (queue.some((waiting) => waiting.id === id)) {
    queue = queue.map((waiting) => (waiting.id === id ? given : waiting));
  } else if (props.isQueued && (others.length || queue.length)) {
    queue = [...queue, given];
  } else {
    open(given, others);
  }
};

/** Removes a dialog once its closing animation has ended. */
export const closeDialog = (id: number) => {
  const ended = layers.find((layer) => layer.id === id);
  if (!ended || ended.isOpen) return;
  setLayers(layers.filter((layer) => layer !== ended));
  openNextSoon();
  ended.props.onModalHide?.();
};

/** Removes a dialog immediately, because its owner unmounted. */
export const removeDialog = (id: number) => {
  queue = queue.filter((waiting) => waiting.id !== id);
  if (!layers.some((layer) => layer.id === id)) return;
  setLayers(layers.filter((layer) => layer.id !== id));
  openNextSoon();
};

export const useDialogStack = () =>
  useSyncExternalStore(
    (listener) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    () => layers,
  );
