/*
 * Collects the birth date, employment, occupation and gender, and asks for income protection
 * quotes. The form appears once consent has been given. Its values live in the form, except the
 * occupation, which Details keeps beside the link to the quotes. On submit toAnorakRequest joins
 * the two sources, and the dispatched request resolves to a link that is then offered on the page.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Form, fieldOf, useForm } from '@/core/forms/Form';
import { formName } from '@/core/forms/forms';
import { openURL } from '@/core/navigation/openUrl';
import { getRadioOptions } from '@/core/radioOptions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { checkBirthDate } from '@/core/validation/birthDateValidation';
import { isRequired } from '@/core/validation/fieldValidators';
import { LinkText, P } from '@/ui/Text';
import { DateSelects } from '@/ui/forms/DateSelects';
import { Select } from '@/ui/forms/Select';
import { SubmitButton } from '@/ui/forms/SubmitButton';
import { requestAnorakSuggestionRequest } from '../actions';
import { AfterConsent, QuotePage, SendingOverlay } from '../parts/QuotePage';
import { SearchAutoComplete } from '../parts/SearchAutoComplete';
import { toAnorakRequest } from '../rules';
import type { AnorakValues } from '../rules';
import { serviceAnorak as texts, serviceCommon } from '../texts';

const anorakForm = formName<AnorakValues>('AnorakDetail');
const Field = fieldOf<AnorakValues>();

const optionsEmployee = getRadioOptions(texts.EMPLOYMENT_TYPE_LIST_TEXT);
const optionsGender = getRadioOptions(texts.GENDER_LIST_TEXT);
const dateTestIDs = { day: 'anorak-details-day', month: 'anorak-details-month', year: 'anorak-details-year' };
/**
 * Spread into both selects, so that they share one rule and one placeholder.
 */
const select = {
  isRequired: true,
  checks: [isRequired],
  isTouchedOnEdit: true,
  placeholder: { label: serviceCommon.chooseOne },
};

/**
 * The date is spread over three selects, so it is checked as a whole, and the message belongs to
 * the form and not to a single field.
 */
const validate = (values: Partial<AnorakValues>) => ({ _error: checkBirthDate(values) });

/**
 * A component of its own because useForm needs an enclosing Form, and Details is the one that
 * renders it.
 */
const BirthDate = ({ isLocked }: { isLocked: boolean }) => {
  const { isValid, error } = useForm();
  // The error of a valid form is a failed submit, which has its toast.
  return (
    <DateSelects
      title={texts.whatIsYourDateOfBirth}
      testIDs={dateTestIDs}
      disabled={isLocked}
      error={isValid ? undefined : error}
    />
  );
};

const Details = () => {
  const dispatch = useAppDispatch();
  const { date, month, year } = useAppSelector((state) => state.auth.user.dateOfBirth);
  // The profile's date counts only when all three parts are there. Then 3, 7 and 1990 become "3",
  // "7" and "1990", fill the selects and lock them. With one part missing the selects start empty
  // and stay editable.
  const birthDate = date && month && year ? { date: `${date}`, month: `${month}`, year: `${year}` } : undefined;
  // The form's validation does not see this value, so the submit button checks it separately and
  // stays disabled while it is empty.
  const [occupation, setOccupation] = useState('');
  const [link, setLink] = useState('');

  // Clearing the link first keeps quotes for earlier answers from being offered while the new
  // request runs. If that request fails, the second setLink is not reached and the page stays
  // without a link.
  const submit = async (values: AnorakValues) => {
    setLink('');
    setLink(await dispatch(requestAnorakSuggestionRequest(toAnorakRequest(values, occupation))));
  };
  return (
    <Form name={anorakForm} initial={birthDate} validate={validate} onSubmit={submit}>
      <QuotePage
        isWhite
        title={serviceCommon.yourPersonalDetails}
        footer={<SubmitButton text={CTA.getStarted} disabled={!occupation} />}
      >
        <View>
          <BirthDate isLocked={birthDate !== undefined} />
          <Field
            name="employmentStatus"
            control={Select}
            {...select}
            label={texts.whatIsYourEmploymentType}
            items={optionsEmployee}
            testID="employment_status"
          />
          <SearchAutoComplete setSelectedOccupation={setOccupation} />
          <Field
            name="genderStatus"
            control={Select}
            {...select}
            label={texts.whatIsYourGender}
            items={optionsGender}
            testID="gender_status"
          />
        </View>
        {/* Browsers may block the new window. */}
        {link ? (
          <P role="status">
            {texts.quotesAreReady}
            <LinkText onPress={() => openURL(link)}>{texts.openQuotes}</LinkText>.
          </P>
        ) : null}
      </QuotePage>
      <SendingOverlay />
    </Form>
  );
};

/**
 * Details is a separate component so that its hooks run inside the guard, after consent.
 */
export default function AnorakDetail() {
  return (
    <AfterConsent>
      <Details />
    </AfterConsent>
  );
}
