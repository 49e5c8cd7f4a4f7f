/*
 * Shows one earlier check with its name, upload date and number of documents, and a button to
 * select it. The texts and the icon arrive ready-made in check. Selection belongs to the parent:
 * the card reports a press and draws what isSelected says. A statusText marks a check that isn't
 * settled, which adds a line and changes the icon's colour.
 */
import { View } from 'react-native';
import { CTA } from '@/core/texts/CTA';
import { Button } from '@/ui/Button';
import { Divider } from '@/ui/Divider';
import { FontIcon } from '@/ui/FontIcon';
import { P } from '@/ui/Text';
import { cardFrame, createStyles, useTheme } from '@/ui/theme';
import type { EarlierCheck } from '../shared/formatList';
import { chooseIdVerification as texts } from '../texts';

type Props = { check: EarlierCheck; isSelected: boolean; onPress: () => void };

/**
 * The frame is spread before the background, so the white set here wins.
 */
const useStyles = createStyles((theme) => ({
  card: { padding: 16, ...cardFrame(theme), backgroundColor: theme.white },
  selected: { borderColor: theme.primary },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 52,
    height: 52,
    borderRadius: 26,
    backgroundColor: theme.primary01,
  },
  textBlock: { flex: 1 },
  pending: { color: theme.primaryText },
}));

/**
 * Selection shows in three places that have to agree: the border, the button's type and its label.
 * The button stays active on a selected card, so onPress can come again for the same check. Its
 * test id is the same on each card; the group's label, the document name, is what tells cards
 * apart.
 */
export const EarlierCheckCard = ({ check, isSelected, onPress }: Props) => {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View role="group" aria-label={check.docName} style={[styles.card, isSelected && styles.selected]}>
      <View style={styles.row}>
        <View style={styles.disc}>
          <FontIcon name="file" size={24} color={theme.primary} />
        </View>
        <View style={styles.textBlock}>
          <P bold black>
            {check.docName}
          </P>
          <P small>{check.uploaded}</P>
          <P small>{check.total}</P>
          {check.statusText ? (
            <P small style={styles.pending}>
              {check.statusText}
            </P>
          ) : null}
        </View>
        <FontIcon name={check.icon} size={24} color={check.statusText ? theme.primary : theme.success} />
      </View>
      <Divider mt={16} mb={8} />
      <Button
        type={isSelected ? 'tertiary' : 'primary'}
        height="small"
        fontSize={14}
        text={isSelected ? CTA.selected : texts.select}
        testID="verification-select-btn"
        onPress={onPress}
      />
    </View>
  );
};
