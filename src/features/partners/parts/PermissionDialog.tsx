import { useState } from 'react';
import { Image, View } from 'react-native';
import connect from '@/assets/pictures/connect/icon-connect.png';
import { useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { ShareCodeToggle } from '@/features/leasecard/shared/ShareCodeToggle';
import type { PartnerPermissionRequest } from '@/state/partners';
import { Button } from '@/ui/Button';
import type { ButtonProps } from '@/ui/Button';
import { P, PrimaryText } from '@/ui/Text';
import { CentrallyLocatedDialog } from '@/ui/dialogs/CentrallyLocatedDialog';
import { useDialogKey } from '@/ui/dialogs/useDialogKey';
import { createStyles } from '@/ui/theme';
import { permissionRequest as texts } from '../texts';
import { PartnerLogo } from './PartnerLogo';

type Props = {
  /** Without one the dialog is closed. */
  request?: PartnerPermissionRequest;
  isQueued?: boolean;
  onConnect: (isLinkEnabled: boolean) => Promise<unknown>;
  onClose: () => void;
  secondButton: ButtonProps;
};

const useStyles = createStyles(() => ({
  firm: { alignItems: 'center', gap: 8, paddingBottom: 20 },
  picture: { width: 78, height: 93 },
  body: { gap: 16, paddingVertical: 20 },
}));

/** Asks for consent to share the Leasecard through a partner firm. */
export const PermissionDialog = ({ request, isQueued, onConnect, onClose, secondButton }: Props) => {
  const styles = useStyles();
  const hasPublicLink = useAppSelector((state) => state.systemSettings.publicLeasecardFeatureEnabled);
  const url = useAppSelector((state) => state.publicLeasecard.publicLeasecardUrl);
  const [isLinkEnabled, setLinkEnabled] = useState(true);
  const partnerName = request?.partnerName ?? '';
  const key = useDialogKey(request?.requestId);
  return (
    <CentrallyLocatedDialog
      key={key}
      isVisible={request !== undefined}
      isQueued={isQueued}
      label={`${texts.connectTo} ${partnerName}`}
      noHeaderBorder
      onClosePress={onClose}
      subHeaderContent={
        <View style={styles.firm}>
          <Image source={connect} alt="" style={styles.picture} />
          <PrimaryText>{texts.connectTo}</PrimaryText>
          <PartnerLogo />
        </View>
      }
      content={
        <View style={styles.body}>
          {hasPublicLink && (
            <View>
              <ShareCodeToggle
                title={texts.yourPublicUrl}
                enabled={isLinkEnabled}
                onChange={setLinkEnabled}
                loading={false}
                shareCodeURL={url}
                copyNotificationText={texts.copyNotificationText}
              />
              <P small>{texts.publicLeasecardDisclaimer}</P>
            </View>
          )}
          <P align="center">{texts.message(partnerName)}</P>
        </View>
      }
      customBtn={
        <>
          <Button
            text={CTA.connect}
            testID="partner-permission-request-accept-button"
            onPress={() => onConnect(isLinkEnabled)}
          />
          <Button type="tertiary" {...secondButton} />
        </>
      }
    />
  );
};
