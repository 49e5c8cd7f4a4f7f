/*
 * Ends the rent section with texts and a picture chosen by the verification type in the query. A
 * callback URL in the query takes over both going on and closing; without one, both handlers are
 * undefined and the shared screen is left to its own behaviour.
 */
import usual from '@/assets/pictures/success-screens/income/success.png';
import reviewed from '@/assets/pictures/success-screens/rent/success-manual.png';
import { replace } from '@/core/navigation/actions';
import { useQuery } from '@/core/navigation/query';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { Background } from '@/features/leasecard/shared/Background';
import { SuccessImageScreen } from '@/features/leasecard/shared/SuccessImageScreen';
import { useRefreshedStatuses } from '../parts/statuses';
import { rent } from '../texts';

/** Rent was declared or verified. */
export default function RentSuccessScreen() {
  const dispatch = useAppDispatch();
  const { isLoading } = useRefreshedStatuses();
  const { verificationType = '', callbackUrl } = useQuery();
  // Looks at the table's own keys only, so a type such as 'toString' gives no texts rather than an
  // inherited function.
  const texts = Object.hasOwn(rent, verificationType) ? rent[verificationType as keyof typeof rent] : {};
  const goBack = callbackUrl ? () => dispatch(replace(callbackUrl)) : undefined;
  return (
    <SuccessImageScreen
      {...texts}
      isLoading={isLoading}
      background={<Background source={verificationType === 'MANUAL' ? reviewed : usual} />}
      section="rent_payments"
      buttonProps={{ text: CTA.continue }}
      goNextCustom={goBack}
      goCloseCustom={goBack}
    />
  );
}
