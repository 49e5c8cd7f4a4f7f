/*
 * Renders the text block of the status page: the product name, a coloured banner and the number of
 * months tracked. The caller decides `isActive`, while the figures, the partner and the plan are
 * read from the store, so they have to be loaded before this is shown. An active banner is worded
 * by partner, an inactive one by whether the renter has Premium.
 */
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { isPremium } from '@/state/shared/plans/selectors';
import { FontIcon } from '@/ui/FontIcon';
import { Heading } from '@/ui/Heading';
import { P, PrimaryTitle } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';
import { partnerTexts, productName, status as texts } from '../texts';

const useStyles = createStyles(() => ({
  block: { gap: 20 },
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: 16,
  },
  banner: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16, borderRadius: 8 },
  bannerText: { flex: 1 },
}));

/** Whether payments are reported, and for how many months they have been. */
export const SubView = ({ isActive }: { isActive: boolean }) => {
  const styles = useStyles();
  const theme = useTheme();
  // `reportedInDays` is tested by type below, so 0 still gets its line while null or undefined
  // hides it. A plain truthiness test would drop the 0 case and leave a bare 0 outside any text
  // element, which React Native rejects.
  const { reportedInDays, trackedCount } = useAppSelector((state) => state.kestrumCredit.kestrumCreditData);
  // Stays undefined when the account's data couldn't be loaded, since KestrumCredit only reports
  // that failure and shows the page anyway; `partnerTexts` is then called with undefined.
  const partner = useAppSelector((state) => state.dovrelGrow.userData?.partner);
  const inactiveText = useAppSelector(isPremium) ? texts.inactiveWithPremium : texts.inactive;
  const color = isActive ? theme.successText : theme.errorText;
  return (
    <View style={styles.block}>
      <View style={styles.head}>
        <Heading level={1} bold>
          {productName}
        </Heading>
        {isActive && typeof reportedInDays === 'number' && (
          <P small>
            {texts.reportedIn}{' '}
            <P small bold black>
              {texts.days(reportedInDays)}
            </P>
          </P>
        )}
      </View>
      <View style={[styles.banner, { backgroundColor: isActive ? theme.greenLimeLight : theme.errorLight }]}>
        <FontIcon name={isActive ? 'icon-smile' : 'info'} size={24} color={color} />
        <P bold style={[styles.bannerText, { color }]}>
          {isActive ? partnerTexts(partner).reported : inactiveText}
        </P>
      </View>
      <View>
        <P>{texts.monthsTracked}</P>
        <PrimaryTitle bold>{texts.months(trackedCount)}</PrimaryTitle>
      </View>
    </View>
  );
};
