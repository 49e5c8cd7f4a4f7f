import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { ViewProps } from 'react-native';
import { Button } from './Button';
import { P, PrimaryTitle, TextDivider } from './Text';
import { createStyles } from './theme';

type Props = Omit<ViewProps, 'children'> & {
  title: string;
  text: string;
  /** Rendered between the divider and the buttons. */
  content?: ReactNode;
  buttonText: string;
  onPress: () => unknown;
  /** The label of an optional second button. */
  secondaryBtn?: string;
  onSecondaryBtnPress?: () => unknown;
  titleTestID?: string;
  textTestID?: string;
  buttonTestID?: string;
  secondaryBtnTextID?: string;
};

const useStyles = createStyles((theme) => ({
  card: { padding: 20, gap: 12, borderRadius: 12, backgroundColor: theme.white },
}));

/** A call to action: a title, a short text and one or two buttons. */
export const ActionCard = (props: Props) => {
  const { title, text, content, buttonText, onPress, secondaryBtn, onSecondaryBtnPress, ...rest } = props;
  const { titleTestID, textTestID, buttonTestID, secondaryBtnTextID, style, ...frame } = rest;
  const styles = useStyles();
  return (
    <View {...frame} style={[styles.card, style]}>
      <PrimaryTitle role="heading" aria-level={2} testID={titleTestID}>
        {title}
      </PrimaryTitle>
      <P small testID={textTestID}>
        {text}
      </P>
      <TextDivider mt={4} mb={4} />
      {content}
      <View>
        <Button text={buttonText} onPress={onPress} testID={buttonTestID} />
        {secondaryBtn ? (
          <Button
            type="secondary"
            text={secondaryBtn}
            onPress={() => onSecondaryBtnPress?.()}
            testID={secondaryBtnTextID}
          />
        ) : null}
      </View>
    </View>
  );
};
