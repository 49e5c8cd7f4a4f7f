import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ErrorText, P } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { Choice } from '@/ui/forms/Choice';
import { RadioCircle } from '@/ui/forms/RadioCircle';
import { ArrowIcon } from '@/ui/forms/rows/ItemWrapper';
import { cardFrame, createStyles } from '@/ui/theme';

type Props = {
  icon: ReactNode;
  title: string;
  text?: string;
  /** Why this one can't be chosen. The card then leads somewhere instead. */
  error?: string;
  isChosen: boolean;
  onPress: () => void;
  testID?: string;
  titleTestID?: string;
};

const useStyles = createStyles((theme) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    ...cardFrame(theme),
    backgroundColor: theme.white,
  },
  chosen: { borderColor: theme.primary },
  lines: { flex: 1, gap: 2 },
}));

/** A bank or a rent in a page's one radio group. */
export const ChoiceCard = ({ icon, title, text, error, isChosen, onPress, testID, titleTestID }: Props) => {
  const styles = useStyles();
  const card = { label: [title, text, error].filter(Boolean).join(', '), onPress, testID };
  const content = (
    <>
      {icon}
      <View style={styles.lines}>
        <P bold testID={titleTestID} black>
          {title}
        </P>
        {text ? <P small>{text}</P> : null}
        {error ? <ErrorText small>{error}</ErrorText> : null}
      </View>
    </>
  );
  return error ? (
    <Touchable {...card} style={styles.card}>
      {content}
      <ArrowIcon />
    </Touchable>
  ) : (
    <Choice {...card} kind="radio" group="cards" isChosen={isChosen} style={[styles.card, isChosen && styles.chosen]}>
      {content}
      <RadioCircle isChosen={isChosen} />
    </Choice>
  );
};
