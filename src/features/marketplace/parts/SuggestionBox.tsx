import { useState } from 'react';
import { Image, View } from 'react-native';
import picture from '@/assets/pictures/services/suggestion-bg.png';
import { Form, fieldOf } from '@/core/forms/Form';
import { formName, resetForm } from '@/core/forms/forms';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { Button } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { P, Subtitle } from '@/ui/Text';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';
import { Input } from '@/ui/forms/Input';
import { SubmitButton } from '@/ui/forms/SubmitButton';
import { createStyles } from '@/ui/theme';
import { postSuggestionCall } from '../actions';
import type { Suggestion } from '../api';
import { services as texts } from '../tabTexts';

const suggestionForm = formName<Suggestion>('MarketSuggestion');
const Field = fieldOf<Suggestion>();
const validate = ({ suggestion }: Partial<Suggestion>) => ({ _error: !suggestion?.trim() });

const useStyles = createStyles(() => ({
  box: { alignItems: 'center', gap: 12, paddingTop: 16 },
  text: { maxWidth: 340 },
  button: { width: 'auto', minWidth: 132 },
  picture: { width: 240, height: 160, marginTop: 8 },
}));

/** Asks what the marketplace lacks. The dialog stays open until the suggestion has arrived, so a failure loses nothing. */
export const SuggestionBox = () => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const [isOpen, setOpen] = useState(false);
  const finish = () => {
    setOpen(false);
    dispatch(resetForm(suggestionForm));
  };

  return (
    <View style={styles.box}>
      <Heading level={2} as={Subtitle} align="center" bold>
        {texts.dialogTitle}
      </Heading>
      <P small align="center" style={styles.text}>
        {texts.dialogDesc}
      </P>
      <Button
        type="secondary"
        height="medium"
        fontSize={16}
        text={texts.dialogActionTitle}
        testID="btn_mkt_let_us_know"
        onPress={() => setOpen(true)}
        style={styles.button}
      />
      <Image source={picture} alt="" style={styles.picture} />
      <Form
        name={suggestionForm}
        validate={validate}
        onSubmit={(values) => dispatch(postSuggestionCall(values))}
        onSuccess={finish}
      >
        <ConfirmationDialog
          isVisible={isOpen}
          avoidKeyboard
          onRequestClose={() => setOpen(false)}
          title={texts.suggestionsPopupTitle}
          titleTestID="dialog_title_mkt_let_us_know"
          text={texts.suggestionsPopupDesc}
          buttons={[
            { component: <SubmitButton text={texts.send} testID="btn_mkt_let_us_know_send" /> },
            { type: 'tertiary', text: CTA.cancel, testID: 'btn_mkt_let_us_know_cancel', onPress: finish },
          ]}
        >
          <Field
            name="suggestion"
            control={Input}
            multiline
            numberOfLines={2}
            submitBehavior="blurAndSubmit"
            placeholder={texts.placeholderText}
            testID="input_mkt_let_us_know"
          />
        </ConfirmationDialog>
      </Form>
    </View>
  );
};
