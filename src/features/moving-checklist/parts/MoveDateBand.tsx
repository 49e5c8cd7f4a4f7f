/*
 * Shows the stored move-in date beside the days left, and lets the renter change the date. The
 * load supplies only its status here, while the date itself comes from the store, so both columns
 * follow any change to movingDate. Pressing the date opens MoveInDateDialog, or runs the load
 * again if it failed. The dialog stays in the tree throughout, and isEditing decides whether it
 * shows.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { DATE_FORMAT, formatDate } from '@/core/dates';
import { useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { constants } from '@/core/theme';
import { daysUntil, getMovingInData, NO_DATE } from '@/state/shared/moving/checklist';
import { FontIcon } from '@/ui/FontIcon';
import { P, PrimaryText } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { Loader } from '@/ui/loading/Loader';
import { createStyles, useTheme } from '@/ui/theme';
import { useTextColumn } from '@/ui/useTextColumn';
import MoveInDateDialog from '../shared/MoveInDateDialog';
import { dialogText, texts } from '../texts';

/**
 * The band may wrap, so on a narrow screen the second column can drop below the first. A row is at
 * least 30 high, the size given to the loader, which limits the jump when the value replaces it.
 */
const useStyles = createStyles((theme) => ({
  band: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 12,
    paddingVertical: 12,
    backgroundColor: theme.gradientDarkBlue01,
  },
  column: { alignItems: 'flex-start', gap: 2, paddingLeft: constants.safeArea },
  second: { borderLeftWidth: 1, borderLeftColor: theme.white015 },
  label: { color: theme.white075 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, minHeight: 30 },
  value: { color: theme.white },
  link: { color: theme.white, textDecorationLine: 'underline' },
}));

/** The move-in date, which opens its dialog, and the days left. */
export const MoveDateBand = () => {
  const styles = useStyles();
  const theme = useTheme();
  const column = useTextColumn();
  const { isLoading, error, onRetry } = useLoad(getMovingInData);
  const movingDate = useAppSelector((state) => state.movingInCheckList.movingDate);
  const [isEditing, setEditing] = useState(false);
  // Both an empty movingDate and NO_DATE leave this undefined, so the band says texts.dontKnow and
  // the dialog gets no date. The two still differ for isEdit, which is false only for null: a
  // renter who saved NO_DATE gets the edit title.
  const date = movingDate && movingDate !== NO_DATE ? formatDate(movingDate, DATE_FORMAT) : undefined;
  // An error wins over a date that the store may still hold, because the press then means onRetry
  // instead of opening the dialog.
  const value = error ? CTA.tryAgain : (date ?? texts.dontKnow);
  return (
    <View style={styles.band}>
      <View style={[styles.column, column(120)]}>
        <P small style={styles.label}>
          {dialogText.moveInDate}
        </P>
        {isLoading ? (
          <Loader size={30} />
        ) : (
          <Touchable
            label={`${dialogText.moveInDate}: ${value}`}
            hitSlop={8}
            onPress={error ? onRetry : () => setEditing(true)}
            style={styles.row}
          >
            <PrimaryText style={styles.link}>{value}</PrimaryText>
            {!error && <FontIcon name="edit" size={16} color={theme.white} />}
          </Touchable>
        )}
      </View>
      <View style={[styles.column, styles.second, column(120)]}>
        <P small style={styles.label}>
          {texts.daysRemaining}
        </P>
        <View style={styles.row}>
          <PrimaryText style={styles.value}>{daysUntil(movingDate) ?? '-'}</PrimaryText>
        </View>
      </View>
      <MoveInDateDialog
        isVisible={isEditing}
        selectedDate={date}
        isEdit={movingDate !== null}
        onClose={() => setEditing(false)}
      />
    </View>
  );
};
