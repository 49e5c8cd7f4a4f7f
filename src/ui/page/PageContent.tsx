import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { constants } from '@/core/theme';
import { isNative } from '@/platform/os';
import { Heading } from '@/ui/Heading';
import { IconWithText } from '../IconWithText';
import type { IconWithTextProps } from '../IconWithText';
import { P, PrimaryLightText } from '../Text';
import type { AlignedTextProps } from '../Text';
import { createStyles } from '../theme';
import { useWindowFit } from '../useWindowFit';

export type PageContentProps = Partial<IconWithTextProps> & {
  title: string;
  titleTestID?: string;
  /** See `Heading`. */
  documentTitle?: string;
  /** Above the heading. */
  preTitle?: ReactNode;
  /** At the end of the heading's row. */
  rightContent?: ReactNode;
  /** Spreads the heading's row to both ends. */
  stretch?: boolean;
  subTitle?: string;
  subTitleTestID?: string;
  subTitleCaption?: string;
  caption?: string;
  captionTestID?: string;
  smallText?: string;
  darkSmallText?: boolean;
  /** A string, or a text element for partly styled text. */
  text?: ReactNode;
  darkText?: boolean;
  textTestID?: string;
  style?: StyleProp<ViewStyle>;
  /** For pages without side padding. */
  contentWithPH?: boolean;
};

const useStyles = createStyles((theme) => ({
  block: { maxWidth: '100%' },
  inset: { paddingHorizontal: constants.safeArea },
  row: { flexDirection: 'row', alignItems: 'center' },
  wrapping: { flexWrap: 'wrap', columnGap: 12 },
  spread: { justifyContent: 'space-between' },
  title: { fontSize: 30, maxWidth: '80%', marginBottom: 10 },
  wideTitle: { maxWidth: '100%' },
  corner: { position: 'absolute', top: isNative ? 14 : 8, right: 0 },
  subTitle: { opacity: 0.9, marginTop: 3 },
  caption: { fontSize: 13 },
  spaced: { marginTop: 18, color: theme.textColor },
  dark: { color: theme.black },
}));

/** The text style below a page heading. */
export const PageText = ({ dark, style, ...props }: AlignedTextProps & { dark?: boolean }) => {
  const styles = useStyles();
  return <PrimaryLightText {...props} style={[styles.spaced, dark && styles.dark, style]} />;
};

/** A page heading: the title, an optional icon button, and up to five lines of smaller text. */
export const PageContent = (props: PageContentProps) => {
  const {
    title,
    titleTestID,
    documentTitle,
    preTitle,
    rightContent,
    stretch,
    subTitle,
    subTitleTestID,
    subTitleCaption,
  } = props;
  const { caption, captionTestID, smallText, darkSmallText, text, darkText, textTestID } = props;
  const { style, contentWithPH, iconTextAlign = 'left', ...icon } = props;
  const styles = useStyles();
  const { hasLargeText } = useWindowFit();
  return (
    <View style={[styles.block, contentWithPH && styles.inset, style]}>
      {preTitle}
      <View style={[styles.row, Boolean(rightContent) && styles.wrapping, stretch && styles.spread]}>
        <Heading
          level={1}
          bold
          testID={titleTestID}
          documentTitle={documentTitle}
          style={[styles.title, hasLargeText && !icon.onIconPress && styles.wideTitle]}
        >
          {title}
        </Heading>
        <View style={styles.corner}>
          <IconWithText {...icon} iconTextAlign={iconTextAlign} />
        </View>
        {rightContent}
      </View>
      {subTitle ? (
        <PrimaryLightText dark testID={subTitleTestID} style={styles.subTitle}>
          {subTitle}
        </PrimaryLightText>
      ) : null}
      {[subTitleCaption, caption].map((line, index) =>
        line ? (
          <P key={index} small testID={captionTestID} style={styles.caption}>
            {line}
          </P>
        ) : null,
      )}
      {smallText ? (
        <P small style={[styles.spaced, darkSmallText && styles.dark]}>
          {smallText}
        </P>
      ) : null}
      {text ? (
        <PageText dark={darkText} testID={textTestID}>
          {text}
        </PageText>
      ) : null}
    </View>
  );
};
