/*
 * Builds the walkthrough's slides: an intro and one for each plan, both set in a `StorySlide` with
 * a picture and a footer. What stands in the footer comes in as children, so the caller chooses
 * between a button, the failure message or nothing. A plan's code selects its picture, its wording
 * and the number of points that are ticked, and STD is the one plan presented as free.
 */
import type { ReactNode } from 'react';
import { Image, View } from 'react-native';
import equifax from '@/assets/pictures/premium-tools/equifax.png';
import experian from '@/assets/pictures/premium-tools/experian.png';
import transUnion from '@/assets/pictures/premium-tools/transunion.png';
import intro from '@/assets/pictures/premium-tools/walkthrough-intro.png';
import plus from '@/assets/pictures/premium-tools/walkthrough-plus.png';
import premium from '@/assets/pictures/premium-tools/walkthrough-premium.png';
import standard from '@/assets/pictures/premium-tools/walkthrough-standard.png';
import { CTA } from '@/core/texts/CTA';
import { isAndroid } from '@/platform/os';
import type { PlanOnSale } from '@/state/shared/plans/constants';
import { Button } from '@/ui/Button';
import { FontIcon } from '@/ui/FontIcon';
import { Caption, LinkText, P } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';
import { StorySlide } from './StorySlide';
import { SlideHead, SlideList } from './slideParts';
import { walkthrough as texts } from './texts';

/** Each plan includes the first so many of the points. */
const plans = {
  PREM: { picture: premium, points: 6 },
  PLUS: { picture: plus, points: 4 },
  STD: { picture: standard, points: 3 },
};

/**
 * `gap` is a stretching spacer that pushes the badge to the right edge. As a child of the row it
 * would bring a second gap of 10 with it, which its negative margin takes back.
 */
const useStyles = createStyles((theme) => ({
  logos: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
  experian: { width: 56, height: 22 },
  equifax: { width: 50, height: 22 },
  transUnion: { width: 72, height: 22 },
  gap: { flexGrow: 1, marginRight: -10 },
  badge: { paddingVertical: 3, paddingHorizontal: 10, borderRadius: 12, backgroundColor: theme.success },
  badgeText: { color: theme.primaryHeader },
  point: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  pointText: { flex: 1 },
  white: { color: theme.white },
  // The same height with and without a button, so that nothing moves when the plans arrive.
  footer: { minHeight: 90, justifyContent: 'center', paddingVertical: 16 },
}));

/**
 * The intro relies on the defaults: all three logos and no badge. With `hasAll` false only the
 * first logo is left.
 */
const Agencies = ({ hasAll = true, badge }: { hasAll?: boolean; badge?: string }) => {
  const styles = useStyles();
  return (
    <View style={styles.logos}>
      <Image source={experian} accessible aria-label="Experian" style={styles.experian} />
      {hasAll && <Image source={equifax} accessible aria-label="Equifax" style={styles.equifax} />}
      {hasAll && <Image source={transUnion} accessible aria-label="TransUnion" style={styles.transUnion} />}
      <View style={styles.gap} />
      {badge ? (
        <View style={styles.badge}>
          <Caption bold style={styles.badgeText}>
            {badge}
          </Caption>
        </View>
      ) : null}
    </View>
  );
};

/**
 * The icon's label says whether the point is included, since its shape and colour tell a screen
 * reader nothing.
 */
const Point = ({ text, isIncluded }: { text: string; isIncluded: boolean }) => {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.point}>
      <View accessible role="img" aria-label={isIncluded ? texts.included : texts.notIncluded}>
        <FontIcon
          name={isIncluded ? 'complete' : 'bigclose'}
          size={14}
          color={isIncluded ? theme.success : theme.white05}
        />
      </View>
      <P small style={[styles.pointText, isIncluded && styles.white]}>
        {text}
      </P>
    </View>
  );
};

/**
 * Its minimum height of 90 outweighs the 40 that `StorySlide` reserves for a footer.
 */
const Footer = ({ children }: { children: ReactNode }) => <View style={useStyles().footer}>{children}</View>;

/**
 * On Android the test ID is the button's own text, so new wording changes the ID there too.
 */
export const SlideButton = ({ text, onPress }: { text: string; onPress: () => unknown }) => (
  <Button text={text} testID={isAndroid ? text : 'get-started-button'} onPress={onPress} />
);

/**
 * The alert role has the message read out when it appears. The explicit space is needed because
 * JSX drops the line break before the link.
 */
export const PlansFailure = ({ onRetry }: { onRetry: () => unknown }) => (
  <P small role="alert" align="center" style={useStyles().white}>
    {texts.plansFailed}{' '}
    <LinkText small bold onPress={onRetry}>
      {CTA.tryAgain}
    </LinkText>
  </P>
);

/**
 * The title stands alone here: without children, `SlideHead` leaves out its sentence.
 */
export const IntroSlide = ({ children }: { children: ReactNode }) => (
  <StorySlide picture={intro} footer={<Footer>{children}</Footer>}>
    <Agencies />
    <SlideHead isCover title={texts.title} />
  </StorySlide>
);

/**
 * For PLUS, with 4 points, indexes 0 to 3 get a tick and 4 and 5 a cross. The third point names
 * one agency and the fourth the other two, so the 3 points of STD agree with its single logo. Keep
 * the counts, the order of the points and `hasAll` in step.
 */
export const PlanSlide = ({ plan, children }: { plan: PlanOnSale; children: ReactNode }) => {
  const { name, content } = texts.plans[plan];
  // Decides both the logos and the badge, so a second free plan would have to be added here.
  const isPaid = plan !== 'STD';
  return (
    <StorySlide picture={plans[plan].picture} footer={<Footer>{children}</Footer>}>
      <Agencies hasAll={isPaid} badge={isPaid ? texts.freeTrial : texts.freeForever} />
      <SlideHead title={texts.brand + name}>{content}</SlideHead>
      <SlideList>
        {texts.points.map((text, index) => (
          <Point key={text} text={text} isIncluded={index < plans[plan].points} />
        ))}
      </SlideList>
    </StorySlide>
  );
};
