import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import firstSlide from '@/assets/pictures/budget/first-slide.png';
import secondSlide from '@/assets/pictures/budget/second-slide.png';
import { reportUnexpected } from '@/core/api/failures';
import { backTo, goBack, replace } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { OpeningSlide } from '@/features/education/shared/OpeningSlide';
import { dovrelUses256Bit } from '@/ui/EncryptionNote';
import { Heading } from '@/ui/Heading';
import { Message } from '@/ui/Message';
import { P } from '@/ui/Text';
import { EducationPage } from '@/ui/carousel/EducationPage';
import { BlueTextWrapper, SecondSlideWrapper } from '@/ui/carousel/slideBoxes';
import { BlueText, BudgetSlideSubTitle, SlideTitle, StopWatchIcon } from '@/ui/carousel/slideTexts';
import { Page } from '@/ui/page/Page';
import { updateBudgetStatus } from '../actions';
import { DASHBOARD_PATH, IMPORT_PATH } from '../paths';
import { introTexts } from '../texts';

const styles = StyleSheet.create({ steps: { gap: 16 }, step: { gap: 6 } });

const HowItWorks = () => (
  <Page scrollable whiteBackground>
    <SecondSlideWrapper style={styles.steps}>
      <SlideTitle fs={30}>{introTexts.howItWorks}</SlideTitle>
      {introTexts.steps.map(({ title, text }) => (
        <View key={title} style={styles.step}>
          <Heading level={2} as={BudgetSlideSubTitle} bold>
            {title}
          </Heading>
          <P>{text}</P>
        </View>
      ))}
      <Message iconName="lock" text={dovrelUses256Bit} />
    </SecondSlideWrapper>
  </Page>
);

const budgetIntroSlides = [
  {
    node: (
      <OpeningSlide {...introTexts.insights} picture={firstSlide}>
        <BlueTextWrapper>
          <StopWatchIcon />
          <BlueText>{introTexts.duration}</BlueText>
        </BlueTextWrapper>
      </OpeningSlide>
    ),
  },
  { node: <OpeningSlide {...introTexts.budgets} picture={secondSlide} /> },
  { node: <HowItWorks /> },
];

export const BudgetTrackerIntro = () => {
  const dispatch = useAppDispatch();
  const isImported = useAppSelector((state) => state.budgetTracker.budgetingTransactionProcessCompleted);
  const [index, setIndex] = useState(0);
  const start = () => {
    dispatch(updateBudgetStatus()).catch(reportUnexpected);
    dispatch(replace(IMPORT_PATH));
  };
  return (
    <EducationPage
      slides={budgetIntroSlides}
      autoplay
      loop
      isFirstShowing
      onPageChanged={setIndex}
      btnText={index < 2 ? CTA.startTracking : CTA.letsDoIt}
      onPress={isImported ? () => dispatch(backTo(DASHBOARD_PATH)) : start}
      onClosePress={() => dispatch(goBack())}
    />
  );
};
