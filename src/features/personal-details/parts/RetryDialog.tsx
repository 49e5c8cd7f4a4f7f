import { View } from 'react-native';
import { Form, fieldOf } from '@/core/forms/Form';
import { formName } from '@/core/forms/forms';
import { backTo, goBack } from '@/core/navigation/actions';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch } from '@/core/store';
import { Button } from '@/ui/Button';
import { Message } from '@/ui/Message';
import { FullpageDialog } from '@/ui/dialogs/FullpageDialog';
import { Input } from '@/ui/forms/Input';
import { SubmitButton } from '@/ui/forms/SubmitButton';
import { VerifyCard } from '@/ui/forms/rows/AppCard';
import { PageContent } from '@/ui/page/PageContent';
import { retryDialog as texts } from '../texts';

type Values = { retryReason: string };
type Props = { isVisible: boolean; handleSubmit: (reason: string) => unknown };

const form = formName<Values>('RetryCreditCheck');
const Field = fieldOf<Values>();

const validate = ({ retryReason }: Values) => ({ retryReason: !retryReason });

const fill = { flexGrow: 1, flexShrink: 1 };

/** Asks why the credit check is run again. Closing and skipping both leave the flow. */
export const RetryDialog = ({ isVisible, handleSubmit }: Props) => {
  const dispatch = useAppDispatch();
  return (
    <Form name={form} validate={validate} onSubmit={({ retryReason }) => handleSubmit(retryReason)}>
      <FullpageDialog
        isVisible={isVisible}
        label={texts.title}
        noBorder
        withoutPaddingTop
        onClose={() => dispatch(goBack(1, LEASECARD_TAB))}
        content={
          <View style={fill}>
            <PageContent title={texts.title} />
            <Message additionalText={texts.message} mb={20} />
            <VerifyCard title={texts.description}>
              <Field
                name="retryReason"
                control={Input}
                label={texts.label}
                placeholder={texts.placeholder}
                multiline
                numberOfLines={4}
                testID="retry-reason"
              />
            </VerifyCard>
          </View>
        }
        pageFooter={
          <View style={fill}>
            <SubmitButton text={texts.primaryButton} fontWeight={500} testID="retry-reason-submit" />
            <Button
              type="tertiary"
              text={texts.secondaryButton}
              testID="retry-reason-skip"
              onPress={() => dispatch(backTo(LEASECARD_TAB))}
            />
          </View>
        }
      />
    </Form>
  );
};
