import { View } from 'react-native';
import { Heading } from '@/ui/Heading';
import { P, PrimaryTitle, TextDivider, Title } from '../Text';
import type { AlignedTextProps } from '../Text';
import { createStyles } from '../theme';

type Props = {
  preTitle?: string;
  title: string;
  /** These two are appended to the title. */
  titleDescription?: string;
  postTitle?: string;
  subTitle?: string;
  subTitleDescription?: string;
  smallTitle?: string;
  primaryText?: string;
  text?: string;
  smallText?: string;
  titleTestID?: string;
  smallTitleID?: string;
  primaryTextTestID?: string;
  textTestID?: string;
};

const useStyles = createStyles((theme) => ({
  block: { marginVertical: 'auto', paddingBottom: 30 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
  body: { fontSize: 18, lineHeight: 25, letterSpacing: 0.24 },
  below: { marginTop: 10 },
  farBelow: { marginTop: 30 },
  postTitle: { fontSize: 19, lineHeight: 24, color: theme.primaryText },
  subTitle: { marginTop: 10, fontSize: 30, lineHeight: 32, color: theme.blackLight },
  smallTitle: { fontSize: 30, lineHeight: 32 },
  primaryText: { marginTop: 20, color: theme.blackLight },
  smallText: { marginTop: 20 },
}));

const Body = ({ style, ...props }: AlignedTextProps) => <P {...props} style={[useStyles().body, style]} />;

/** The content of a success screen. */
export const SuccessContent = (props: Props) => {
  const { preTitle, title, titleDescription, postTitle, subTitle, subTitleDescription, smallTitle } = props;
  const { primaryText, text, smallText, titleTestID, smallTitleID, primaryTextTestID, textTestID } = props;
  const styles = useStyles();
  return (
    <View style={styles.block}>
      {preTitle ? <PrimaryTitle>{preTitle}</PrimaryTitle> : null}
      <View style={styles.row}>
        <Heading level={1} as={PrimaryTitle} primary testID={titleTestID}>
          {title}
        </Heading>
        {titleDescription ? <Body style={styles.farBelow}>{titleDescription}</Body> : null}
        {postTitle ? <P style={styles.postTitle}>{postTitle}</P> : null}
      </View>
      {subTitle ? (
        <>
          <TextDivider mt={30} mb={30} />
          <P style={styles.subTitle}>{subTitle}</P>
        </>
      ) : null}
      {subTitleDescription ? <Body style={styles.below}>{subTitleDescription}</Body> : null}
      <PrimaryTitle testID={smallTitleID} style={styles.smallTitle}>
        {smallTitle}
      </PrimaryTitle>
      {primaryText ? (
        <Title testID={primaryTextTestID} style={styles.primaryText}>
          {primaryText}
        </Title>
      ) : null}
      {text ? (
        <>
          <TextDivider mt={30} mb={30} />
          <Body testID={textTestID}>{text}</Body>
        </>
      ) : null}
      {smallText ? <P style={styles.smallText}>{smallText}</P> : null}
    </View>
  );
};
