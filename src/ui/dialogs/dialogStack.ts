import { useSyncExternalStore } from 'react';
import type { ReactNode } from 'react';
import type { DialogProps } from './Dialog';

/** A dialog as the host draws it. */
export type DialogEntry = {
  id: number;
  /** False while it moves out; it keeps its last content till then. */
  isOpen: boolean;
  props: DialogProps;
  /** Puts the contexts of the place where the dialog stands around its content. */
  wrap: (children: ReactNode) => ReactNode;
  /** Hands a failure while drawing to the place where the dialog stands. */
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

const draw = (next: readonly DialogEntry[]) => {
  layers = next;
  for (const listener of listeners) listener();
};

const openNext = () => {
  const [next, ...rest] = queue;
  if (!next || layers.length) return;
  queue = rest;
  draw([{ ...next, isOpen: true }]);
};

// What the end of a dialog opens comes before the next one in the queue; it is drawn a moment later.
const openNextSoon = () => {
  setTimeout(openNext, 60);
};

/** Takes a dialog as its owner has just drawn it: opens it, renews its content, or lets it go. */
export const showDialog = (given: Given) => {
  const { id, props } = given;
  const present = layers.find((layer) => layer.id === id);
  const others = layers.filter((layer) => layer !== present);
  const renew = (next: DialogEntry) => draw(layers.map((layer) => (layer === present ? next : layer)));

  if (!props.isVisible) {
    queue = queue.filter((waiting) => waiting.id !== id);
    // Who leaves keeps its last words; only what happens afterwards may change.
    if (present) renew({ ...present, isOpen: false, props: { ...present.props, onModalHide: props.onModalHide } });
  } else if (present?.isOpen) {
    renew({ ...given, isOpen: true });
  } else if (queue.some((waiting) => waiting.id === id)) {
    queue = queue.map((waiting) => (waiting.id === id ? given : waiting));
  } else if (props.isQueued && (others.length || queue.length)) {
    queue = [...queue, given];
  } else {
    draw([...others, { ...given, isOpen: true }]);
  }
};

/** A dialog has moved out of sight. */
export const closeDialog = (id: number) => {
  const ended = layers.find((layer) => layer.id === id);
  if (!ended || ended.isOpen) return;
  draw(layers.filter((layer) => layer !== ended));
  openNextSoon();
  ended.props.onModalHide?.();
};

/** The place where a dialog stood is gone, and the dialog with it. */
export const removeDialog = (id: number) => {
  queue = queue.filter((waiting) => waiting.id !== id);
  if (!layers.some((layer) => layer.id === id)) return;
  draw(layers.filter((layer) => layer.id !== id));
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
