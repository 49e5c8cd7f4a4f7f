import { useState } from 'react';
import type { ComponentProps } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import landlord from '@/assets/pictures/education/landlord/landlord.png';
import first from '@/assets/pictures/welcome/lc-first.png';
import second from '@/assets/pictures/welcome/lc-second.png';
import { colors } from '@/core/theme';
import { Button } from '@/ui/Button';
import { CarouselStory, STORY_HEADER_HEIGHT } from '@/ui/carousel/CarouselStory';
import { EducationPage } from '@/ui/carousel/EducationPage';
import { ButtonAnim } from '@/ui/dial/ButtonAnim';
import { Dial } from '@/ui/dial/Dial';
import { PictureDialog } from '@/ui/dialogs/PictureDialog';
import { FontIcon } from '@/ui/FontIcon';
import { RangeSlider } from '@/ui/forms/RangeSlider';
import { NumberedSteps } from '@/ui/lists/NumberedSteps';
import { ProgressBar } from '@/ui/loading/ProgressBar';
import { Tabs } from '@/ui/Tabs';
import { BicycletteBold, P } from '@/ui/Text';
import { page } from '../section';
import type { Section } from '../section';

const styles = StyleSheet.create({
  stack: { padding: 20, gap: 20 },
  dark: { paddingVertical: 20, gap: 16, backgroundColor: colors.darkBlueTile },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', paddingBottom: 16 },
  slide: { flex: 1, width: '100%', gap: 24, padding: 20, paddingTop: STORY_HEADER_HEIGHT + 32 },
  title: { fontSize: 32, lineHeight: 36 },
  picture: { flex: 1, width: '100%' },
});

const nothing = () => {};

const Dials = () => {
  const [isHigh, setHigh] = useState(true);
  return (
    <View style={styles.dark}>
      <Dial kind="credit" score={isHigh ? 742 : 438} caption="/1000" grade={isHigh ? 'Very Good' : 'Fair'} />
      <Dial kind="finance" score={isHigh ? 6 : 2} caption="out of 9" grade={isHigh ? 'Very Good' : 'Very Poor'} />
      <ButtonAnim text="Change the scores" testID="change-scores" onPress={() => setHigh(!isHigh)} />
      <Dial
        kind="credit"
        emptyArcColor={colors.darkPink}
        symbol={<FontIcon name="error" size={44} color={colors.darkPink} />}
      >
        <P small align="center" style={{ color: colors.white }}>
          We couldn’t confirm your identity
        </P>
      </Dial>
    </View>
  );
};

const SmallDials = () => (
  <View style={styles.row}>
    <Dial kind="credit" size="small" score={1000} grade="Excellent" />
    <Dial kind="credit" size="small" score={0} grade="Poor" />
    <Dial kind="finance" size="small" score={8} grade="Very Strong" />
    <Dial kind="finance" size="small" />
  </View>
);

const slide = (title: string, picture: typeof first | undefined, isLight = false) => ({
  isLight,
  node: (
    <View style={[styles.slide, { backgroundColor: isLight ? colors.blueLight : colors.primaryDark }]}>
      <BicycletteBold style={[styles.title, !isLight && { color: colors.white }]}>{title}</BicycletteBold>
      {picture ? (
        <Image source={picture} resizeMode="contain" accessible={false} style={styles.picture} />
      ) : (
        <Dial kind="credit" score={905} caption="/1000" grade="Excellent" />
      )}
    </View>
  ),
});

const darkSlides = [slide('What is a credit score?', undefined), slide('Your rent can build it', first)];
const story = [...darkSlides, slide('Keep it growing', second, true)];

const Story = (props: Partial<ComponentProps<typeof CarouselStory>>) => {
  const [isOpen, setOpen] = useState(true);
  if (!isOpen) return <Button text="Watch again" onPress={() => setOpen(true)} />;
  return <CarouselStory {...props} slides={story} onClosePress={() => setOpen(false)} />;
};

