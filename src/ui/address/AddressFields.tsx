import { COUNTRIES_LIST } from '@/core/domain/countries';
import { formatPostcode } from '@/core/formatters';
import { Field, trim } from '@/core/forms/Form';
import { touch } from '@/core/forms/forms';
import type { FormName } from '@/core/forms/forms';
import { useAppDispatch } from '@/core/store';
import { useOnMount } from '@/core/useOnMount';
import type { Address } from '@/state/types/address';
import { Input } from '@/ui/forms/Input';
import { Select } from '@/ui/forms/Select';
import { addressFields as texts } from './texts';

type Props = {
  /** The enclosing form and its initial values. */
  form: FormName;
  initial: Address;
  /** The name of the county in the form's values. */
  countyName?: 'county' | 'district';
  townPlaceholder?: string;
  isCountryRequired?: boolean;
};

const textField = (name: keyof typeof texts.placeholders, id: string) => ({
  name,
  control: Input,
  formatOnBlur: trim,
  label: texts.labels[name],
  placeholder: texts.placeholders[name],
  testID: `address-details-${id}`,
});

/** The eight fields of an address, in the enclosing form. */
export const AddressFields = (props: Props) => {
  const { form, initial, countyName = 'county', townPlaceholder = texts.placeholders.town, isCountryRequired } = props;
  const dispatch = useAppDispatch();
  // A lookup result may be incomplete, which would block the form with no visible error.
  useOnMount(() => {
    if (initial.street || initial.postCode) dispatch(touch(form));
  });
  return (
    <>
      <Field {...textField('flat', 'flat-number')} />
      <Field {...textField('houseNumber', 'house-number')} />
      {/* Without autofill: Chrome would put "12 High Street" here, and no token means a street without its house number. */}
      <Field {...textField('houseName', 'house-name')} autoComplete="none" />
      <Field {...textField('street', 'street')} isRequired autoCapitalize="words" autoComplete="none" />
      <Field
        {...textField('county', 'county')}
        name={countyName}
        autoCapitalize="words"
        autoComplete="address-level1"
      />
      <Field {...textField('town', 'town')} placeholder={townPlaceholder} isRequired autoComplete="address-level2" />
      <Field
        name="countryCode"
        control={Select}
        items={COUNTRIES_LIST}
        autoComplete="country"
        isRequired={isCountryRequired}
        label={texts.labels.countryCode}
        testID="address-details-country"
      />
      <Field
        {...textField('postCode', 'postcode')}
        normalise={formatPostcode}
        // For a prefilled postcode.
        formatOnBlur={formatPostcode}
        isRequired
        autoComplete="postal-code"
      />
    </>
  );
};
