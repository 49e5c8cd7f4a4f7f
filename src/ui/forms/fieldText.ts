import type { Theme } from '@/core/theme';
import { isWeb } from '@/platform/os';
import { css } from '../css';
import { faces } from '../fonts';

/** The style of a text input whose box shows the focus. */
export const fieldText = (theme: Theme) => ({
  ...faces.regular,
  flexGrow: 1,
  flexShrink: 1,
  minWidth: 0,
  minHeight: 44,
  padding: 0,
  color: theme.black,
  fontSize: 16,
  ...(isWeb && css({ outlineStyle: 'none' })),
});
