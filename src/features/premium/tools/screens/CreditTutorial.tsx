/*
 * Shows a story of five slides that explains credit scores and ends with tips, the first of which
 * leads to rent tracking. The slides take their words from creditTutorial and share one set of
 * styles. Opening the story also starts a rent tracking load, whose outcome reaches the last slide
 * through the store and not through props. Closing the story uses the back action that the premium
 * tools share.
 */
import car from '@/assets/pictures/premium-tools/car.png';
import creditScore from '@/assets/pictures/premium-tools/credit-score.png';
import insurance from '@/assets/pictures/premium-tools/insurance.png';
import loan from '@/assets/pictures/premium-tools/loan.png';
import property from '@/assets/pictures/premium-tools/property.png';
import utility from '@/assets/pictures/premium-tools/utility.png';
import whatIsCredit from '@/assets/pictures/premium-tools/what-is-credit.png';
import { useLoad } from '@/core/api/useLoad';
import { replace } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { creditBands } from '@/state/shared/premium/grades';
import { requestRentTracking } from '@/state/shared/tracking/actions';
import { trackingPath } from '@/state/shared/tracking/selectors';
import { P } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { CarouselStory } from '@/ui/carousel/CarouselStory';
import { createStyles } from '@/ui/theme';
import { useBack } from '../navigation';
import { StorySlide } from '../stories/StorySlide';
import { GradeRow, IconLine, Invitation, Note, SlideHead, SlideList, Tip } from '../stories/slideParts';
import { creditTutorial } from '../stories/texts';

const { intro, credit, uses, scores, tips } = creditTutorial;

const useStyles = createStyles((theme) => ({
  white: { color: theme.white },
  free: { color: theme.green },
  setup: { alignSelf: 'flex-start', marginTop: 4 },
  link: { color: theme.white, textDecorationLine: 'underline' },
}));

const Intro = () => (
  <StorySlide picture={creditScore}>
    <SlideHead isCover title={intro.title}>
      {intro.body}
    </SlideHead>
    <Invitation text={intro.letsDiveIn} />
  </StorySlide>
);

const Credit = () => (
  <StorySlide picture={whatIsCredit}>
    <SlideHead title={credit.title}>{credit.body}</SlideHead>
    <Note text={credit.note} />
  </StorySlide>
);

const Uses = () => (
  <StorySlide>
    <SlideHead title={uses.title}>{uses.body}</SlideHead>
    <SlideList>
      <IconLine icon={car} text={uses.car} />
      <IconLine icon={loan} text={uses.loan} />
      <IconLine icon={property} text={uses.property} />
      <IconLine icon={insurance} text={uses.insurance} />
      <IconLine icon={utility} text={uses.utility} />
    </SlideList>
  </StorySlide>
);

/**
 * reverse() works in place, so it runs on a copy; without the spread, each other user of
 * creditBands would see its order flipped.
 */
const bestFirst = [...creditBands].reverse();

/**
 * The band with the key 'excellent' shows scores.topBand as its figure, while the other bands show
 * their own score. Renaming that key in creditBands would silently bring back the plain score.
 */
const Scores = () => (
  <StorySlide>
    <SlideHead title={scores.title}>
      <P bold style={useStyles().white}>
        {scores.lead}
      </P>
      {scores.body}
    </SlideHead>
    <SlideList>
      {bestFirst.map(({ key, color, title, score }) => (
        <GradeRow key={key} isTall name={title} figure={key === 'excellent' ? scores.topBand : score} color={color} />
      ))}
    </SlideList>
  </StorySlide>
);

const Tips = () => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  // Read from the store on each change, so the link follows the result of the load that
  // CreditTutorial starts. A press before that uses the path the selector gives at that moment.
  const tracking = useAppSelector(trackingPath);
  // An element and not a string, because the word for "free" has its own weight and colour within
  // the title.
  const rentTitle = (
    <>
      {tips.trackYourRent}
      <P bold style={styles.free}>
        {tips.free}
      </P>
    </>
  );
  // "Setup now" uses replace, so rent tracking takes the place of the story in the history instead
  // of being stacked on top of it.
  return (
    <StorySlide>
      <SlideHead title={tips.title}>{tips.body}</SlideHead>
      <SlideList>
        <Tip title={rentTitle} text={tips.rent}>
          <Touchable
            label={tips.setupNow}
            testID="setup-now-button"
            hitSlop={12}
            onPress={() => dispatch(replace(tracking))}
            style={styles.setup}
          >
            <P small bold style={styles.link}>
              {tips.setupNow}
            </P>
          </Touchable>
        </Tip>
        {tips.list.map((tip) => (
          <Tip key={tip.title} {...tip} />
        ))}
      </SlideList>
    </StorySlide>
  );
};

/**
 * The array order is the slide order. The elements are made once, when the module loads, but the
 * hooks inside them run only when a slide is rendered, so Tips still sees the current store.
 */
const slides = [Intro, Credit, Uses, Scores, Tips].map((Slide) => ({ node: <Slide /> }));

/**
 * The load begins with the first slide, although only the fifth needs it, which gives it time to
 * finish before the reader gets there.
 */
export default function CreditTutorial() {
  // It only decides where "Setup now" leads, so a failure isn't shown.
  useLoad(requestRentTracking);
  return <CarouselStory hasDots slides={slides} onClosePress={useBack()} />;
}
