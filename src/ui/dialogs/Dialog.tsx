import { useLayoutEffect, useState } from 'react';
import type { ReactNode } from 'react';
import { useSharedContexts } from '@/core/context';
import { nextDialogId, removeDialog, showDialog } from './dialogStack';

export type DialogProps = {
  isVisible: boolean;
  /** The accessible name. */
  label: string;
  children: ReactNode;
  /** For dialogs that open automatically: waits until no other dialog is open. */
  isQueued?: boolean;
  /** The children bring their own background; otherwise they render on a white sheet. */
  withCustomContainer?: boolean;
  /** Centred instead of at the bottom. */
  centerInScreen?: boolean;
  /** For sheets with fields: makes room for the on-screen keyboard. */
  avoidKeyboard?: boolean;
  /** False leaves the status bar uncovered on Android. */
  coverScreen?: boolean;
  /** The hardware back button, and Escape in the browser. Defaults to `onRequestClose`. */
  onBackButtonPress?: () => void;
  onBackdropPress?: () => void;
  onRequestClose?: () => void;
  /** Called after the closing animation: the place to open a follow-up dialog. */
  onModalHide?: () => void;
  hasBackdrop?: boolean;
  backdropColor?: string;
  backdropOpacity?: number;
  animationIn?: 'slideInUp' | 'slideInRight';
};

/**
 * A modal dialog that works like a portal. Put it anywhere, even inside another dialog: `DialogHost` renders it at the
 * root with the shared contexts of this position, so that fields find their form.
 */
export const Dialog = (props: DialogProps) => {
  const wrap = useSharedContexts();
  const [id] = useState(nextDialogId);
  const [failure, setFailure] = useState<{ value: unknown }>();
  if (failure) throw failure.value;
  useLayoutEffect(() => {
    showDialog({ id, props, wrap, onFailure: (value) => setFailure({ value }) });
  });
  useLayoutEffect(() => () => removeDialog(id), [id]);
  return null;
};
