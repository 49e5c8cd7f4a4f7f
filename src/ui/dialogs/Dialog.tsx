import { useLayoutEffect, useState } from 'react';
import type { ReactNode } from 'react';
import { useSharedContexts } from '@/core/context';
import { nextDialogId, removeDialog, showDialog } from './dialogStack';

export type DialogProps = {
  isVisible: boolean;
  /** What a screen reader calls the dialog. */
  label: string;
  children: ReactNode;
  /** Nobody tapped for this dialog: it waits until no other is open. */
  isQueued?: boolean;
  /** The children bring their own surface; otherwise they stand on a white sheet. */
  withCustomContainer?: boolean;
  /** In the middle, not at the lower edge. */
  centerInScreen?: boolean;
  /** For a sheet with fields: it makes room for the keyboard on screen. */
  avoidKeyboard?: boolean;
  /** False leaves the status bar free on Android. */
  coverScreen?: boolean;
  /** The device's back button, and Escape in the browser. Without it they ask for `onRequestClose`. */
  onBackButtonPress?: () => void;
  onBackdropPress?: () => void;
  onRequestClose?: () => void;
  /** After the movement out: here a following dialog may open. */
  onModalHide?: () => void;
  hasBackdrop?: boolean;
  backdropColor?: string;
  backdropOpacity?: number;
  animationIn?: 'slideInUp' | 'slideInRight';
};

/**
 * A layer above the app. It may stand anywhere, inside another dialog too, and draws nothing there: `Layers` draws it
 * at the root, with the contexts of this place around it, so that form fields find their form.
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
