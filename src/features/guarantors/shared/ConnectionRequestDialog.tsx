import { useState } from 'react';
import { Image, View } from 'react-native';
import picture from '@/assets/pictures/connect/guarantor-connection.png';
import { failureMessage, isSilent, reportUnexpected } from '@/core/api/failures';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { connectionReview } from '@/state/shared/statuses/actions';
import { getNewGuaranteedRenter } from '@/state/shared/statuses/selectors';
import { Divider } from '@/ui/Divider';
import { Error as ErrorLine } from '@/ui/Error';
import { P, Subtitle } from '@/ui/Text';
import { PersonProfile } from '@/ui/connections/PersonProfile';
import { CentrallyLocatedDialog } from '@/ui/dialogs/CentrallyLocatedDialog';
import { useDialogKey } from '@/ui/dialogs/useDialogKey';
import { createStyles } from '@/ui/theme';
import { connectRenter, declineRenter } from '../renterActions';

const texts = {
  title: 'Guarantor Request',
  connectAs: 'Connect as a ',
  guarantor: 'Guarantor',
  request: 'has requested you to be their rent guarantor and to connect to you Leasecard.',
};

export type RequestingRenter = { id: string; firstName?: string; lastName?: string; email?: string };

const useStyles = createStyles((theme) => ({
  head: { alignItems: 'center', gap: 4, paddingVertical: 16 },
  picture: { width: 140, height: 140 },
  role: { color: theme.primaryText },
}));

const UserRequest = ({ firstName = '', lastName = '', email, error }: RequestingRenter & { error?: string }) => {
  const styles = useStyles();
  return (
    <>
      <View style={styles.head}>
        <Image source={picture} alt="" style={styles.picture} />
        <Subtitle align="center">
          {texts.connectAs}
          <Subtitle bold style={styles.role}>
            {texts.guarantor}
          </Subtitle>
        </Subtitle>
      </View>
      <Divider />
      <PersonProfile fullName={`${firstName} ${lastName}`} email={email} />
      <P align="center">{`${firstName} ${texts.request}`}</P>
      {error ? <ErrorLine text={error} mt={12} mb={0} /> : null}
    </>
  );
};

type Props = {
  /** The request that was tapped. Without one, the dialog offers the first that the user hasn't seen. */
  guaranteedRenter?: RequestingRenter;
  closeDialog?: () => void;
  /** Replaces the way of declining over the tabs. */
  onDecline?: (id: string) => Promise<unknown>;
};

/** A renter asks the user to be their guarantor. */
export const ConnectionRequestDialog = ({ guaranteedRenter, closeDialog, onDecline }: Props) => {
  const dispatch = useAppDispatch();
  const unseen = useAppSelector((state) => getNewGuaranteedRenter(state.statuses.passport));
  const isLoading = useAppSelector((state) => state.statuses.isDialogLoading);
  const [failed, setFailed] = useState({ id: '', message: '' });
  const renter = guaranteedRenter ?? unseen;
  const id = renter?.id ?? '';
  const key = useDialogKey(id);

  const close = () => {
    if (isLoading) return;
    dispatch(connectionReview(id)).catch(reportUnexpected);
    closeDialog?.();
  };
  const showFailure = (failure: unknown) =>
    setFailed({ id, message: isSilent(failure) ? '' : failureMessage(failure) });
  const decline = () => (onDecline ? onDecline(id).then(closeDialog) : dispatch(declineRenter(id)).catch(showFailure));
  return (
    <CentrallyLocatedDialog
      key={key}
      isVisible={renter !== undefined}
      isQueued
      isLoading={isLoading}
      title={texts.title}
      titleFS={20}
      onClosePress={close}
      content={renter && <UserRequest {...renter} error={failed.id === id ? failed.message : undefined} />}
      primaryBtnText={CTA.connect}
      onPrimaryBtnPress={() => dispatch(connectRenter(id)).then(closeDialog)}
      secondaryBtnText={CTA.decline}
      onSecondaryBtnPress={decline}
    />
  );
};
