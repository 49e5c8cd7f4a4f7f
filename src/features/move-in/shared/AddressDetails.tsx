/*
 * Shows an address in a form inside a step page, where it can be checked, completed or typed from
 * scratch. The caller supplies the initial address, its load state and the submit and success
 * handlers, and `validateAddressDetailsForm` supplies the rules. The load state is passed to
 * `Loadable` around the fields, and the footer is withheld while it reports loading or an error.
 * Once the fields mount, an address that already has content is marked as touched.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { COUNTRIES_LIST } from '@/core/domain/countries';
import { Form, fieldOf, trim } from '@/core/forms/Form';
import { formName, touch } from '@/core/forms/forms';
import { formatPostcode } from '@/core/formatters';
import { useAppDispatch } from '@/core/store';
import { useOnMount } from '@/core/useOnMount';
import type { WholeAddress } from '@/state/shared/addresses/format';
import { Loadable } from '@/ui/loading/Loadable';
import { StepPage } from '@/ui/page/StepPage';
import { P } from '@/ui/Text';
import { Input } from '@/ui/forms/Input';
import { MonthYearPicker } from '@/ui/forms/MonthYearPicker';
import { Select } from '@/ui/forms/Select';
import { addressDetails as texts } from '../texts';
import { validateAddressDetailsForm } from './validateAddressDetailsForm';

/** The form for an address; one at a time. */
export const addressDetails = formName<WholeAddress>('AddressDetails');

const AddressField = fieldOf<WholeAddress>();

type Props<Result> = {
  /** The initial values. */
  addressData: WholeAddress;
  /**
   * Its result, awaited if it is a promise, is what `onSuccess` receives.
   */
  onSubmit: (address: WholeAddress) => Result;
  /** Called after saving, while the form is still mounted. */
  onSuccess?: (result: Awaited<Result>) => unknown;
  /** The `useLoad` result for `addressData`. */
  page?: { isLoading: boolean; error: string; onRetry: () => unknown };
  /** Opens the search for an address. */
  goBack: () => unknown;
  onClose: () => unknown;
  /** Asks since when the renter has lived there. */
  withPeriod?: boolean;
  /** Rendered inside the form, so it can call `useForm()`. */
  pageFooter?: ReactNode;
  /** Space above the header. */
  pt?: number;
  withPH?: boolean;
  whiteBackground?: boolean;
};

/**
 * The order here is the order on the screen. `id` only ends the test ID, so `district` is found as
 * `address-details-county`; the keys other than `name` and `id` are spread onto the field. `as
 * const` keeps the names literal, so that each can index `texts.fields` and `texts.placeholders`.
 * The validator has its own list of required fields, so a change to `isRequired` needs a matching
 * one there.
 */
const fields = [
  { name: 'flat', id: 'flat-number' },
  { name: 'houseNumber', id: 'house-number' },
  { name: 'houseName', id: 'house-name' },
  { name: 'street', id: 'street', isRequired: true, autoComplete: 'address-line1' },
  { name: 'district', id: 'county', autoComplete: 'address-level1' },
  { name: 'town', id: 'town', isRequired: true, autoComplete: 'address-level2' },
] as const;

/**
 * Grows into the free space and aligns the subtitle to its end. It may also shrink, so that a long
 * subtitle does not force the width.
 */
const row = { flexDirection: 'row', justifyContent: 'flex-end', flexGrow: 1, flexShrink: 1 } as const;

const Fields = ({ withPeriod, isFilled }: { withPeriod?: boolean; isFilled: boolean }) => {
  const dispatch = useAppDispatch();
  // A lookup result may be incomplete, which would block the form with no visible error.
  useOnMount(() => {
    // Limited to an address that came with a street or a postcode, so that a blank form does not
    // open with errors on fields nobody has reached yet. An address with only a town counts as
    // blank here.
    if (isFilled) dispatch(touch(addressDetails));
  });
  return (
    <View>
      {withPeriod && (
        <MonthYearPicker
          title={texts.whenDidYouMoveTitle}
          monthName="startDate.month"
          yearName="startDate.year"
          monthTestID="credit-check-month"
          yearTestID="credit-check-year"
          pastYearsAmount={72}
        />
      )}
      {fields.map(({ name, id, ...field }) => (
        <AddressField
          key={name}
          {...field}
          name={name}
          control={Input}
          formatOnBlur={trim}
          label={texts.fields[name]}
          placeholder={texts.placeholders[name]}
          testID={`address-details-${id}`}
        />
      ))}
      <AddressField
        name="countryCode"
        control={Select}
        items={COUNTRIES_LIST}
        autoComplete="country"
        isRequired
        label={texts.fields.countryCode}
        testID="address-details-country"
      />
      <AddressField
        name="postCode"
        control={Input}
        formatOnBlur={formatPostcode}
        isRequired
        label={texts.fields.postCode}
        placeholder={texts.placeholders.postCode}
        testID="address-details-postcode"
        autoComplete="postal-code"
      />
    </View>
  );
};

/**
 * The default for `page`, for callers whose address needs no loading: not loading and without an
 * error, so the fields and the footer show at once.
 */
const loaded = { isLoading: false, error: '', onRetry: () => {} };

/** The page on which an address is checked, completed or typed. */
export const AddressDetails = <Result,>(props: Props<Result>) => {
  const { addressData, onSubmit, onSuccess, page = loaded, goBack, onClose, withPeriod, pageFooter, pt = 0 } = props;
  // The footer may hold a submit button, as it does in `AddressForm`, so it must not appear before
  // the address has loaded.
  const isReady = !page.isLoading && !page.error;
  const header = { leftBtnText: texts.leftText, onLeftBtnPress: goBack, onCloseBtnPress: onClose };
  return (
    <Form
      name={addressDetails}
      initial={addressData}
      isTouchedOnEdit
      validate={validateAddressDetailsForm}
      onSubmit={onSubmit}
      onSuccess={onSuccess}
    >
      <StepPage
        header={{ ...header, withHelp: false, whiteHeader: true, pt }}
        pageContent={{
          title: texts.formTitle,
          rightContent: (
            <View style={row}>
              <P small>{texts.formSubTitle}</P>
            </View>
          ),
        }}
        pageFooter={isReady && pageFooter}
        withPH={props.withPH}
        whiteBackground={props.whiteBackground}
      >
        <Loadable {...page}>
          <Fields withPeriod={withPeriod} isFilled={Boolean(addressData.street || addressData.postCode)} />
        </Loadable>
      </StepPage>
    </Form>
  );
};
