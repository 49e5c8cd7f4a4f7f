import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import footer from '@/assets/pictures/rental-preferences/footer.png';
import { useLoad } from '@/core/api/useLoad';
import { Form } from '@/core/forms/Form';
import { Analytics } from '@/core/services/analytics';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { StepSubmitButton } from '@/ui/forms/SubmitButton';
import { Loadable } from '@/ui/loading/Loadable';
import { FootPicture } from '@/ui/page/FootPicture';
import { StepPage } from '@/ui/page/StepPage';
import { loadRentalPreferences, updateRentalPreferences } from '../actions';
import { answersOf, rentalPreferencesForm, validateRentalPreferences } from '../form';
import { MoveIn } from '../parts/MoveIn';
import { Preferences } from '../parts/Preferences';
import { useAnswer } from '../parts/fields';
import { useDraft } from '../parts/useDraft';
import { rentalPreferences as texts } from '../texts';

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  questions: { paddingVertical: 24, paddingHorizontal: 20 },
});

const Questions = () => {
  const knowsDate = useAnswer('movingDetails.knowDate');
  const knowsAddress = useAnswer('movingDetails.knowAddress');
  return (
    <View style={styles.content}>
      <View style={styles.questions}>
        <MoveIn />
        {knowsDate === false && knowsAddress === false && <Preferences />}
      </View>
      <FootPicture source={footer} height={280} withPH={false} />
    </View>
  );
};

/** What the renter tells of the next move, or of the home that they look for. */
export default function RentalPreferencesForm() {
  const dispatch = useAppDispatch();
  const page = useLoad(loadRentalPreferences);
  const kept = useAppSelector((state) => state.rentalPreferences);
  const { close, finish, openWalkthrough } = useDraft();
  const isReady = !page.isLoading && !page.error;
  useEffect(() => void Analytics.logEvent('psptRentPreferenceStart'), []);

  return (
    <Form
      name={rentalPreferencesForm}
      isKept
      initial={answersOf(kept)}
      validate={validateRentalPreferences}
      onSubmit={(answers) => dispatch(updateRentalPreferences(answers))}
      onSuccess={finish}
    >
      <StepPage
        whiteBackground
        withPH={false}
        withPaddingBottom={false}
        header={{ whiteHeader: true, withHelp: false, onLeftBtnPress: close }}
        pageContent={{ title: texts.title, text: texts.text, contentWithPH: true, onIconPress: openWalkthrough }}
        pageFooter={isReady && <StepSubmitButton text={CTA.done} testID="preference_save_button" />}
      >
        <Loadable {...page}>
          <Questions />
        </Loadable>
      </StepPage>
    </Form>
  );
}
