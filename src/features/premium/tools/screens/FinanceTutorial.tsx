/*
 * Shows a story of four slides that explains the finance score: an introduction, the source of the
 * data, the grades and some tips. It is built like the credit tutorial but uses the deep variant
 * of the slides. It loads nothing itself; texts and grades are constants, and the only action is
 * closing.
 */
import financeScore from '@/assets/pictures/premium-tools/finance-score.png';
import transactions from '@/assets/pictures/premium-tools/transactions.png';
import { financeGrades } from '@/state/shared/premium/grades';
import { CarouselStory } from '@/ui/carousel/CarouselStory';
import { useBack } from '../navigation';
import { StorySlide } from '../stories/StorySlide';
import { GradeRow, Invitation, Note, SlideHead, SlideList, Tip } from '../stories/slideParts';
import { financeTutorial } from '../stories/texts';

const { intro, source, scores, tips } = financeTutorial;

const Intro = () => (
  <StorySlide isDeep picture={financeScore}>
    <SlideHead isCover title={intro.title}>
      {intro.body}
    </SlideHead>
    <Invitation text={intro.letsDiveIn} />
  </StorySlide>
);

const Source = () => (
  <StorySlide isDeep picture={transactions}>
    <SlideHead title={source.title}>{source.body}</SlideHead>
    <Note text={source.note} />
  </StorySlide>
);

/**
 * A reversed copy, since financeGrades is shared and must keep its own order.
 */
const bestFirst = [...financeGrades].reverse();

/**
 * The score serves as the key of its row, so no two grades may have the same one.
 */
const Scores = () => (
  <StorySlide isDeep>
    <SlideHead title={scores.title}>{scores.body}</SlideHead>
    <SlideList>
      {bestFirst.map(({ score, title, color }) => (
        <GradeRow key={score} figure={score} name={title} color={color} />
      ))}
    </SlideList>
  </StorySlide>
);

const Tips = () => (
  <StorySlide isDeep>
    <SlideHead title={tips.title}>{tips.body}</SlideHead>
    <SlideList>
      {tips.list.map((tip) => (
        <Tip key={tip.title} {...tip} />
      ))}
    </SlideList>
  </StorySlide>
);

/**
 * Moving an entry here moves its slide; nothing else refers to a slide by position.
 */
const slides = [Intro, Source, Scores, Tips].map((Slide) => ({ node: <Slide /> }));

export default function FinanceTutorial() {
  return <CarouselStory hasDots slides={slides} onClosePress={useBack()} />;
}
