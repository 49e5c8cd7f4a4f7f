import { fieldOf, normaliseTypography, trim } from '@/core/forms/Form';
import { formName } from '@/core/forms/forms';
import { useAppSelector } from '@/core/store';
import { editUser } from '@/state/shared/session/actions';
import { Input } from '@/ui/forms/Input';
import type { InputProps } from '@/ui/forms/Input';
import { DetailForm } from './DetailForm';
import type { DetailFormProps } from './DetailForm';
import { validateFullName } from './nameRules';
import type { FullName } from './nameRules';

type Props = DetailFormProps & {
  /** Element ids, and texts that differ from the defaults. */
  inputs?: { [Name in keyof FullName]: Pick<InputProps, 'label' | 'placeholder' | 'testID'> };
  validate?: typeof validateFullName;
};

const form = formName<FullName>('EditFullName');
const Field = fieldOf<FullName>();

const defaults = [
  {
    name: 'firstName',
    label: 'First name',
    placeholder: 'Type your first name here',
    autoComplete: 'given-name',
    isRequired: true,
  },
  {
    name: 'middleName',
    label: 'Middle names',
    placeholder: 'Type your middle names here',
    autoComplete: 'additional-name',
  },
  {
    name: 'lastName',
    label: 'Last name',
    placeholder: 'Type your last name here',
    autoComplete: 'family-name',
    isRequired: true,
  },
] as const;

// An empty middle name is sent too, so that it can be removed.
const save = ({ firstName, middleName = '', lastName }: FullName) => editUser({ firstName, middleName, lastName });

/** Edits the account's first, middle and last name. */
export const NameForm = ({ inputs, validate = validateFullName, ...props }: Props) => {
  const { firstName, middleName, lastName } = useAppSelector((state) => state.auth.user);
  return (
    <DetailForm
      {...props}
      name={form}
      initial={{ firstName, middleName, lastName }}
      validate={validate}
      save={save}
      fields={defaults.map((field) => (
        <Field
          key={field.name}
          {...field}
          {...inputs?.[field.name]}
          control={Input}
          normalise={normaliseTypography}
          formatOnBlur={trim}
        />
      ))}
    />
  );
};
