import { addressChangerTermsAndCondition } from '@/core/links';
import { CTA } from '@/core/texts/CTA';
import { P } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';
import { ArrowIcon } from '@/ui/forms/rows/ItemWrapper';
import { createStyles, useTheme } from '@/ui/theme';
import { texts } from '../texts';

type Props = { isVisible: boolean; onAccept: () => unknown; onDecline: () => void };

const useStyles = createStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    marginBottom: 20,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: theme.divider,
  },
  link: { flex: 1, color: theme.black },
}));

export const TermsDialog = ({ isVisible, onAccept, onDecline }: Props) => {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <ConfirmationDialog
      isVisible={isVisible}
      title={texts.terms.title}
      text={texts.terms.text}
      buttons={[
        { text: CTA.accept, onPress: onAccept },
        { text: CTA.doNotAcceptSmall, type: 'tertiary', testID: 'do_not_accept', onPress: onDecline },
      ]}
    >
      <Touchable label={texts.terms.link} href={addressChangerTermsAndCondition} style={styles.row}>
        <P style={styles.link}>{texts.terms.link}</P>
        <ArrowIcon color={theme.primary} />
      </Touchable>
    </ConfirmationDialog>
  );
};
