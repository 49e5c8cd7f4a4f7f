import type { HostInstance } from 'react-native';

export const revealField = (frame: HostInstance) => {
  const element = frame as unknown as HTMLElement;
  const control =
    element.querySelector<HTMLElement>('input:checked') ??
    element.querySelector<HTMLElement>('input, select, textarea');
  // Scroll to the frame instead, which includes the label and the error.
  control?.focus({ preventScroll: true });
  element.style.scrollMargin = '24px';
  element.scrollIntoView({ block: 'nearest' });
};
