/*
 * Shows form fields, an action card and the forms for personal details as samples. The first
 * sample mixes fields inside a named form with a select that runs on local state. The personal
 * detail forms take a render function as their child and hand it their fields and button, so the
 * page layout is chosen here and the form logic stays in the form.
 */
import { useState } from 'react';
import type { ReactNode } from 'react';
import { Form } from '@/core/forms/Form';
import { formName } from '@/core/forms/forms';
import { getRadioOptions } from '@/core/radioOptions';
import { frequencyRadio } from '@/core/texts/options';
import { checkAmount } from '@/core/validation/amountValidation';
import { BirthDateForm } from '@/features/personal-details/shared/BirthDateForm';
import { NameForm } from '@/features/personal-details/shared/NameForm';
import { PhoneForm } from '@/features/personal-details/shared/PhoneForm';
import { ActionCard } from '@/ui/ActionCard';
import { P } from '@/ui/Text';
import { AmountField } from '@/ui/forms/AmountField';
import { DateFieldSelect } from '@/ui/forms/DateFieldSelect';
import { PhoneField } from '@/ui/forms/PhoneField';
import type { PickerValue } from '@/ui/forms/Picker';
import { Select } from '@/ui/forms/Select';
import { StepPage } from '@/ui/page/StepPage';
import { page } from '../section';
import type { Section } from '../section';

const nothing = () => {};
/**
 * The type parameter describes just the rent value, which matches the initial value given to the
 * form. DateFieldSelect receives the same name as Form, so the two must stay in step.
 */
const form = formName<{ rent: string }>('GalleryFields');
/**
 * Declared at module level so that the field gets the same array on each render instead of a fresh
 * one.
 */
const amountChecks = [checkAmount];
const frequencies = getRadioOptions(frequencyRadio.options);

const Fields = () => {
  // The select is controlled from here through its input prop, so its value lives in this state
  // and the initial values of the form do not include it.
  const [frequency, setFrequency] = useState<PickerValue>('MONTHLY');
  return (
    <Form name={form} initial={{ rent: '1250' }}>
      <AmountField name="rent" label="How much is your rent?" prefix="£" isRequired checks={amountChecks} />
      <Select label="Payment frequency" items={frequencies} input={{ value: frequency, onChange: setFrequency }} />
      <PhoneField name="phone" label="Your landlord’s phone number" />
      <DateFieldSelect formName={form} title="When did you move in?" />
    </Form>
  );
};

/**
 * Works in two steps: the title comes first, and the returned function is what a form calls with
 * its parts. For inPage('Your name'), the button lands in the page footer and the fields in the
 * body under that title.
 */
const inPage = (title: string) => (parts: { fields: ReactNode; button: ReactNode }) => (
  <StepPage pageContent={{ title }} pageFooter={parts.button}>
    {parts.fields}
  </StepPage>
);

// These forms edit the signed-in account.
const shared = {
  buttonText: 'Confirm',
  isGuarded: true,
  warning: 'A change here applies across your entire account.',
  onDone: nothing,
};

/**
 * The name and birth date forms add requiresChange to the shared props, while the phone form goes
 * without it.
 */
export const section: Section = {
  title: 'Amounts, dates and personal details',
  samples: {
    'Amount, phone and date': Fields,
    'Action card': () => (
      <ActionCard
        title="Give a reference"
        text="It takes about two minutes, and you don’t need an account."
        content={<P>Anna has asked you to confirm her tenancy.</P>}
        buttonText="Start"
        onPress={nothing}
        secondaryBtn="I can’t give one"
      />
    ),
    'Name form': page(() => (
      <NameForm {...shared} requiresChange>
        {inPage('Your name')}
      </NameForm>
    )),
    'Birth date form': page(() => (
      <BirthDateForm {...shared} requiresChange>
        {inPage('Date of birth')}
      </BirthDateForm>
    )),
    'Phone form': page(() => <PhoneForm {...shared}>{inPage('Phone number')}</PhoneForm>),
  },
};
