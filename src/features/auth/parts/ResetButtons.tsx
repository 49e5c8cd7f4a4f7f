import { View } from 'react-native';
import { CTA } from '@/core/texts/CTA';
import { Button } from '@/ui/Button';
import { SubmitButton } from '@/ui/forms/SubmitButton';
import { resetPassword } from '../texts';

/** Submit and cancel buttons for the password reset forms. */
export const ResetButtons = ({ onCancel }: { onCancel: () => void }) => {
  return (
    <View style={{ flex: 1 }}>
      <SubmitButton testID="reset-password-submit-button" text={resetPassword.buttonText} />
      <Button type="tertiary" testID="reset-password-cancel-button" text={CTA.cancel} onPress={onCancel} />
    </View>
  );
};
