/*
 * Provides headed blocks of advice for the missed-rent screens. `Topic` draws the heading and its
 * content, and the other two fill it with fixed texts: a way to report an issue, and guidance for
 * someone who couldn't afford the rent. None of them keeps any state.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { push } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { Button } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { P, PrimaryText } from '@/ui/Text';
import { List } from '@/ui/lists/List';
import { createStyles } from '@/ui/theme';
import { advice, panels } from '../texts';

const useStyles = createStyles((theme) => ({ block: { gap: 8 }, title: { color: theme.black } }));

/**
 * `level` sets both the place in the heading outline and the look: 2, the default, is drawn as
 * `PrimaryText` and 3 as the plainer `P`.
 */
type Props = { title: string; level?: 2 | 3; children: ReactNode };

/** A heading with what belongs to it. */
export const Topic = ({ title, level = 2, children }: Props) => {
  const styles = useStyles();
  return (
    <View style={styles.block}>
      <Heading level={level} as={level === 2 ? PrimaryText : P} bold style={styles.title}>
        {title}
      </Heading>
      {children}
    </View>
  );
};

/**
 * The caller words the heading, while the text and the button stay the same. Help is pushed, so
 * going back returns to the screen the user came from.
 */
export const ReportIssue = ({ title }: { title: string }) => {
  const dispatch = useAppDispatch();
  return (
    <Topic title={title}>
      <P>{panels.ifYouAreCertainThat}</P>
      <Button
        type="secondary"
        height="medium"
        fontSize={16}
        text={CTA.reportIssue}
        onPress={() => dispatch(push('/help'))}
      />
    </Topic>
  );
};

/**
 * The first topic is level 2 and the next two are level 3, which makes them its subsections for a
 * screen reader. Changing one level alone would break that outline.
 */
export const CouldNotAffordRentInfo = () => (
  <>
    <Topic title={advice.havingIssuesPaying}>
      <P small>{advice.ifYoureStruggling}</P>
    </Topic>
    <Topic level={3} title={advice.talkToYourLandlordText}>
      <P small>{advice.talkToYourLandlordDesc}</P>
    </Topic>
    <Topic level={3} title={advice.doNotIgnoreTheSituationText}>
      <P small>{advice.doNotIgnoreTheSituationDesc1}</P>
      <List
        mt={0}
        items={[
          advice.doNotIgnoreTheSituationDesc2,
          advice.doNotIgnoreTheSituationDesc3,
          advice.doNotIgnoreTheSituationDesc4,
        ]}
      />
      <P small>{advice.doNotIgnoreTheSituationDesc5}</P>
    </Topic>
  </>
);
