import { useState } from 'react';
import { View } from 'react-native';
import landlord from '@/assets/pictures/education/landlord/landlord.png';
import first from '@/assets/pictures/welcome/lc-first.png';
import second from '@/assets/pictures/welcome/lc-second.png';
import { Button } from '@/ui/Button';
import { Page } from '@/ui/page/Page';
import { P, TextDivider } from '@/ui/Text';
import { Carousel } from '@/ui/carousel/Carousel';
import { EducationPage } from '@/ui/carousel/EducationPage';
import {
  Background,
  BlueTextWrapper,
  Container,
  LinkWrapper,
  SecondSlideWrapper,
  SlideWrapper,
  SubTitleNotationWrapper,
  TextContent,
} from '@/ui/carousel/slideBoxes';
import {
  BlueText,
  SlideDescription,
  SlideSubTitle,
  SlideTitle,
  StopWatchIcon,
  StyledLinkText,
  SubTitleNotation,
} from '@/ui/carousel/slideTexts';
import { useEducationSliderDimensions } from '@/ui/carousel/useEducationSliderDimensions';
import { page } from '../section';
import type { Section } from '../section';

const nothing = () => {};

const Opening = () => {
  const { setTextFontSize } = useEducationSliderDimensions();
  return (
    <SlideWrapper backgroundType="light">
      <TextContent>
        <SlideTitle fs={setTextFontSize.title}>Landlord references</SlideTitle>
        <SlideDescription fs={setTextFontSize.text}>
          Your last landlord tells the next one how you lived.
        </SlideDescription>
        <BlueTextWrapper>
          <StopWatchIcon />
          <BlueText>Takes two minutes</BlueText>
        </BlueTextWrapper>
      </TextContent>
      <Background source={landlord} />
    </SlideWrapper>
  );
};

const Detail = () => (
  <Page scrollable whiteBackground>
    <SecondSlideWrapper>
      <SlideTitle fs={30}>How it works</SlideTitle>
      <SlideDescription fs={14}>{'We write to your landlord and ask five questions. '.repeat(12)}</SlideDescription>
      <TextDivider mt={16} mb={16} />
      <SubTitleNotationWrapper>
        <SlideSubTitle>By e-mail</SlideSubTitle>
        <SubTitleNotation> (the fast way)</SubTitleNotation>
      </SubTitleNotationWrapper>
      <SlideDescription fs={14}>{'Most landlords answer within two days. '.repeat(20)}</SlideDescription>
      <LinkWrapper label="Learn more" onPress={nothing} mt={10}>
        <StyledLinkText fs={14}>Learn more</StyledLinkText>
      </LinkWrapper>
    </SecondSlideWrapper>
  </Page>
);

const lessons = [{ node: <Opening /> }, { node: <Detail /> }];

const colours = ['#7163e7', '#069c69', '#8e0a42'].map((backgroundColor, index) => ({
  node: (
    <View style={{ flex: 1, width: '100%', padding: 40, backgroundColor }}>
      <P style={{ color: 'white' }}>{`Slide ${index + 1}`}</P>
    </View>
  ),
}));

/** Controlled by its parent. */
const Led = () => {
  const [index, setIndex] = useState(1);
  return (
    <View style={{ height: 300 }}>
      <Carousel
        slides={colours}
        autoplay={false}
        loop={false}
        isIndexEnabled
        selectedIndex={index}
        onPageChanged={setIndex}
      />
      <Button text={`Next after ${index + 1}`} onPress={() => setIndex((index + 1) % 3)} />
    </View>
  );
};

const picture = (source: typeof first, text: string) => ({
  node: (
    <Container>
      <Background source={source} />
      <P style={{ color: 'white', paddingVertical: 60 }}>{text}</P>
    </Container>
  ),
});

export const section: Section = {
  title: 'Slides',
  samples: {
    'Education page': page(() => (
      <EducationPage
        slides={lessons}
        isFirstShowing
        btnText="Add a landlord"
        onPress={nothing}
        secondButton={{ text: 'Not now', onPress: nothing }}
      />
    )),
    'Education page, read again': page(() => (
      <EducationPage slides={lessons} isFirstShowing={false} btnText="Add a landlord" onPress={nothing} />
    )),
    'Carousel that plays by itself': page(() => (
      <Carousel slides={[picture(first, 'One file for every landlord'), picture(second, 'Made once, shared often')]} />
    )),
    'Carousel led by its page': Led,
    'As high as its content': () => <Carousel slides={colours} dotsBottomPosition={4} />,
  },
};
