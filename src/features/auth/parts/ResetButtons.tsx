import { View } from 'react-native';
import { useForm } from '@/core/forms/Form';
import { CTA } from '@/core/texts/CTA';
import { Button } from '@/ui/Button';
import { resetPassword } from '../texts';

/** Submit and cancel buttons for the password reset forms. */
export const ResetButtons = ({ onCancel }: { onCancel: () => void }) => {
  const { isValid, isSubmitting, submit } = useForm();
  return (
    <View style={{ flex: 1 }}>
      <Button
        testID="reset-password-submit-button"
        text={resetPassword.buttonText}
        loading={isSubmitting}
        disabled={!isValid}
        onPress={submit}
      />
      <Button type="tertiary" testID="reset-password-cancel-button" text={CTA.cancel} onPress={onCancel} />
    </View>
  );
};
