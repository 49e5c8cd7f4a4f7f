/*
 * Shows a quiz card that is either a small banner or an open panel. The parent decides which of
 * the two is drawn, while this component remembers whether the renter has opened it. The quiz is
 * switched on once the card has been opened and the questions have loaded, and its state then
 * feeds the question heading and the two tiles. Until the questions are there, the panel shows the
 * state of the load in their place.
 */
import { useState } from 'react';
import { Image, View } from 'react-native';
import banner from '@/assets/pictures/aff_interest/initial_rent_affordibility.png';
import backdrop from '@/assets/pictures/aff_interest/interest_bg.png';
import { useLoad } from '@/core/api/useLoad';
import { rentAffordabilityLogs as logs } from '@/core/events/rentAffordability';
import { constants } from '@/core/theme';
import { Heading } from '@/ui/Heading';
import { LiveRegion } from '@/ui/LiveRegion';
import { P, Subtitle } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { Loadable } from '@/ui/loading/Loadable';
import { createStyles } from '@/ui/theme';
import { useTween } from '@/ui/useTween';
import { requestQuestions } from '../actions';
import { discovery as texts } from '../texts';
import { QuizTiles } from './QuizTiles';
import { useQuiz } from './useQuiz';

type Props = {
  /** True while the card is closed. */
  isDiscoverNowVisible: boolean;
  /**
   * Gets true to close and false to open. The parent has to pass the new value back as
   * isDiscoverNowVisible, or the card stays as it is.
   */
  onClickHideOrShow: (isClosed: boolean) => void;
};

const useStyles = createStyles((theme) => ({
  card: { overflow: 'hidden', backgroundColor: theme.primaryDark },
  open: { flexGrow: 1 },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: constants.safeArea, paddingRight: 8 },
  column: { flex: 1, gap: 8 },
  banner: { width: 104, height: 104 },
  panel: { flexGrow: 1, gap: 12, minHeight: 300, padding: constants.safeArea, paddingBottom: 30 },
  backdrop: { position: 'absolute', right: 0, bottom: 0, width: 300, height: 300 },
  head: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  white: { flexShrink: 1, color: theme.white },
  link: { color: theme.white, textDecorationLine: 'underline' },
  waiting: { flexGrow: 1, borderRadius: 8, backgroundColor: theme.white },
}));

/** A short quiz on what the renter would do with more money: a banner that opens into a panel. */
export const DiscoveryView = ({ isDiscoverNowVisible: isClosed, onClickHideOrShow }: Props) => {
  const styles = useStyles();
  const questions = useLoad(requestQuestions);
  // A failed load also counts as not loaded, so the quiz stays off and the panel hands the error
  // to Loadable.
  const isLoaded = !questions.isLoading && !questions.error;
  // Hiding the card doesn't set this back, so the flag given to useQuiz stays true when the renter
  // closes the panel.
  const [hasOpened, setHasOpened] = useState(false);
  const quiz = useQuiz(hasOpened && isLoaded);
  // The closed card keeps a margin around it; the open one goes to 0 and reaches the edges of its
  // parent. The corner radius isn't tweened: it switches between 8 and 0 at once.
  const margin = useTween(isClosed ? constants.safeArea : 0, 200, constants.safeArea);

  // Local state and the parent's flag change in the same press, so the panel and the quiz start
  // together if the questions have already loaded.
  const open = () => {
    logs.discoverNowShow();
    setHasOpened(true);
    onClickHideOrShow(false);
  };
  const hide = () => {
    logs.discoverNowHide();
    onClickHideOrShow(true);
  };

  // The backdrop is absolute and comes first in the panel, so the head and the quiz are drawn over
  // it. The question sits in a live region because it changes without a move of focus, and a
  // screen reader would otherwise not mention the next one. Both pictures have an empty alt, as
  // they add nothing to the text.
  return (
    <View style={[styles.card, !isClosed && styles.open, { margin, borderRadius: isClosed ? 8 : 0 }]}>
      {isClosed ? (
        <Touchable label={`${texts.title} ${texts.open}`} onPress={open} style={styles.toggle}>
          <View style={styles.column}>
            <Subtitle bold style={styles.white}>
              {texts.title}
            </Subtitle>
            <P small style={styles.link}>
              {texts.open}
            </P>
          </View>
          <Image source={banner} alt="" style={styles.banner} />
        </Touchable>
      ) : (
        <View style={styles.panel}>
          <Image source={backdrop} alt="" style={styles.backdrop} />
          <View style={styles.head}>
            <P small style={styles.white}>
              {texts.title}
            </P>
            <Touchable label={texts.hide} onPress={hide} hitSlop={12}>
              <P small style={styles.link}>
                {texts.hide}
              </P>
            </Touchable>
          </View>
          {isLoaded ? (
            <>
              <LiveRegion>
                <Heading level={2} as={Subtitle} bold style={styles.white}>
                  {quiz.question}
                </Heading>
              </LiveRegion>
              <QuizTiles {...quiz} />
            </>
          ) : (
            <View style={styles.waiting}>
              <Loadable {...questions}>{null}</Loadable>
            </View>
          )}
        </View>
      )}
    </View>
  );
};
