/*
 * Cards that offer something beyond the renter's own data: a quiz, the pillar education and an
 * upgrade to Premium. The first two take their words and picture from configuration in the store,
 * render nothing unless it says to show them, and share one layout inside a GrowCard. The upgrade
 * band has fixed texts and doesn't check the plan itself, so whoever renders it decides who sees
 * it.
 */
import { Image, View } from 'react-native';
import upgrade from '@/assets/pictures/rent-tracking/card-blue-img.png';
import { push } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { constants } from '@/core/theme';
import { openPlans } from '@/state/shared/plans/openPlans';
import { isPremium as selectIsPremium } from '@/state/shared/plans/selectors';
import { Button } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { P, Subtitle } from '@/ui/Text';
import { BannerImage } from '@/ui/offers/BannerImage';
import { createStyles } from '@/ui/theme';
import { useWindowFit } from '@/ui/useWindowFit';
import { openArticle } from '@/ui/web/openArticle';
import { tab as texts, upgradeCard } from '../tabTexts';
import { GrowCard } from './GrowCard';

/**
 * Also serves as the picture's width on the quiz card, which gives it a square box of 72 by 72.
 */
const PICTURE_HEIGHT = 72;

/**
 * The band's negative margin pulls its background out by the safe area on both sides, and the
 * equal padding brings the words back in line. Change the two together.
 */
const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  words: { flex: 1, gap: 4 },
  band: {
    flexDirection: 'row',
    gap: 12,
    marginHorizontal: -constants.safeArea,
    paddingHorizontal: constants.safeArea,
    paddingVertical: 24,
    backgroundColor: theme.primaryHeader,
  },
  white: { color: theme.white },
  pale: { color: theme.white075 },
  button: { alignSelf: 'flex-start', width: 'auto', minWidth: 140, marginTop: 12 },
  picture: { width: 96, height: 96 },
}));

type PitchProps = { img?: string; pictureWidth: number; title?: string; content?: string };

/**
 * Without an image the whole column is left out, so the words take the full width. The image is
 * contained rather than cropped, since the box may be much narrower than it is high, as with 48 by
 * 72 on the pillar card.
 */
const Pitch = ({ img, pictureWidth, title, content }: PitchProps) => {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      {img ? (
        <View style={{ width: pictureWidth }}>
          <BannerImage uri={img} height={PICTURE_HEIGHT} resizeMode="contain" />
        </View>
      ) : null}
      <View style={styles.words}>
        <P bold black>
          {title}
        </P>
        {content ? <P small>{content}</P> : null}
      </View>
    </View>
  );
};

export const CreditQuizCard = () => {
  const dispatch = useAppDispatch();
  const quiz = useAppSelector((state) => state.dovrelGrow.creditQuizData);
  // Covers both data that isn't in the store yet and an offer that is switched off.
  if (!quiz?.show) return null;
  return (
    <GrowCard
      icon="quiz-icon"
      title={texts.creditQuiz}
      btnText={quiz.btnTxt}
      onPress={() => dispatch(openArticle(quiz.quizLink ?? '', '/dovrel-grow/credit-quiz'))}
    >
      <Pitch img={quiz.img} pictureWidth={PICTURE_HEIGHT} title={quiz.title} content={quiz.content} />
    </GrowCard>
  );
};

export const PillarCard = () => {
  const dispatch = useAppDispatch();
  const isPremium = useAppSelector(selectIsPremium);
  const offer = useAppSelector((state) => state.dovrelGrow.firebasePillarData);
  if (!offer?.show) return null;
  // Without Premium there is a title but no content, and Pitch then drops the second line. The
  // destination is the same for both plans; what differs is the wording and the highlight.
  const words = isPremium ? { title: offer.title, content: offer.content } : { title: offer.upgradeTitle };
  return (
    <GrowCard
      icon="pillar-icon"
      title={texts.pillarCard}
      btnText={isPremium ? offer.btnTxt : offer.upgradeBtnTxt}
      highlight={!isPremium}
      onPress={() => dispatch(push('/dovrel-grow/pillar-edu/pillar'))}
    >
      <Pitch img={offer.img} pictureWidth={48} {...words} />
    </GrowCard>
  );
};

export const ProCardBlue = () => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  // With large text the picture gives up its 96 points of width to the words.
  const { hasLargeText } = useWindowFit();
  return (
    <View style={styles.band}>
      <View style={styles.words}>
        <Heading level={2} as={Subtitle} bold style={styles.white}>
          {upgradeCard.title}
        </Heading>
        <P small style={styles.pale}>
          {upgradeCard.text}
        </P>
        <Button
          text={upgradeCard.button}
          height="small"
          fontSize={14}
          testID="upgrade-subscription"
          onPress={() => dispatch(openPlans('RENT_TRACKING', 'UPGRADE', 'PREM', 'DovrelGrow_bottom'))}
          style={styles.button}
        />
      </View>
      {!hasLargeText && <Image source={upgrade} alt="" style={styles.picture} />}
    </View>
  );
};
