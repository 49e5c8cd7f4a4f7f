import { Field } from '@/core/forms/Form';
import type { FormName } from '@/core/forms/forms';
import { CTA } from '@/core/texts/CTA';
import { isInteger, isRequired } from '@/core/validation/fieldValidators';
import { AmountField } from '@/ui/forms/AmountField';
import { RadioGroup } from '@/ui/forms/RadioGroup';
import { SubmitButton } from '@/ui/forms/SubmitButton';
import { FormPage } from '@/ui/page/FormPage';
import type { Values } from '../forms';
import { referee, tenancy } from '../texts';
import { ChangedButton } from './ChangedButton';
import { RefereeFields } from './RefereeFields';

export const LandlordReferenceTenancy = ({ isDeclined }: { isDeclined?: boolean }) => (
  <FormPage
    title={tenancy.title}
    text={tenancy.text}
    hasBorderBottom={false}
    pageFooter={<ChangedButton text={CTA.next} isDeclined={isDeclined} testID="landlord-reference-next" />}
  >
    <Field
      name="paymentFrequency"
      control={RadioGroup}
      label={tenancy.frequency}
      options={tenancy.frequencies}
      hasTopMargin={false}
      checks={[isRequired]}
    />
    <AmountField
      name="rentAmount"
      label={tenancy.rent}
      prefix="£"
      checks={[isRequired, isInteger]}
      isTouchedOnEdit
      testID="landlord-reference-how-much-your-rent-field"
    />
  </FormPage>
);

export const LandlordReferenceData = (props: { form: FormName<Values>; editMode?: boolean }) => (
  <FormPage
    title={referee.title}
    hasBorderBottom={false}
    pageFooter={<SubmitButton text={referee.submit} testID="landlord-reference-send-invite-button" />}
  >
    <RefereeFields {...props} variant="landlord" />
  </FormPage>
);