const searches = ['None', '1', '2 to 3', '4 to 5', '6 or more'];

const Sliders = () => {
  const [rent, setRent] = useState(850);
  const [saved, setSaved] = useState(rent);
  const [segment, setSegment] = useState(2);
  return (
    <View style={styles.stack}>
      <P>{`£${rent} a month, £${saved} saved`}</P>
      <RangeSlider
        label="Monthly rent"
        valueText={`£${rent} a month`}
        value={rent}
        max={2000}
        step={50}
        onChange={setRent}
        onRelease={setSaved}
      />
      <RangeSlider
        label="Credit searches"
        valueText={searches[segment]}
        value={segment}
        max={4}
        stepLabels={searches}
        onChange={setSegment}
      />
    </View>
  );
};

const reportTabs = [
  { key: 0, title: 'History', icon: 'nav-history' },
  { key: 1, title: 'Personal', icon: 'nav-personal' },
  { key: 2, title: 'Accounts', icon: 'nav-card' },
  { key: 3, title: 'Searches', icon: 'search' },
] as const;
const titled = (...titles: string[]) => titles.map((title, key) => ({ key, title }));
const steps = ['Complete your Leasecard for an instant quote', 'Find your new home', 'Contact the landlord or agent'];

const TabRows = () => {
  const [report, setReport] = useState(0);
  const [segment, setSegment] = useState(0);
  const [situation, setSituation] = useState(0);
  return (
    <View style={styles.stack}>
      <Tabs label="Credit report" variant="buttons" tabs={reportTabs} selected={report} onSelect={setReport} />
      <Tabs
        label="Budget"
        variant="segments"
        tabs={titled('Insights', 'Budgets')}
        selected={segment}
        onSelect={setSegment}
      />
      <Tabs
        label="Next steps"
        tabs={titled('Moving into a new home', "You've already paid a deposit")}
        selected={situation}
        onSelect={setSituation}
      >
        <NumberedSteps steps={steps.slice(situation)} />
      </Tabs>
    </View>
  );
};

const Progress = () => (
  <View style={styles.stack}>
    <ProgressBar progress={40} valueText="£120 of £300 spent" height={8} isRounded isGrowing />
    <ProgressBar progress={70} color={colors.success} trackColor={colors.greenLight03} isRounded hasMarker />
    <ProgressBar progress={100} label="Importing" duration={60_000} isRounded />
    <NumberedSteps steps={steps.map((subHeading, index) => ({ heading: `STEP ${index + 1}`, subHeading }))} />
  </View>
);

const Card = ({ hasBanner }: { hasBanner?: boolean }) => {
  const [isVisible, setVisible] = useState(false);
  const close = () => setVisible(false);
  return (
    <>
      <Button
        text={hasBanner ? 'With a banner' : 'Closed by its button alone'}
        type="secondary"
        onPress={() => setVisible(true)}
      />
      <PictureDialog
        {...(hasBanner ? { banner: landlord, onClose: close } : { picture: first })}
        isVisible={isVisible}
        titleTop="Good news"
        title="Payment found"
        text="Your rent for this month has been tracked."
        buttons={[{ text: 'Done', onPress: close }]}
      />
    </>
  );
};

export const section: Section = {
  title: 'Dials, stories and tabs',
  samples: {
    Dials,
    'Small dials': SmallDials,
    Story: page(() => <Story headingText="Your monthly insight report" hasDots />),
    'Scrolling story': page(() => <Story isScrollable />),
    'Dark slides': page(() => (
      <EducationPage isDark slides={darkSlides} isFirstShowing btnText="Let’s Go!" onPress={nothing} />
    )),
    Sliders,
    Tabs: TabRows,
    Progress,
    'Picture cards': () => (
      <View style={styles.stack}>
        <Card />
        <Card hasBanner />
      </View>
    ),
  },
};
