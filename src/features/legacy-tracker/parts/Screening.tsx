/*
 * Shows the tracked total, a strip of monthly payments and, when no tracking is running, a band
 * that says so. It all comes from `state.rentTracking`, which this code reads but never loads, so
 * the data has to be in the store by the time it renders. A press on the button leads to the full
 * list of payments.
 */
import { Image, View } from 'react-native';
import experian from '@/assets/pictures/rent-tracking/experian-logo.png';
import { getStatusPresentation } from '@/core/domain/paymentStatuses';
import { formatValue } from '@/core/formatters';
import { push } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { constants } from '@/core/theme';
import type { ScreeningPaymentCell } from '@/state/types/trackedRent';
import { Button } from '@/ui/Button';
import { FontIcon } from '@/ui/FontIcon';
import { Caption, MAX_FONT_SCALE, P, PrimaryTitle } from '@/ui/Text';
import { WhiteContainer } from '@/ui/page/containers';
import { createStyles, useTheme } from '@/ui/theme';
import { PAYMENTS } from '../paths';
import { overview as texts } from '../texts';

/**
 * The negative side margin of `stopped` widens the band by `safeArea` on both sides, and the equal
 * padding brings its text back in line, so the two have to change together. `flex: 1` on `cell`
 * shares the strip evenly: six cells get a sixth of the width each, however long their texts are.
 */
const useStyles = createStyles((theme) => ({
  total: { paddingVertical: 20, borderBottomWidth: 1, borderColor: theme.divider },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  caption: { flexShrink: 1 },
  amount: { fontSize: 50, lineHeight: 60 },
  logo: { width: 75, height: 25 },
  months: { gap: 12, paddingTop: 12, paddingBottom: 20 },
  strip: { flexDirection: 'row' },
  cell: { flex: 1, alignItems: 'center', gap: 4 },
  stopped: {
    marginHorizontal: -constants.safeArea,
    paddingHorizontal: constants.safeArea,
    paddingVertical: 12,
    // The fill colour `error` has too little contrast behind text.
    backgroundColor: theme.errorText,
  },
  stoppedText: { color: theme.cream },
}));

/**
 * The month is the React key, so a strip must not hold the same month twice; six months in a row
 * can't.
 */
const ScreeningPaymentList = ({ cells }: { cells: readonly ScreeningPaymentCell[] }) => {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View role="list" style={styles.strip}>
      {cells.map(({ month, status, subtext }) => {
        // May find no look for a status. The cell then falls back to a plain circle in the text
        // colour, so a month never drops out of the strip.
        const look = getStatusPresentation({ theme, status });
        // The icon is a font glyph with nothing to read out, so the label is made from the status:
        // `NOT_PAID` would become "not paid". Hiding the subtext when empty keeps a blank caption
        // out of the cell.
        return (
          <View key={month} role="listitem" style={styles.cell}>
            <View accessible role="img" aria-label={status.toLowerCase().replaceAll('_', ' ')}>
              <FontIcon name={look?.icon ?? 'rt-circle'} size={26} color={look?.color ?? theme.textColor} />
            </View>
            <P small maxFontSizeMultiplier={MAX_FONT_SCALE.label} black={status !== 'NONE'}>
              {month}
            </P>
            {subtext ? (
              <Caption align="center" maxFontSizeMultiplier={MAX_FONT_SCALE.label}>
                {subtext}
              </Caption>
            ) : null}
          </View>
        );
      })}
    </View>
  );
};

/** The tracked total and the last six months. */
export const Screening = () => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  // The total and the count are taken as stored, not summed from `payments`, so they can cover
  // more than the months in the strip. `totalAmount` goes to `formatValue` undivided and so has to
  // be in pounds, unlike the transaction amounts that `formatData` divides by 100 first.
  const { totalAmount, totalCount, payments, settings } = useAppSelector((state) => state.rentTracking);
  return (
    <>
      <WhiteContainer hasPaddings>
        <View style={styles.total}>
          <View style={styles.row}>
            <P style={styles.caption}>{texts.total}</P>
            <Image source={experian} accessible aria-label="Experian" style={styles.logo} />
          </View>
          <PrimaryTitle bold testID="total-rent-tracked" style={styles.amount}>
            {formatValue(totalAmount, true)}
          </PrimaryTitle>
        </View>
        <View style={styles.months}>
          <View style={styles.row}>
            <P style={styles.caption}>
              {texts.trackedPayments}{' '}
              <P bold testID="tracked-payments-amount" black>
                {totalCount}
              </P>
            </P>
            <Button
              type="secondary"
              height="small"
              fontSize={13}
              shouldGrow={false}
              text={texts.viewAll}
              testID="view-all-tracked-payments"
              onPress={() => dispatch(push(PAYMENTS))}
            />
          </View>
          <ScreeningPaymentList cells={payments} />
        </View>
      </WhiteContainer>
      {!settings.active && (
        <View style={styles.stopped}>
          <P align="center" style={styles.stoppedText}>
            {texts.stopped}
          </P>
        </View>
      )}
    </>
  );
};
