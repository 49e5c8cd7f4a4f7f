import { useEffect, useState } from 'react';
import { Image, View } from 'react-native';
import ghost from '@/assets/pictures/ghost-mode/ghost.png';
import { decode } from '@/core/navigation/match';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { closeApp } from '@/platform/closeApp';
import { authenticate } from '@/state/shared/session/actions';
import { Button } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { Page } from '@/ui/page/Page';
import { WaitingPage } from '@/ui/page/WaitingPage';
import { Redirect, useMatch } from '@/ui/Routes';
import { Subtitle } from '@/ui/Text';
import { ghostMode as texts } from '../texts';

/** Signs staff into a renter's account, with the token that the admin tool put in the URL. */
export default function GhostSignIn() {
  const dispatch = useAppDispatch();
  const token = decode(useMatch().params.token);
  const isAuthChecked = useAppSelector((state) => state.auth.isAuthChecked);
  const [outcome, setOutcome] = useState<{ token: string; isIn: boolean }>();
  // Wait for the stored session to be checked, or it would overwrite the new one.
  useEffect(() => {
    const signIn = async () => setOutcome({ token, isIn: await dispatch(authenticate({ token })) });
    if (isAuthChecked) void signIn();
  }, [dispatch, token, isAuthChecked]);

  const isOver = outcome?.token === token;
  if (isOver && outcome.isIn) return <Redirect to="/home" />;
  if (!isOver) return <WaitingPage loaderSize={100} />;
  return (
    <Page whiteBackground scrollable>
      <View style={{ alignItems: 'center', marginVertical: 'auto', gap: 20 }}>
        <Image source={ghost} alt="" style={{ width: 124, height: 124 }} />
        <Heading level={1} as={Subtitle} align="center">
          {texts.problem}
        </Heading>
        <Button testID="back-to-admin" text={texts.backToAdmin} onPress={closeApp} />
      </View>
    </Page>
  );
}
