import { useState } from 'react';
import { View } from 'react-native';
import { isRequired } from '@/core/validation/fieldValidators';
import { fieldOf, Form, useForm } from '@/core/forms/Form';
import { SubmissionError, formName, selectFieldValue } from '@/core/forms/forms';
import { useAppSelector } from '@/core/store';
import { addressToString } from '@/core/domain/formatAddress';
import { AddressForm } from '@/features/move-in/shared/AddressForm';
import { Button } from '@/ui/Button';
import { Message } from '@/ui/Message';
import { StepPage } from '@/ui/page/StepPage';
import { P } from '@/ui/Text';
import { Input } from '@/ui/forms/Input';
import { MultiStepForm } from '@/ui/forms/wizard/MultiStepForm';
import { StepForm } from '@/ui/forms/wizard/StepForm';
import { AddressSearch } from '@/ui/address/AddressSearch';
import { FullpageDialog } from '@/ui/dialogs/FullpageDialog';
import { StepSubmitButton } from '@/ui/forms/SubmitButton';
import { page } from '../section';
import type { Section } from '../section';

type Reference = { company: string; referee: string };
const reference = formName<Reference>('SampleWizard');
const ReferenceField = fieldOf<Reference>();
const checks = [isRequired];
const nothing = () => {};

const Refusal = () => {
  const { error } = useForm();
  return error ? <Message type="error" text={error} /> : null;
};

const Company = () => (
  <StepPage pageContent={{ title: 'Where do you work?' }} pageFooter={<StepSubmitButton text="Next" />}>
    <ReferenceField name="company" control={Input} label="Company name" isRequired checks={checks} />
  </StepPage>
);

const Referee = () => (
  <StepPage pageContent={{ title: 'Who can tell us about it?' }} pageFooter={<StepSubmitButton text="Next" />}>
    <Refusal />
    <ReferenceField name="referee" control={Input} label="Their name" isRequired checks={checks} />
  </StepPage>
);

const Confirm = () => (
  <StepPage
    pageContent={{ title: 'Ready to send', text: 'We write to them today.' }}
    pageFooter={<StepSubmitButton text="Send" />}
  />
);

const later = () => new Promise<void>((resolve) => void setTimeout(resolve, 1500));
const refuseNobody = async ({ referee }: Partial<Reference>) => {
  await later();
  if (referee === 'Nobody') throw new SubmissionError({ _error: 'We need somebody.' });
};

const steps = [
  { content: <Company />, backText: 'Choose company', progress: 25 },
  { content: <Referee />, backText: 'Choose referee', withHelp: false, progress: 47, onSubmit: refuseNobody },
  { content: <Confirm />, progress: 90, onSubmit: later, onSuccess: nothing },
];

type Preferences = { movingAddress?: object };
const preferences = formName<Preferences>('SamplePreferences');

/** An address field as forms use it: search and details open in dialogs and set the field's value. */
const AddressInDialogs = () => {
  const [open, setOpen] = useState<'details' | 'search'>();
  const address = useAppSelector((state) => selectFieldValue(state, preferences, 'movingAddress'));
  const close = () => setOpen(undefined);
  const dialog = { withCustomHeader: null, scrollEnabled: false, onClose: close } as const;
  const plain = { withoutPaddingTop: true, withoutBottomPadding: true, withoutHorizontalPadding: true };
  return (
    <Form name={preferences}>
      <View style={{ padding: 20, gap: 12 }}>
        <P>{address ? addressToString(address) : 'No address yet'}</P>
        <Button text="Choose an address" onPress={() => setOpen(address ? 'details' : 'search')} />
      </View>
      <FullpageDialog
        {...dialog}
        {...plain}
        label="Search"
        isVisible={open === 'search'}
        content={<AddressSearch onBackPress={close} goToDetails={() => setOpen('details')} withPaddingBottom={false} />}
      />
      <FullpageDialog
        {...dialog}
        {...plain}
        label="Address"
        isVisible={open === 'details'}
        content={
          <AddressForm
            fieldName="movingAddress"
            formName={preferences}
            shouldRemoveAddress
            whiteBackground
            onBackPress={close}
            onDonePress={close}
            onSearchPress={() => setOpen('search')}
          />
        }
      />
    </Form>
  );
};

export const section: Section = {
  title: 'Wizards and addresses',
  samples: {
    'Steps that slide in': page(() => <StepForm form={reference} onClose={nothing} steps={steps} />),
    'Steps with a bar': page(() => <MultiStepForm form={reference} pageTitle="Employer reference" steps={steps} />),
    'An address from dialogs': AddressInDialogs,
  },
};
