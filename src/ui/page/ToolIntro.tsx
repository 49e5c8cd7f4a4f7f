import type { ReactNode } from 'react';
import { Image, View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';
import experian from '@/assets/pictures/home/img-experian.png';
import equifax from '@/assets/pictures/rent/equifax.png';
import transUnion from '@/assets/pictures/rent/transunion.png';
import { constants } from '@/core/theme';
import { Button } from '../Button';
import type { ButtonProps } from '../Button';
import { FontIcon } from '../FontIcon';
import { Heading } from '../Heading';
import { LinkText, P, PrimaryText } from '../Text';
import { StepHeader } from '../headers/StepHeader';
import { IconList } from '../lists/IconList';
import { createStyles, useTheme } from '../theme';
import { PictureSpace } from './PictureSpace';
import { StepPage } from './StepPage';

const texts = { poweredBy: 'Powered by', wantToKnowMore: 'Want to know more?', visitTheFAQ: 'visit the FAQ' };

const logos = {
  Experian: { source: experian, style: { width: 65, height: 21 } },
  // This picture has blank space on both sides.
  Equifax: { source: equifax, style: { width: 86, height: 17, marginHorizontal: -12 } },
  TransUnion: { source: transUnion, style: { width: 86, height: 17 } },
};

export type Agency = keyof typeof logos;

export type IntroSection = {
  title: string;
  text?: string;
  /** A closing line in bold. */
  note?: string;
  /** Bullet points. */
  items?: readonly string[];
  /** Ends `text` with the link "visit the FAQ". */
  onFaqPress?: () => unknown;
};

type Props = {
  title: string;
  subTitle: string;
  /** How long it takes: "Takes 2 mins". */
  time?: string;
  /** Leave them out until they are known. */
  agencies?: readonly Agency[];
  sections: readonly IntroSection[];
  /** A 2:1 picture for the space that the text leaves. */
  picture: ImageSourcePropType;
  /** Shown on a dark band above the page. */
  banner?: ReactNode;
  button: ButtonProps;
  onClose: () => unknown;
};

/** The "Want to know more?" section. `text` leads up to the link and ends with a space. */
export const faqSection = (text: string, onFaqPress: () => unknown): IntroSection => ({
  title: texts.wantToKnowMore,
  text,
  onFaqPress,
});

const useStyles = createStyles((theme) => ({
  banner: { paddingTop: constants.statusbarHeight, backgroundColor: theme.primaryDark },
  body: { gap: 24, paddingTop: 20, paddingBottom: 24 },
  // Keeps its line until the agencies are known.
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 20, rowGap: 8, minHeight: 21 },
  fact: { flexDirection: 'row', flexWrap: 'wrap', flexShrink: 1, alignItems: 'center', gap: 8 },
  time: { color: theme.primaryText },
  section: { gap: 8 },
  link: { textDecorationLine: 'underline' },
  picture: { width: '100%', height: '100%', maxHeight: 300 },
}));

const Facts = ({ time, agencies }: Pick<Props, 'time' | 'agencies'>) => {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.facts}>
      {time ? (
        <View style={styles.fact}>
          <FontIcon name="stopwatch" size={18} color={theme.primary} />
          <P small bold style={styles.time}>
            {time}
          </P>
        </View>
      ) : null}
      {agencies && (
        <View style={styles.fact}>
          <P small>{texts.poweredBy}</P>
          {agencies.map((agency) => (
            <Image key={agency} {...logos[agency]} accessible aria-label={agency} resizeMode="contain" />
          ))}
        </View>
      )}
    </View>
  );
};

const Section = ({ title, text, note, items, onFaqPress }: IntroSection) => {
  const styles = useStyles();
  return (
    <View style={styles.section}>
      <Heading level={2} as={PrimaryText} black>
        {title}
      </Heading>
      {text ? (
        <P small>
          {text}
          {onFaqPress && (
            <LinkText small bold onPress={onFaqPress} style={styles.link}>
              {texts.visitTheFAQ}
            </LinkText>
          )}
        </P>
      ) : null}
      {note ? (
        <P small bold black>
          {note}
        </P>
      ) : null}
      {items && <IconList listItems={items} icon={{ type: 'dots' }} />}
    </View>
  );
};

/** The page that explains a credit tool before the renter starts it. */
export const ToolIntro = ({ title, subTitle, time, agencies, sections, picture, banner, button, onClose }: Props) => {
  const styles = useStyles();
  return (
    <StepPage
      whiteBackground
      customHeader={
        <>
          {banner ? <View style={styles.banner}>{banner}</View> : null}
          <StepHeader whiteHeader withHelp={false} isBelowBanner={Boolean(banner)} onCloseBtnPress={onClose} />
        </>
      }
      pageContent={{ title, subTitle }}
      pageFooter={<Button {...button} />}
      withPaddingBottom={false}
    >
      <View style={styles.body}>
        <Facts time={time} agencies={agencies} />
        {sections.map((section) => (
          <Section key={section.title} {...section} />
        ))}
      </View>
      <PictureSpace>{() => <Image source={picture} alt="" resizeMode="contain" style={styles.picture} />}</PictureSpace>
    </StepPage>
  );
};
