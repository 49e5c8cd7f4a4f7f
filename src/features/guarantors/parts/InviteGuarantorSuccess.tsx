/*
 * Confirms a sent invitation in a full-page dialog that names the address it went to. The parent
 * controls it through `email` alone, and there is no callback: both ways out navigate. Closing
 * leads back to the Leasecard, while the footer button leads to the guarantor list.
 */
import { View } from 'react-native';
import { backTo } from '@/core/navigation/actions';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { constants } from '@/core/theme';
import { Button } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { P, PrimaryLightText, PrimaryTitle, UppercaseTitle } from '@/ui/Text';
import { ConnectBand } from '@/ui/connections/ConnectBand';
import { FullpageDialog } from '@/ui/dialogs/FullpageDialog';
import { createStyles } from '@/ui/theme';
import { invite as texts } from '../texts';

/**
 * The dialog is opened without horizontal padding so that `ConnectBand` can span its width; the
 * text block therefore brings its own.
 */
const useStyles = createStyles((theme) => ({
  block: { gap: 8, paddingHorizontal: constants.safeArea },
  sentTo: { marginTop: 20, color: theme.textColor, lineHeight: 18 },
}));

/** Opens once the invitation has gone to `email`. */
export const InviteGuarantorSuccess = ({ email }: { email?: string }) => {
  // Visibility depends on `email` being defined, not on its content, so `undefined` is the value
  // that keeps the dialog shut.
  const styles = useStyles();
  const dispatch = useAppDispatch();
  return (
    <FullpageDialog
      isVisible={email !== undefined}
      pageTitle={texts.title}
      label={`${texts.success.title} ${texts.success.text}`}
      onClose={() => dispatch(backTo(LEASECARD_TAB))}
      withoutHorizontalPadding
      withoutBottomPadding
      content={
        <>
          <View style={styles.block}>
            <Heading level={2} as={PrimaryTitle} primary>
              {texts.success.title}
            </Heading>
            <PrimaryLightText dark>{texts.success.text}</PrimaryLightText>
            <UppercaseTitle style={styles.sentTo}>{texts.success.sentTo}</UppercaseTitle>
            <P bold black>
              {email}
            </P>
          </View>
          <ConnectBand />
        </>
      }
      pageFooter={<Button text={CTA.done} onPress={() => dispatch(backTo('/connections/guarantor/list'))} />}
    />
  );
};
