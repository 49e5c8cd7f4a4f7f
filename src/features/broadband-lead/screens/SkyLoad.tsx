import { useEffect, useEffectEvent, useState } from 'react';
import { Image, View } from 'react-native';
import band from '@/assets/pictures/sky-page/load-bottom.png';
import handOver from '@/assets/pictures/sky-page/hand-over.png';
import booked from '@/assets/pictures/sky-page/sky-dialog.png';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { errors } from '@/core/texts/errors';
import { Button } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { Redirect } from '@/ui/Routes';
import { P } from '@/ui/Text';
import { PictureDialog } from '@/ui/dialogs/PictureDialog';
import { useBusyLock } from '@/ui/dialogs/busyLock';
import { StepHeader } from '@/ui/headers/StepHeader';
import { Loader } from '@/ui/loading/Loader';
import { FootPicture } from '@/ui/page/FootPicture';
import { Page } from '@/ui/page/Page';
import { createStyles } from '@/ui/theme';
import { leaveFlow, savePhone, submitSkyDataApi } from '../actions';
import type { Lead } from '../api';
import { toLead } from '../rules';
import { skyPage as texts } from '../texts';

/** Leaving the page within this time sends nothing. */
const SEND_DELAY_MS = 3000;

const useStyles = createStyles(() => ({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 20, paddingBottom: 20 },
  picture: { width: 280, height: 110 },
  status: { alignItems: 'center', gap: 12, minHeight: 110 },
}));

const Booked = ({ isVisible }: { isVisible: boolean }) => {
  const dispatch = useAppDispatch();
  const leave = () => dispatch(leaveFlow());
  return (
    <PictureDialog
      isVisible={isVisible}
      onClose={leave}
      ignoresBackdrop
      picture={booked}
      title={texts.youreAllBookedIn}
      text={texts.skyWillBeInTouch}
      buttons={[{ text: CTA.done, onPress: leave }]}
    />
  );
};

const Submission = ({ lead }: { lead: Lead }) => {
  const dispatch = useAppDispatch();
  const styles = useStyles();
  const isLoading = useAppSelector((state) => state.sky.isLoading);
  const isAccepted = useAppSelector((state) => Boolean(state.sky.successSkyRegister));
  const isUnconfirmed = useAppSelector((state) => state.sky.error === errors.unconfirmed);
  // A lead from an earlier visit may still be running. Otherwise the slice's flags mean nothing until this page has sent.
  const [hasSent, setHasSent] = useState(isLoading);
  useBusyLock(hasSent && isLoading);

  const submit = () => {
    void dispatch(submitSkyDataApi(lead));
    setHasSent(true);
  };
  const start = useEffectEvent(() => {
    if (hasSent) return;
    submit();
    void dispatch(savePhone(lead.phoneNumber));
  });
  useEffect(() => {
    const timer = setTimeout(() => start(), SEND_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <>
      <StepHeader onCloseBtnPress={() => dispatch(leaveFlow())} withHelp={false} whiteHeader />
      <Page scrollable whiteBackground>
        <View style={styles.content}>
          <Image source={handOver} alt="" style={styles.picture} />
          <Heading level={1} bold align="center">
            {texts.justPassingYour}
          </Heading>
          <View style={styles.status}>
            {hasSent && isLoading && <Loader size={59} />}
            {hasSent && !isLoading && !isAccepted && (
              <>
                <P align="center">{isUnconfirmed ? errors.unconfirmed : texts.notSent}</P>
                <Button text={CTA.tryAgain} onPress={submit} />
              </>
            )}
          </View>
        </View>
        <FootPicture source={band} height={140} />
      </Page>
      <Booked isVisible={hasSent && isAccepted} />
    </>
  );
};

export default function SkyLoad() {
  const { skyPersonalDetail, rirIdedudu, skyDate, successSkyRegister } = useAppSelector((state) => state.sky);
  // A copy, because an accepted lead clears the slice.
  const [lead] = useState(
    () => skyPersonalDetail && rirIdedudu && skyDate && toLead(skyPersonalDetail, rirIdedudu, skyDate),
  );
  // An outage can take the page away before the renter has read this.
  const [isBooked] = useState(Boolean(successSkyRegister));
  if (lead) return <Submission lead={lead} />;
  return isBooked ? <Booked isVisible /> : <Redirect to="/services/sky/sky-personal" />;
}
