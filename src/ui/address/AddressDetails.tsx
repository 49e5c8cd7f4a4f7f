import type { ReactNode } from 'react';
import { View } from 'react-native';
import { YEARS_OFFERED } from '@/core/dateOptions';
import { Form } from '@/core/forms/Form';
import { formName } from '@/core/forms/forms';
import type { WholeAddress } from '@/state/shared/addresses/format';
import { Loadable, nothingToLoad } from '@/ui/loading/Loadable';
import { StepPage } from '@/ui/page/StepPage';
import { P } from '@/ui/Text';
import { MonthYearPicker } from '@/ui/forms/MonthYearPicker';
import { AddressFields } from './AddressFields';
import { addressDetails as texts } from './texts';
import { validateAddressDetailsForm } from './validateAddressDetailsForm';

/** The form for an address; one at a time. */
export const addressDetails = formName<WholeAddress>('AddressDetails');

type Props<Result> = {
  /** The initial values. */
  addressData: WholeAddress;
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

const row = { flexDirection: 'row', justifyContent: 'flex-end', flexGrow: 1, flexShrink: 1 } as const;

/** The page on which an address is checked, completed or typed. */
export const AddressDetails = <Result,>(props: Props<Result>) => {
  const {
    addressData,
    onSubmit,
    onSuccess,
    page = nothingToLoad,
    goBack,
    onClose,
    withPeriod,
    pageFooter,
    pt = 0,
  } = props;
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
          {withPeriod && (
            <MonthYearPicker
              title={texts.whenDidYouMoveTitle}
              monthName="startDate.month"
              yearName="startDate.year"
              monthTestID="credit-check-month"
              yearTestID="credit-check-year"
              pastYearsAmount={YEARS_OFFERED}
            />
          )}
          <AddressFields
            form={addressDetails}
            initial={addressData}
            countyName="district"
            townPlaceholder={texts.townPlaceholder}
            isCountryRequired
          />
        </Loadable>
      </StepPage>
    </Form>
  );
};
