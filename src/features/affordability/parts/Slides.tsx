/*
 * Holds the two slides of the intro carousel. The first is an opening page with a picture and the
 * duration; the second explains the rule and can unfold a table of salaries and rents. Neither
 * keeps state: whether the table is open comes in from the parent, and the button just asks for
 * it.
 */
import { ScrollView, View } from 'react-native';
import picture from '@/assets/pictures/affordability/rent-affordability.png';
import { constants } from '@/core/theme';
import { OpeningSlide } from '@/features/education/shared/OpeningSlide';
import { LightButton } from '@/ui/Button';
import { Message } from '@/ui/Message';
import { Caption, P, TextDivider } from '@/ui/Text';
import { BlueTextWrapper, SlideWrapper } from '@/ui/carousel/slideBoxes';
import { BlueText, SlideDescription, SlideSubTitle, SlideTitle, StopWatchIcon } from '@/ui/carousel/slideTexts';
import { createStyles } from '@/ui/theme';
import { RENT_AFFORDABILITY } from '../constants';
import { intro as texts } from '../texts';

/**
 * Cells of half the width keep the headings above their columns. With rows at least 30 high, the
 * list's 150 has room for about five of the 22 salaries; the others are reached by scrolling.
 */
const useStyles = createStyles((theme) => ({
  page: { gap: 12, padding: constants.safeArea, paddingTop: constants.statusbarHeight + 60 },
  more: { alignSelf: 'flex-end' },
  list: { height: 150, borderWidth: 1, borderRadius: 8, borderColor: theme.divider },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 30 },
  cell: { width: '50%', paddingHorizontal: 12, fontVariant: ['tabular-nums'] },
}));

export const FirstSlide = () => (
  <SlideWrapper backgroundType="light">
    <OpeningSlide title={texts.title} description={texts.description} picture={picture}>
      <BlueTextWrapper>
        <StopWatchIcon />
        <BlueText>{texts.duration}</BlueText>
      </BlueTextWrapper>
    </OpeningSlide>
  </SlideWrapper>
);

/**
 * The figures come ready-made from the constants, where the pound sign was stripped, so it is put
 * back here. A salary of 30,000 goes with a rent of 30,000 * 40 / 100 / 12 = 1000. The salary
 * serves as the key, so the list must not hold the same one twice. The list scrolls inside a slide
 * that scrolls too, which Android allows just with nestedScrollEnabled, and tabIndex lets a
 * keyboard reach it.
 */
const SalaryTable = () => {
  const styles = useStyles();
  return (
    <View>
      <View style={styles.row}>
        <Caption style={styles.cell}>{texts.salary}</Caption>
        <Caption style={styles.cell}>{texts.rent}</Caption>
      </View>
      <ScrollView nestedScrollEnabled showsVerticalScrollIndicator={false} tabIndex={0} style={styles.list}>
        {RENT_AFFORDABILITY.RENT_AFFORDABILITY_LIST.map(({ salary, rent }) => (
          <View key={salary} accessible style={styles.row}>
            <P small style={styles.cell}>{`£${salary}`}</P>
            <P small style={styles.cell}>{`£${rent}`}</P>
          </View>
        ))}
      </ScrollView>
    </View>
  );
};

/**
 * The button and the table take the same place: a press calls onFindOutMore, and the table appears
 * when the parent passes hasTable as true. The slide itself offers no way to fold it up again. It
 * scrolls as a whole, because the open table makes it taller.
 */
export const SecondSlide = ({ hasTable, onFindOutMore }: { hasTable: boolean; onFindOutMore: () => void }) => {
  const styles = useStyles();
  return (
    <SlideWrapper>
      <ScrollView nestedScrollEnabled contentContainerStyle={styles.page}>
        <SlideTitle fs={30}>{texts.howMuch}</SlideTitle>
        <SlideDescription fs={14}>{texts.weCalculate}</SlideDescription>
        <Message text={texts.rule} />
        {hasTable ? (
          <SalaryTable />
        ) : (
          <View>
            <LightButton
              text={texts.findOutMore}
              icon="add-circle"
              fontSize={13}
              shouldGrow={false}
              onPress={onFindOutMore}
              style={styles.more}
            />
            <TextDivider mt={4} mb={4} />
          </View>
        )}
        <SlideSubTitle>{texts.estimate}</SlideSubTitle>
        <SlideDescription fs={14}>{texts.otherBills}</SlideDescription>
      </ScrollView>
    </SlideWrapper>
  );
};
