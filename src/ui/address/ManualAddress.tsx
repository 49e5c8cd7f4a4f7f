import { Image, StyleSheet } from 'react-native';
import houseBird from '@/assets/pictures/address/house-bird.png';
import { Form } from '@/core/forms/Form';
import { formName } from '@/core/forms/forms';
import { CTA } from '@/core/texts/CTA';
import { addressErrors } from '@/core/texts/addresses';
import { validate } from '@/core/validation/addressValidation';
import { toPostalAddress } from '@/state/shared/addresses/format';
import type { AnyAddress } from '@/state/shared/addresses/format';
import type { PostalAddress } from '@/state/types/address';
import { Button } from '@/ui/Button';
import { SubmitButton } from '@/ui/forms/SubmitButton';
import { Loadable, nothingToLoad } from '@/ui/loading/Loadable';
import { FlowPage } from '@/ui/page/FlowPage';
import type { FlowFrameProps } from '@/ui/page/FlowPage';
import { AddressFields } from './AddressFields';
import { postcodeSearch as texts } from './texts';

const manualAddress = formName<PostalAddress>('ManualAddress');

type Props<Result> = FlowFrameProps & {
  /** Fills the form: a lookup result, a history entry or what was submitted before. */
  address?: AnyAddress | null;
  /** The `useLoad` result for `address`. */
  page?: { isLoading: boolean; error: string; onRetry: () => unknown };
  onSubmit: (address: PostalAddress) => Result;
  /** Called once `onSubmit` has resolved, while the form is still mounted. */
  onSuccess?: (result: Awaited<Result>) => unknown;
  buttonText?: string;
  buttonTestID?: string;
  /** Shows the link "Search by postcode instead". */
  onSearch?: () => unknown;
  searchTestID?: string;
};

const styles = StyleSheet.create({ picture: { alignSelf: 'center', width: 240, height: 180, marginTop: 8 } });

const validateAddress = (values: PostalAddress) => validate(values, { translations: addressErrors });

/** The step of a flow in which an address is checked or typed. It saves nothing itself. */
export const ManualAddress = <Result,>(props: Props<Result>) => {
  const { address, page = nothingToLoad, onSubmit, onSuccess, ...rest } = props;
  const { buttonText = CTA.continue, buttonTestID, onSearch, searchTestID, ...frame } = rest;
  const initial = toPostalAddress(address);
  const isReady = !page.isLoading && !page.error;
  return (
    <Form
      name={manualAddress}
      initial={initial}
      validate={validateAddress}
      onSubmit={(values: PostalAddress) => onSubmit(toPostalAddress(values))}
      onSuccess={onSuccess}
    >
      <FlowPage {...frame} footer={isReady && <SubmitButton text={buttonText} testID={buttonTestID} />}>
        <Loadable {...page}>
          <AddressFields form={manualAddress} initial={initial} />
          {onSearch && <Button type="tertiary" text={texts.searchInstead} onPress={onSearch} testID={searchTestID} />}
          <Image source={houseBird} alt="" style={styles.picture} />
        </Loadable>
      </FlowPage>
    </Form>
  );
};
