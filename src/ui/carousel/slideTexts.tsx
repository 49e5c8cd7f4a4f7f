import { FontIcon } from '@/ui/FontIcon';
import { Heading } from '@/ui/Heading';
import { LinkText, MAX_FONT_SCALE, P, PrimaryText, Subtitle } from '@/ui/Text';
import type { AlignedTextProps, LinkTextProps } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';

/** Text components for education slides. */

type Sized = AlignedTextProps & {
  /** Font size. */
  fs?: number;
};
/** Top and right margins. */
type Spaced = AlignedTextProps & { mt?: number; mr?: number };

const useStyles = createStyles((theme) => ({
  grey: { color: theme.grey },
  narrow: { width: 240 },
  note: { color: theme.primaryText, fontSize: 15, lineHeight: 24 },
  budgetSubTitle: { fontSize: 16, lineHeight: 19 },
  cell: { width: '50%', minHeight: 30, fontSize: 15 },
  small: { fontSize: 13, width: '100%' },
  stopwatch: { marginRight: 6 },
}));

export const SlideTitle = ({ fs, mt, style, ...props }: Sized & Spaced) => (
  <Heading
    level={1}
    bold
    maxFontSizeMultiplier={MAX_FONT_SCALE.label}
    {...props}
    style={[{ fontSize: fs ?? 45, lineHeight: fs === undefined ? 49 : fs + 2, marginTop: mt }, style]}
  />
);

export const SlideDescription = ({ fs = 18, mr, style, ...props }: Sized & Spaced) => (
  <P {...props} style={[useStyles().grey, { fontSize: fs, lineHeight: fs + 6, marginRight: mr }, style]} />
);

/** Leaves room for a picture at its right. */
export const FirstSwipeDescription = ({ style, ...props }: Sized) => (
  <SlideDescription {...props} style={[useStyles().narrow, style]} />
);

export const SlideSubTitle = ({ mt, style, ...props }: Spaced) => (
  <P bold {...props} style={[{ marginTop: mt }, style]} />
);

export const RentSlideSubTitle = ({ mt, style, ...props }: Spaced) => (
  <PrimaryText {...props} style={[{ marginTop: mt }, style]} />
);

export const BudgetSlideSubTitle = ({ mt = 10, style, ...props }: Spaced) => (
  <PrimaryText {...props} style={[useStyles().budgetSubTitle, { marginTop: mt }, style]} />
);

/** A note beside a subtitle. */
export const SubTitleNotation = ({ mt, style, ...props }: Spaced) => (
  <P {...props} style={[{ marginTop: mt }, style]} />
);

/** Shown above a title. */
export const PreTitle = Subtitle;

/** How long a section takes. */
export const BlueText = ({ style, ...props }: AlignedTextProps) => <P {...props} style={[useStyles().note, style]} />;

export const StopWatchIcon = () => (
  <FontIcon name="stopwatch" size={16} color={useTheme().primaryText} style={useStyles().stopwatch} />
);

export const StyledLinkText = ({ fs = 16, style, ...props }: LinkTextProps & { fs?: number }) => (
  <LinkText {...props} style={[{ fontSize: fs, lineHeight: fs + 6 }, style]} />
);

/** A cell of a table with two columns. */
export const ListItemText = ({ style, ...props }: AlignedTextProps) => (
  <P small {...props} style={[useStyles().cell, style]} />
);

export const SemiDescription = ({ style, ...props }: AlignedTextProps) => (
  <P {...props} style={[useStyles().grey, useStyles().small, style]} />
);

export const SmallText = ({ style, ...props }: AlignedTextProps) => (
  <P small {...props} style={[{ marginTop: 15 }, style]} />
);
