/*
 * Lays out a scrollable page around one white card whose parts are nearly all optional. Inside the
 * card the order is fixed: agency strip, header, subheader, `headerContent`, divider, `children`,
 * the text blocks, divider, button. The note from `subCardText` follows outside the card's border.
 * `Card` keeps no state and picks the styles from its flags, while `Blocks` turns the `content`
 * data into titles and paragraphs.
 */
import { Fragment } from 'react';
import type { ReactNode } from 'react';
import { Image, View } from 'react-native';
import comingSoon from '@/assets/pictures/coming_soon/coming_soon.png';
import experian from '@/assets/pictures/experian/small/small-dark.png';
import { constants } from '@/core/theme';
import { Button, StepFormButton } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { Page } from '@/ui/page/Page';
import { P, PrimaryText, PrimaryTitle, TextDivider } from '@/ui/Text';
import { WhiteContainer } from '@/ui/page/containers';
import { createStyles } from '@/ui/theme';

/**
 * The texts of one block must differ from each other, because each serves as its own React key.
 * Ids must be unique within `content`.
 */
type CardBlock = { id?: string | number; title?: string; texts: readonly string[]; withDivider?: boolean };

type Props = {
  header: string;
  subHeader: string;
  headerContent?: ReactNode;
  withSubHeaderDivider?: boolean;
  children?: ReactNode;
  /**
   * For plain texts; anything else goes in `children`, which is drawn just before these blocks.
   */
  content?: readonly CardBlock[];
  withFooterDivider?: boolean;
  /** The button's label; no button without it. */
  footerBtn?: string;
  onPress?: () => unknown;
  buttonType?: 'small' | 'big';
  /** The credit reference agency's name across the top. */
  withCardHead?: boolean;
  /** A badge on the top right corner. */
  withComingSoon?: boolean;
  /** A note under the card. */
  subCardText?: string;
  verticalAlign?: 'center' | 'top';
  /** Extends to the page's edges. */
  asPage?: boolean;
  /**
   * On by default, which adds 20 below the last part of the card.
   */
  withPaddingBottom?: boolean;
  headerTestID?: string;
  buttonTestID?: string;
};

/**
 * The auto margins of `centred` share the free height equally above and below the card, and become
 * zero when the card is taller than the page, so its top can still be scrolled to. The negative
 * margins of `wide` and `head` extend them by `safeArea` on both sides. `badge` is positioned
 * absolutely, so it takes no room and overlaps the corner by 3.
 */
const useStyles = createStyles((theme) => ({
  centred: { marginVertical: 'auto' },
  rounded: { borderRadius: 5 },
  place: { marginVertical: constants.safeArea },
  wide: { marginHorizontal: -constants.safeArea },
  card: { marginHorizontal: 0, borderWidth: 1, borderColor: theme.border, borderRadius: 5 },
  foot: { paddingBottom: 20 },
  head: {
    alignItems: 'center',
    marginHorizontal: -constants.safeArea,
    paddingVertical: 10,
    borderTopLeftRadius: 5,
    borderTopRightRadius: 5,
    backgroundColor: theme.textColorTransparent,
  },
  agency: { width: 160, height: 23 },
  title: { marginBottom: 7, paddingTop: constants.safeArea, color: theme.primaryText },
  subHeader: { color: theme.blackLight, fontSize: 20, lineHeight: 23 },
  blockTitle: { marginBottom: 8, color: theme.black },
  blockText: { marginBottom: 8 },
  badge: { position: 'absolute', top: -3, right: -3, width: 75, height: 75 },
  note: { marginTop: constants.safeArea, marginHorizontal: 15 },
}));

const Blocks = ({ content }: { content: readonly CardBlock[] }) => {
  const styles = useStyles();
  // With `??` an id of 0 is still used as the key. Blocks without an id fall back to their index,
  // which suits lists that don't change their order.
  return content.map(({ id, title, texts, withDivider }, index) => (
    <Fragment key={id ?? index}>
      {title ? <PrimaryText style={styles.blockTitle}>{title}</PrimaryText> : null}
      {texts.map((text) => (
        <P key={text} small style={styles.blockText}>
          {text}
        </P>
      ))}
      {withDivider && <TextDivider mt={12} mb={20} />}
    </Fragment>
  ));
};

/**
 * Stands in for a missing `onPress`, so the footer button is given a function in either case.
 */
const nothing = () => {};

/** A page that is one white card of information. */
export const Card = (props: Props) => {
  const { header, subHeader, headerContent, withSubHeaderDivider, children, content = [], withFooterDivider } = props;
  const { footerBtn, onPress = nothing, buttonType = 'small', withCardHead, withComingSoon, subCardText } = props;
  const { verticalAlign = 'center', asPage, withPaddingBottom = true, headerTestID, buttonTestID } = props;
  const styles = useStyles();
  // Both buttons take the same props, so only the component changes. The name needs its capital
  // letter, or JSX would treat it as a built-in element.
  const FooterButton = buttonType === 'big' ? Button : StepFormButton;
  return (
    <Page scrollable>
      <View style={[verticalAlign === 'center' && styles.centred, !asPage && styles.rounded]}>
        <View style={[styles.place, asPage && styles.wide]}>
          <WhiteContainer hasPaddings style={[styles.card, withPaddingBottom && styles.foot]}>
            {withCardHead && (
              <View style={styles.head}>
                <Image source={experian} aria-label="Experian" style={styles.agency} />
              </View>
            )}
            <Heading level={2} as={PrimaryTitle} testID={headerTestID} style={styles.title}>
              {header}
            </Heading>
            <P style={styles.subHeader}>{subHeader}</P>
            {headerContent}
            {withSubHeaderDivider && <TextDivider mt={20} mb={20} />}
            {children}
            <Blocks content={content} />
            {withFooterDivider && <TextDivider mt={30} mb={22} />}
            {footerBtn ? <FooterButton text={footerBtn} onPress={onPress} testID={buttonTestID} /> : null}
            {withComingSoon && <Image source={comingSoon} aria-label="Coming soon" style={styles.badge} />}
          </WhiteContainer>
        </View>
        {subCardText ? (
          <P small align="center" style={styles.note}>
            {subCardText}
          </P>
        ) : null}
      </View>
    </Page>
  );
};
