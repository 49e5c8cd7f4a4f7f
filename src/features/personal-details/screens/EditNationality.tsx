import { COUNTRIES_LIST } from '@/core/domain/countries';
import { fieldOf } from '@/core/forms/Form';
import { formName } from '@/core/forms/forms';
import { useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { errors } from '@/core/texts/errors';
import { editUser } from '@/state/shared/session/actions';
import { Select } from '@/ui/forms/Select';
import { EditPage, useLeave } from '../parts/EditPage';
import { DetailForm } from '../shared/DetailForm';
import { editNationality as texts } from '../texts';

type Values = { nationality?: string };

const form = formName<Values>('EditNationality');
const Field = fieldOf<Values>();

const validate = ({ nationality }: Values) => ({ nationality: !nationality && errors.required });
const save = ({ nationality }: Values) => editUser({ nationality });

export default function EditNationality() {
  const nationality = useAppSelector((state) => state.auth.user.nationality);
  const leave = useLeave();
  return (
    <DetailForm
      name={form}
      initial={{ nationality }}
      validate={validate}
      save={save}
      requiresChange
      buttonText={CTA.confirm}
      buttonTestID="confirm-nationality"
      onDone={leave}
      fields={
        <Field
          name="nationality"
          control={Select}
          items={COUNTRIES_LIST}
          label={texts.label}
          placeholder={{ label: texts.placeholder }}
          isRequired
          testID="nationality-field"
        />
      }
    >
      {(parts) => <EditPage {...parts} title={texts.title} notice={texts.message} />}
    </DetailForm>
  );
}
