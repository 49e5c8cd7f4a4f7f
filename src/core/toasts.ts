export type ToastType = 'success' | 'normal' | 'warning' | 'error';

type ToastOptions = {
  title?: string;
  subTitle?: string;
  /** Milliseconds on screen. */
  duration?: number;
  onPress?: () => void;
};

export type Toast = Required<Omit<ToastOptions, 'onPress'>> & Pick<ToastOptions, 'onPress'> & { type: ToastType };

let host: ((toast: Toast) => void) | undefined;
let waiting: Toast[] = [];

/** Subscribes the toast host. Toasts raised before it mounted are delivered first. */
export const hostToasts = (show: (toast: Toast) => void) => {
  host = show;
  for (const toast of waiting) show(toast);
  waiting = [];
  return () => {
    if (host === show) host = undefined;
  };
};

const raise =
  (type: ToastType) =>
  ({ title = '', subTitle = '', duration = 4000, onPress }: ToastOptions) => {
    const toast = { type, title, subTitle, duration, onPress };
    if (host) host(toast);
    else waiting.push(toast);
  };

/** Shows toasts at the top of the screen; callable from anywhere. */
export const ToastController = {
  showSuccess: raise('success'),
  showNormal: raise('normal'),
  showWarn: raise('warning'),
  showError: raise('error'),
};
