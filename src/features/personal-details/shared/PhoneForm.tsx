import { useEffect, useState } from 'react';
import { reportUnexpected } from '@/core/api/failures';
import { fieldOf, trim } from '@/core/forms/Form';
import { formName } from '@/core/forms/forms';
import { useAppSelector } from '@/core/store';
import { errors } from '@/core/texts/errors';
import { isPhoneValid } from '@/core/validation/validators';
import { editUser } from '@/state/shared/session/actions';
import { getUserPhoneFromAgent } from '@/state/shared/session/api';
import { Input } from '@/ui/forms/Input';
import { DetailForm } from './DetailForm';
import type { DetailFormProps } from './DetailForm';

type Props = DetailFormProps & {
  inputTestID?: string;
  /** A note under the field. */
  hint?: string;
  requiredMessage?: string;
  /** If the account has no number, prefills the one that an inviting agent entered. */
  suggestsAgentPhone?: boolean;
};

type Values = { phone?: string };

const texts = { label: 'Phone', placeholder: 'Your phone number' };
const form = formName<Values>('EditPhone');
const Field = fieldOf<Values>();

const save = ({ phone }: Values) => editUser({ phone }, 'phone');

const useAgentPhone = (isWanted: boolean) => {
  const [phone, setPhone] = useState<string>();
  useEffect(() => {
    // Only a convenience, so a failure isn't shown.
    if (isWanted) getUserPhoneFromAgent().then((invite) => setPhone(invite?.phone), reportUnexpected);
  }, [isWanted]);
  return phone;
};

/** Edits the account's phone number, which the back end validates before it is saved. */
export const PhoneForm = (props: Props) => {
  const { inputTestID, hint, requiredMessage = errors.phoneIsRequired, suggestsAgentPhone = false, ...rest } = props;
  const saved = useAppSelector((state) => state.auth.user.phone);
  const agentPhone = useAgentPhone(suggestsAgentPhone && !saved);
  const validate = ({ phone }: Values) => ({
    phone: phone ? !isPhoneValid(phone.trim()) && errors.invalidPhoneNumber : requiredMessage,
  });
  return (
    <DetailForm
      {...rest}
      name={form}
      initial={{ phone: saved || agentPhone }}
      validate={validate}
      save={save}
      fields={
        <Field
          {...texts}
          name="phone"
          control={Input}
          isRequired
          keyboardType="phone-pad"
          autoComplete="tel"
          formatOnBlur={trim}
          title={hint}
          testID={inputTestID}
        />
      }
    />
  );
};
