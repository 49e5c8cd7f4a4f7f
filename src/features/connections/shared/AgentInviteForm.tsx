import { useLayoutEffect } from 'react';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Form, fieldOf, normaliseTypography, trim, useForm } from '@/core/forms/Form';
import { formName } from '@/core/forms/forms';
import { backTo } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import type { AgentInvite } from '@/state/shared/connections/api';
import { Error as FormError } from '@/ui/Error';
import { P } from '@/ui/Text';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';
import { Input } from '@/ui/forms/Input';
import { SubmitButton } from '@/ui/forms/SubmitButton';
import { sendInviteData, validateAgentInvite } from './agentInvite';
import type { InvitationPage } from './agentInvite';

const texts = {
  consent: 'By sending this invite you consent to the sharing your Leasecard with the recipient.',
  send: 'Send invite',
  sent: "We've contacted your landlord or estate agent",
};

const fields = [
  { name: 'agentName', label: 'Their name', placeholder: 'Type name here' },
  { name: 'agentCompany', label: 'Their company name', placeholder: 'Type company name here' },
  { name: 'agentPhone', label: 'Their phone number', placeholder: 'Type phone number here', keyboardType: 'phone-pad' },
  {
    name: 'agentEmail',
    label: 'Their email address',
    placeholder: 'Type their email here',
    keyboardType: 'email-address',
    autoCapitalize: 'none',
  },
] as const;

const Field = fieldOf<AgentInvite>();

type SentProps = { isVisible: boolean; text: string; titleTestID?: string; doneTestID?: string };

/** Confirms the invitation. Only its button closes it. */
const InviteSentDialog = ({ onDone, doneTestID, ...dialog }: SentProps & { onDone: () => void }) => (
  <ConfirmationDialog
    {...dialog}
    title={texts.sent}
    withDivider
    buttons={[{ text: CTA.done, onPress: onDone, testID: doneTestID }]}
  />
);

type FormProps = Pick<InvitationPage, 'agentInvitation' | 'removePageData'> & {
  name: string;
  /** The dialog that confirms the invitation. */
  sent: SentProps;
  /** Where the dialog's button leads. */
  exitPath: string;
  children: ReactNode;
};

/** The form that invites an agent. A success sets `pageData.success` in the actions' slice. */
export const AgentInviteForm = ({ name, agentInvitation, removePageData, sent, exitPath, children }: FormProps) => {
  const dispatch = useAppDispatch();
  // An earlier invitation may have been left while it was sent. This runs before the form renders its children.
  useLayoutEffect(() => void dispatch(removePageData()), [dispatch, removePageData]);
  const finish = () => {
    dispatch(backTo(exitPath));
    dispatch(removePageData());
  };
  return (
    <Form
      name={formName<AgentInvite>(name)}
      validate={validateAgentInvite}
      onSubmit={(values) => dispatch(sendInviteData(agentInvitation, values))}
    >
      {children}
      <InviteSentDialog {...sent} onDone={finish} />
    </Form>
  );
};

type FieldProps = Record<keyof AgentInvite, { testID: string; label?: string; placeholder?: string }>;

/** The four inputs, the consent line and the form's error. Each prop is passed on to the input of its name. */
export const AgentInviteFields = (props: FieldProps) => {
  const { error } = useForm();
  return (
    <View style={{ paddingTop: 24, gap: 8 }}>
      {fields.map((field) => (
        <Field
          key={field.name}
          {...field}
          {...props[field.name]}
          control={Input}
          isRequired
          normalise={normaliseTypography}
          formatOnBlur={trim}
        />
      ))}
      <P>{texts.consent}</P>
      {error ? <FormError text={error} mb={0} /> : null}
    </View>
  );
};

export const SendInviteButton = ({ testID }: { testID: string }) => <SubmitButton text={texts.send} testID={testID} />;
