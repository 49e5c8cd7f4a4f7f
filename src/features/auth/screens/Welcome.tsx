import { StatusBar, View } from 'react-native';
import { push } from '@/core/navigation/actions';
import { useLocation } from '@/core/navigation/query';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { constants } from '@/core/theme';
import { Button } from '@/ui/Button';
import { Redirect } from '@/ui/Routes';
import { BottomBar } from '@/ui/page/BottomBar';
import { createStyles } from '@/ui/theme';
import { StartPageSlider } from '../parts/StartPageSlider';
import { useGuarantorProperty, useInvitation } from '../parts/invitation';
import { welcome as texts } from '../texts';

const useStyles = createStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.primaryDark },
  slider: { flex: 1 },
  // The pictures' ground colour continues behind the buttons.
  bar: {
    minHeight: '20%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: constants.safeArea,
    paddingTop: 8,
    backgroundColor: theme.primaryHeader,
  },
}));

/** The signed-out landing page. */
export default function Welcome() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const isAuthenticated = useAppSelector((state) => state.auth.isAuthenticated);
  const { search } = useLocation();
  const { isGuarantor, fullQuery } = useInvitation();
  useGuarantorProperty(isGuarantor);
  if (isAuthenticated) return <Redirect to={`/home${search}`} />;

  return (
    <View style={styles.page}>
      <StatusBar barStyle="light-content" />
      <View style={styles.slider}>
        <StartPageSlider slidesData={isGuarantor ? texts.guarantorSlides : texts.slides} />
      </View>
      <BottomBar padding={8} style={styles.bar}>
        <Button
          type="primaryLight"
          testID="create_account"
          text={texts.mainButtonText}
          onPress={() => dispatch(push(`/auth/sign-up${fullQuery}`))}
        />
        <Button
          type="secondaryDark"
          testID="sign_in_button"
          text={texts.secondButtonText}
          onPress={() => dispatch(push(`/auth/login${fullQuery}`))}
        />
      </BottomBar>
    </View>
  );
}
