/*
 * Shows a full-page dialog of checkboxes that stand between the renter and the payment step. The
 * caller owns the visibility and the work: isVisible, onSubmit and onClose come in as props, and
 * both the dialog's own close and the back button call onClose. The entries of texts.fields drive
 * the two halves of the form, since CheckList draws a box for each key and the validator asks for
 * those same keys.
 */
import { StyleSheet, View } from 'react-native';
import { Form } from '@/core/forms/Form';
import { formName } from '@/core/forms/forms';
import { CTA } from '@/core/texts/CTA';
import { Button } from '@/ui/Button';
import { BusyLockContext } from '@/ui/dialogs/busyLock';
import { FullpageDialog } from '@/ui/dialogs/FullpageDialog';
import { SubmitButton } from '@/ui/forms/SubmitButton';
import { Heading } from '@/ui/Heading';
import { FormFooter } from '@/ui/page/FormFooter';
import { P } from '@/ui/Text';
import type { Checks } from '../rules';
import { acceptAndPay as texts } from '../texts';
import { CheckList } from './CheckList';

const form = formName<Checks>('acceptAndPayDfiInvite');

/**
 * Gives the message unless each key of texts.fields has a truthy value; a box not yet touched has
 * no value and counts as unticked, so the error holds from the start. A label added to
 * texts.fields becomes required without a change here.
 */
const validateAcceptAndPay = (values: Partial<Checks>) => ({
  _error: !Object.keys(texts.fields).every((name) => values[name]) && texts.allRequired,
});

const styles = StyleSheet.create({ head: { gap: 10, marginBottom: 20 } });

type Props = { isVisible: boolean; onSubmit: () => Promise<unknown>; onClose: () => void };

/** The declarations that come before paying for the insurance. They aren't sent anywhere. */
export const AcceptAndPay = ({ isVisible, onSubmit, onClose }: Props) => (
  <FullpageDialog
    isVisible={isVisible}
    pageTitle={texts.header}
    onClose={onClose}
    withoutBottomPadding
    content={
      <Form name={form} validate={validateAcceptAndPay} onSubmit={onSubmit}>
        <View style={styles.head}>
          <Heading level={2} bold align="center">
            {texts.title}
          </Heading>
          <P align="center">{texts.description}</P>
        </View>
        <CheckList labels={texts.fields}>
          <P align="center">{texts.notifyText}</P>
        </CheckList>
        <FormFooter>
          <SubmitButton text={CTA.accept} />
          {/* Not locked by the submit, which it calls off. */}
          <BusyLockContext value={undefined}>
            <Button type="tertiary" text={texts.back} onPress={onClose} />
          </BusyLockContext>
        </FormFooter>
      </Form>
    }
  />
);
