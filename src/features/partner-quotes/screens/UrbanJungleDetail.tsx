/*
 * Collects the address, the ownership status, the other adults and the wanted cover, and asks for
 * contents insurance quotes. The address history is loaded first, and its first entry fills the
 * address fields. The chosen number of adults decides how many relation questions appear, and
 * toUrbanJungleRequest turns the answers into the request. Once that succeeds the list of quotes
 * takes this page's place and reads them from the store.
 */
import type { ReactNode } from 'react';
import { useLoad } from '@/core/api/useLoad';
import { formatPostcode } from '@/core/formatters';
import { Form, fieldOf } from '@/core/forms/Form';
import { formName, selectFieldValue } from '@/core/forms/forms';
import { replace } from '@/core/navigation/actions';
import { getRadioOptions } from '@/core/radioOptions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { isRequired } from '@/core/validation/fieldValidators';
import { requestAddressHistory } from '@/state/shared/addresses/actions';
import { Heading } from '@/ui/Heading';
import { PrimaryText } from '@/ui/Text';
import { Input } from '@/ui/forms/Input';
import { Select } from '@/ui/forms/Select';
import { SubmitButton } from '@/ui/forms/SubmitButton';
import { Loadable } from '@/ui/loading/Loadable';
import { requestUrbanJungleSuggestionRequest } from '../actions';
import { AfterConsent, Panel, QuotePage, SendingOverlay } from '../parts/QuotePage';
import { otherAdults, prefillOf, toUrbanJungleRequest } from '../rules';
import type { UrbanJungleValues } from '../rules';
import { serviceCommon, serviceUrbanJungle as texts } from '../texts';

/**
 * Form and Relations must use this same name, otherwise the relation questions would not follow
 * the number chosen in the form.
 */
const quoteForm = formName<UrbanJungleValues>('UrbanJungleDetail');
const Field = fieldOf<UrbanJungleValues>();

/**
 * The names must match the keys returned by prefillOf, because each one also looks up its initial
 * value to decide whether the field is locked. The const assertion keeps them literal, so the
 * compiler can check this.
 */
const addressFields = [
  {
    name: 'postalCode',
    label: texts.enterYourPostalCode,
    placeholder: texts.postalCodeHint,
    autoComplete: 'postal-code',
  },
  {
    name: 'streetName',
    label: texts.enterTheNumberAndStreetName,
    placeholder: texts.streetHint,
    autoComplete: 'address-line1',
  },
  { name: 'townName', label: texts.enterTheTownOrCity, placeholder: texts.cityHint, autoComplete: 'address-level2' },
] as const;

const optionsRentingHouse = getRadioOptions(texts.areYouRentingOrOwningThisHouseList);
/**
 * Typed as plain strings because noAdultStatus is a string, which otherAdults later turns into a
 * number.
 */
const optionsNoAdult = getRadioOptions<string>(texts.adultCounts);
const optionsRelationWithAdult = getRadioOptions(texts.relationWithAdultOneList);
const optionsAdultToCover = getRadioOptions(texts.adultsToCoverList);

/**
 * Shared by the address inputs and, through select below, by the other questions, so no field of
 * this form is optional.
 */
const required = { isRequired: true, checks: [isRequired] };
const select = { ...required, isTouchedOnEdit: true, placeholder: { label: serviceCommon.chooseOne } };

const Question = ({ title, children }: { title: string; children: ReactNode }) => (
  <>
    <Heading level={2} as={PrimaryText} dark>
      {title}
    </Heading>
    <Panel>{children}</Panel>
  </>
);

/**
 * Reads the count from the form's state, so the questions change as soon as another number is
 * picked. Choosing "2" asks about adults 1 and 2, and no choice yet counts as 0. The questions do
 * not depend on who is to be covered: with "justMe" they are still asked, but the answers are left
 * out of the request.
 */
const Relations = () => {
  const count = useAppSelector((state) => selectFieldValue(state, quoteForm, 'noAdultStatus'));
  return otherAdults(count).map((adult) => (
    <Question key={adult} title={`${texts.howDoYouKnowAdult} ${texts.numbersName[adult]}?`}>
      <Field
        name={`relationAdultStatus${adult}`}
        control={Select}
        {...select}
        label={`${texts.relationWithAdult} ${texts.numbersName[adult]}`}
        items={optionsRelationWithAdult}
        testID="relation_adult_status"
      />
    </Question>
  ));
};

const Details = () => {
  const dispatch = useAppDispatch();
  // The loading state also disables the submit button, so the form cannot be sent before the
  // address has had its chance to arrive.
  const history = useLoad(requestAddressHistory, false);
  // With no address in the store the first entry is undefined, and prefillOf then returns three
  // empty strings. A field is locked only if its prefilled value is not empty: with a postcode and
  // a street but no town, the renter types just the town.
  const prefill = prefillOf(useAppSelector((state) => state.addressHistory.addresses[0]));

  // The list replaces this page in the navigation history, so going back from the quotes does not
  // land on the form that was just sent. The promise returned by dispatch goes to the Form, and
  // SendingOverlay sits inside the same Form to follow its progress.
  return (
    <Form
      name={quoteForm}
      initial={prefill}
      onSubmit={(values) => dispatch(requestUrbanJungleSuggestionRequest(toUrbanJungleRequest(values)))}
      onSuccess={() => dispatch(replace('/services/contents_insurance/service-policies'))}
    >
      <QuotePage
        title={serviceCommon.yourPersonalDetails}
        footer={<SubmitButton text={CTA.getAQuote} disabled={history.isLoading} />}
      >
        {/* Without the history, whose failure has its toast, the renter types the address. */}
        <Loadable {...history} error="">
          <Panel>
            {addressFields.map((field) => (
              <Field
                key={field.name}
                control={Input}
                {...field}
                {...required}
                // Only trims a street or a town.
                formatOnBlur={formatPostcode}
                disabled={prefill[field.name] !== ''}
                testID={field.name}
              />
            ))}
          </Panel>
          <Panel>
            <Field
              name="rentingHouseStatus"
              control={Select}
              {...select}
              label={texts.areYouRentingOrOwningThisHouse}
              items={optionsRentingHouse}
              testID="renting_house_status"
            />
          </Panel>
          <Question title={texts.howManyOtherAdultsDoYouLiveWith}>
            <Field
              name="noAdultStatus"
              control={Select}
              {...select}
              label={texts.numberOfAdults}
              items={optionsNoAdult}
              testID="no_adult_status"
            />
          </Question>
          <Relations />
          <Question title={texts.whoDoYouWantToCoverOnThePolicy}>
            <Field
              name="adultToCover"
              control={Select}
              {...select}
              label={texts.adultsToCover}
              items={optionsAdultToCover}
              testID="adult_to_cover"
            />
          </Question>
        </Loadable>
      </QuotePage>
      <SendingOverlay />
    </Form>
  );
};

/**
 * The guard encloses Details from outside, so the address history is not requested before consent
 * has been given.
 */
export default function UrbanJungleDetail() {
  return (
    <AfterConsent>
      <Details />
    </AfterConsent>
  );
}
