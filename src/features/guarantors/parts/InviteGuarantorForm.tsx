/*
 * Collects a guarantor's details and consent, and sends the invitation. `Form` wraps the dialog
 * and owns the values; on submit they are checked by `validateInvitation`, then `inviteGuarantor`
 * is dispatched. The submit promise resolves to the typed email, which is how `onInvited` learns
 * where the invitation went. Consent only takes part in validation, as the action doesn't pass it
 * on.
 */
import { View } from 'react-native';
import { Form, fieldOf, normaliseTypography, trim, useForm } from '@/core/forms/Form';
import { formName } from '@/core/forms/forms';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { Error as FormError } from '@/ui/Error';
import { Heading } from '@/ui/Heading';
import { Caption, P } from '@/ui/Text';
import { FullpageDialog } from '@/ui/dialogs/FullpageDialog';
import { Input } from '@/ui/forms/Input';
import { SubmitButton } from '@/ui/forms/SubmitButton';
import { createStyles } from '@/ui/theme';
import { inviteGuarantor } from '../actions';
import { validateInvitation } from '../rules';
import type { Invitation } from '../rules';
import { invite as texts } from '../texts';
import { Consent } from './Consent';

const form = formName<Invitation>('inviteGuarantor');
const Field = fieldOf<Invitation>();

/**
 * The order here is the order on screen. `as const` keeps the names literal, so that they can
 * index `texts.labels`; a new field also needs a label there and a check in `validateInvitation`.
 */
const fields = [
  { name: 'firstName' },
  { name: 'lastName' },
  { name: 'phone', keyboardType: 'phone-pad' },
  { name: 'email', keyboardType: 'email-address', autoCapitalize: 'none' },
] as const;

const useStyles = createStyles(() => ({
  fill: { flex: 1 },
  content: { flexGrow: 1 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8, marginVertical: 20 },
}));

/**
 * A component of its own, because `useForm` has to run beneath the `Form` that it reads. The error
 * shown under the inputs is the form's, not that of a single field.
 */
const Fields = () => {
  const styles = useStyles();
  const { error } = useForm();
  return (
    <View style={styles.content}>
      <Heading level={2} bold>
        {texts.title}
      </Heading>
      <View style={styles.head}>
        <P bold black>
          {texts.details}
        </P>
        <Caption>{texts.required}</Caption>
      </View>
      {fields.map((field) => (
        <Field
          key={field.name}
          {...field}
          control={Input}
          label={texts.labels[field.name]}
          placeholder={texts.placeholder}
          isRequired
          normalise={normaliseTypography}
          formatOnBlur={trim}
          testID={`invite-guarantor-${field.name}-field`}
        />
      ))}
      {error ? <FormError text={error} mb={0} /> : null}
    </View>
  );
};

type Props = { isVisible: boolean; onClose: () => void; onInvited: (email: string) => void };

/** The guarantor's details, in a dialog. The form is outside it, so that closing keeps what was typed. */
export const InviteGuarantorForm = ({ isVisible, onClose, onInvited }: Props) => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  // Validation compares the typed address with this one. Without an own email it is empty, which
  // does no harm: blank input is refused as missing before the comparison.
  const ownEmail = useAppSelector((state) => state.auth.user.email ?? '');
  return (
    <Form
      name={form}
      validate={(values) => validateInvitation(values, ownEmail)}
      onSubmit={(values: Invitation) => dispatch(inviteGuarantor(values)).then(() => values.email)}
      onSuccess={onInvited}
    >
      <FullpageDialog
        isVisible={isVisible}
        pageTitle={texts.title}
        onClose={onClose}
        content={<Fields />}
        pageFooter={
          <View style={styles.fill}>
            <Field name="hasConsent" control={Consent} text={texts.consent} />
            <SubmitButton text={texts.send} />
          </View>
        }
      />
    </Form>
  );
};
