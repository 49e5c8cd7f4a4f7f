import { View } from 'react-native';
import { Heading } from '@/ui/Heading';
import { InfoIcon } from '../InfoIcon';
import { LinkText, P, PrimaryText, Subtitle } from '../Text';
import { ContentContainer } from './containers';
import { faces } from '../fonts';
import { createStyles } from '../theme';

export type FormTitleProps = {
  title?: string;
  subtitle?: string;
  /** One or more paragraphs. The link and the bold text are appended to it, and don't show without it. */
  text?: string | readonly string[];
  linkText?: string;
  onLinkTextClick?: () => unknown;
  boldText?: string;
  primaryText?: string;
  /** Shows an icon after the title. */
  onInfoIconPress?: () => unknown;
  hasBorderBottom?: boolean;
  titleTestID?: string;
  linkTextTestID?: string;
  textTestID?: string;
};

const useStyles = createStyles(() => ({
  block: { flexGrow: 1, flexShrink: 1, maxWidth: '100%', paddingRight: 20 },
  title: { flexShrink: 1, minWidth: 0 },
  beside: { paddingRight: 18 },
  paragraph: { marginTop: 16 },
  bold: faces.bold,
  primary: { marginTop: 18, marginBottom: 0 },
}));

/** A form's title and introduction. */
export const FormTitle = (props: FormTitleProps) => {
  const { title, subtitle, text, linkText, onLinkTextClick, boldText, primaryText, onInfoIconPress } = props;
  const { hasBorderBottom = true, titleTestID, linkTextTestID, textTestID } = props;
  const styles = useStyles();
  return (
    <ContentContainer hasBorderBottom={hasBorderBottom} style={styles.block}>
      {title ? (
        <InfoIcon iconSize={16} onPress={onInfoIconPress}>
          <Heading level={1} bold testID={titleTestID} style={[styles.title, !onInfoIconPress && styles.beside]}>
            {title}
          </Heading>
        </InfoIcon>
      ) : null}
      {subtitle ? <Subtitle style={styles.beside}>{subtitle}</Subtitle> : null}
      {text?.length ? (
        <P testID={textTestID} style={styles.paragraph}>
          {text}
          {linkText ? (
            <LinkText testID={linkTextTestID} onPress={onLinkTextClick}>
              {linkText}
            </LinkText>
          ) : null}
          {boldText ? <P style={styles.bold}>{boldText}</P> : null}
        </P>
      ) : null}
      {primaryText ? (
        <View>
          <PrimaryText dark style={styles.primary}>
            {primaryText}
          </PrimaryText>
        </View>
      ) : null}
    </ContentContainer>
  );
};
