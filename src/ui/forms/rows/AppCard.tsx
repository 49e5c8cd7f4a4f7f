import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ViewProps } from 'react-native';
import type { IconName } from '@/assets/icons/glyphs';
import { CTA } from '@/core/texts/CTA';
import { Button } from '@/ui/Button';
import { FontIcon } from '@/ui/FontIcon';
import { Heading } from '@/ui/Heading';
import { P, PrimaryText, TextDivider, UppercaseTitle } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';
import { useWindowFit } from '@/ui/useWindowFit';
import { Container } from './ItemWrapper';
import type { ItemWrapperProps } from './ItemWrapper';

const useStyles = createStyles((theme) => ({
  card: {
    width: '100%',
    alignSelf: 'center',
    borderWidth: 1,
    borderRadius: 5,
    borderColor: theme.border,
    backgroundColor: theme.white,
    overflow: 'hidden',
    boxShadow: '2px 2px 10px rgba(26, 16, 84, 0.08)',
  },
  verify: { padding: 15, borderRadius: 8, borderColor: theme.border06, boxShadow: 'none' },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  wrapping: { flexWrap: 'wrap' },
  title: { flexShrink: 1, marginBottom: 0, fontSize: 16 },
  info: { flexGrow: 1, color: theme.grey, lineHeight: 18 },
  subTitle: { marginTop: 15, color: theme.grey },
  strong: { color: theme.grey, fontSize: 14 },
  content: { marginTop: 18 },
  foot: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
  safe: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  safeText: { color: theme.blackLighter, fontSize: 12.6 },
  learnMore: { maxWidth: 96, minHeight: 26 },
}));

const own = StyleSheet.create({ pressed: { opacity: 0.9 } });

type AppCardProps = Omit<ItemWrapperProps, 'withBorder' | 'contentPadding' | 'footer'> & {
  /** Not pressable. */
  asView?: boolean;
  mt?: number;
  mb?: number;
};

/** A card frame. Set `clickableContent` if it contains buttons. */
export const AppCard = ({ asView, mt = 0, mb = 0, onPress, style, ...props }: AppCardProps) => (
  <Container
    {...props}
    onPress={asView ? undefined : onPress}
    pressedStyle={own.pressed}
    style={[useStyles().card, { marginTop: mt, marginBottom: mb }, style]}
  />
);

type VerifyCardProps = Omit<ViewProps, 'children'> & {
  title: string;
  subTitle?: string;
  /** Appended to the subtitle in bold. */
  postSubBoldTitle?: string;
  /** The time estimate, at the end of the title row. */
  info?: string;
  infoIcon?: IconName | '';
  infoFontSize?: number;
  headerTestID?: string;
  children: ReactNode;
};

/** A card with a title and a task below it. */
export const VerifyCard = (props: VerifyCardProps) => {
  const { title, subTitle, postSubBoldTitle, info, infoIcon, infoFontSize = 14, headerTestID, ...frame } = props;
  const { children, style, ...card } = frame;
  const styles = useStyles();
  const { hasLargeText } = useWindowFit();
  const theme = useTheme();
  return (
    <AppCard asView {...card} style={[styles.verify, style]}>
      <View testID={headerTestID || undefined} style={[styles.head, hasLargeText && styles.wrapping]}>
        <Heading level={2} as={PrimaryText} dark style={styles.title}>
          {title}
        </Heading>
        {info ? (
          <>
            <UppercaseTitle align="right" style={[styles.info, { fontSize: infoFontSize }]}>
              {info}
            </UppercaseTitle>
            {infoIcon ? <FontIcon name={infoIcon} size={14} color={theme.grey} /> : null}
          </>
        ) : null}
      </View>
      {subTitle || postSubBoldTitle ? (
        <P small style={styles.subTitle}>
          {subTitle}
          {postSubBoldTitle ? <PrimaryText style={styles.strong}>{postSubBoldTitle}</PrimaryText> : null}
        </P>
      ) : null}
      <View style={styles.content}>{children}</View>
    </AppCard>
  );
};

/** The footer of bank cards. */
export const BankFooter = ({ onPress }: { onPress: () => unknown }) => {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <>
      <TextDivider mt={20} mb={5} />
      <View style={styles.foot}>
        <View style={styles.safe}>
          <FontIcon name="lock" size={25} color={theme.primary} />
          <UppercaseTitle style={styles.safeText}>{CTA.privateAndSecure}</UppercaseTitle>
        </View>
        <Button
          type="secondary"
          text={CTA.learnMore}
          fontSize={11}
          ph={8}
          shouldGrow={false}
          hitSlop={9}
          onPress={onPress}
          style={styles.learnMore}
        />
      </View>
    </>
  );
};
