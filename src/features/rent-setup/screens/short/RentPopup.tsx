import { View } from 'react-native';
import { reportUnexpected } from '@/core/api/failures';
import { useLoad } from '@/core/api/useLoad';
import { rentTrackerLogs } from '@/core/events/rentTracking';
import { backTo, push } from '@/core/navigation/actions';
import { GROW_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { requestTrackerSettings } from '@/state/shared/tracking/dashboard';
import { DASHBOARD } from '@/state/shared/tracking/paths';
import { sendConsent } from '@/state/shared/tracking/shortSetup';
import { Button } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { P, PrimaryText } from '@/ui/Text';
import { CentrallyLocatedDialog } from '@/ui/dialogs/CentrallyLocatedDialog';
import { Page } from '@/ui/page/Page';
import { createStyles } from '@/ui/theme';
import { Celebration } from '../../parts/Banner';
import { forgetSetup } from '../../shortActions';
import { popup } from '../../shortTexts';
import { celebration } from '../../texts';

const useStyles = createStyles((theme) => ({
  banner: { borderTopLeftRadius: 10, borderTopRightRadius: 10, backgroundColor: theme.primary },
  body: { gap: 16, paddingVertical: 20 },
  section: { gap: 4 },
}));

const stay = () => {};

/** The end of the short setup. Only its cross and its button leave it. */
export const RentPopup = () => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  useLoad(forgetSetup);
  const isRecordingConsent = useAppSelector((state) => state.simplifiedRT.isLoading);
  const isConsentUnsent = useAppSelector((state) => state.simplifiedRT.isConsentUnsent);
  const done = async () => {
    if (isConsentUnsent) await dispatch(sendConsent());
    rentTrackerLogs.rtSuccessPopUp();
    dispatch(requestTrackerSettings(false)).catch(reportUnexpected);
    dispatch(push(DASHBOARD));
  };
  return (
    <Page>
      <CentrallyLocatedDialog
        isVisible
        isLoading={isRecordingConsent}
        label={`${celebration.above} ${celebration.title}`}
        onClosePress={stay}
        withCustomHeader={<Celebration onClose={() => dispatch(backTo(GROW_TAB))} style={styles.banner} />}
        content={
          <View style={styles.body}>
            {popup.map(({ title, text }) => (
              <View key={title} style={styles.section}>
                <Heading level={2} as={PrimaryText} black>
                  {title}
                </Heading>
                <P small>{text}</P>
              </View>
            ))}
          </View>
        }
        customBtn={<Button text={CTA.done} onPress={done} />}
      />
    </Page>
  );
};
