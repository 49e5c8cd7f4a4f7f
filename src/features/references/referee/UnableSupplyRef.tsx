import { use } from 'react';
import { Field, Form } from '@/core/forms/Form';
import { formName } from '@/core/forms/forms';
import { goBack } from '@/core/navigation/actions';
import { path } from '@/core/navigation/match';
import { getRadioOptions } from '@/core/radioOptions';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { isRequired } from '@/core/validation/fieldValidators';
import { Input } from '@/ui/forms/Input';
import { Select } from '@/ui/forms/Select';
import { SubmitButton } from '@/ui/forms/SubmitButton';
import { DialogHeader } from '@/ui/headers/DialogHeader';
import { ProgressBar } from '@/ui/loading/ProgressBar';
import { FormPage } from '@/ui/page/FormPage';
import { rejectReferenceSubmitting } from './actions';
import type { Refusal } from './api';
import { kinds, refusal as texts } from './texts';
import { FinishContext, useRequest } from './useRequest';

const form = formName<Refusal>('rejectReference');

const introPaths = {
  employer: (token: string) => path('/references/employer-submit/:token', { token }),
  landlord: (token: string) => path('/references/landlord-submit/:token', { token }),
};

export default function UnableSupplyRef() {
  const dispatch = useAppDispatch();
  const { kind, token } = useRequest();
  const finish = use(FinishContext);
  const { refusalTitle, reasons } = kinds[kind];
  const idOf = (suffix: string) => `${kind}-refuse-${suffix}`;
  const back = () => dispatch(goBack(1, introPaths[kind](token)));
  return (
    <Form
      name={form}
      onSubmit={(values) => dispatch(rejectReferenceSubmitting(kind, values))}
      onSuccess={() => finish(idOf('success-title'))}
    >
      <DialogHeader title={refusalTitle} options={{ goBack: true }} goBack={back} />
      <ProgressBar progress={25} label={refusalTitle} />
      <FormPage
        title={texts.title}
        titleTestID={idOf('title')}
        text={texts.text}
        hasBorderBottom={false}
        footer={<SubmitButton canSubmitInvalid text={CTA.done} testID={idOf('done')} />}
      >
        <Field
          name="reason"
          control={Select}
          label={texts.reason}
          items={getRadioOptions<string>(reasons)}
          placeholder={{ label: texts.selectPlaceholder, value: null }}
          isRequired
          checks={[isRequired]}
          testID={idOf('reason')}
        />
        <Field
          name="message"
          control={Input}
          label={texts.textAreaLabel}
          placeholder={texts.inputPlaceholder}
          multiline
          numberOfLines={4}
          isRequired
          checks={[isRequired]}
          testID={idOf('message')}
        />
      </FormPage>
    </Form>
  );
}
