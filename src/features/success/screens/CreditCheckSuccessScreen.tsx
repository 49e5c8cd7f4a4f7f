/*
 * Picks one of three endings for the credit check from the query's type, the stored credit score
 * and the renter's self-certified flag. A score with a rate is drawn as a bar unless the type is
 * 'MANUAL'. Otherwise the flag chooses both the texts and the picture, so the two can't disagree.
 */
import { View } from 'react-native';
import verified from '@/assets/pictures/success-screens/credit-check/success.png';
import usual from '@/assets/pictures/success-screens/income/success.png';
import reviewed from '@/assets/pictures/success-screens/rent/success-manual.png';
import { useQuery } from '@/core/navigation/query';
import { useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { constants } from '@/core/theme';
import { CreditScoreBar } from '@/features/credit-check/shared/CreditScoreBar';
import { Background } from '@/features/leasecard/shared/Background';
import { SuccessImageScreen } from '@/features/leasecard/shared/SuccessImageScreen';
import { useKnownStatuses } from '../parts/statuses';
import { creditCheck } from '../texts';

const inset = { paddingHorizontal: constants.safeArea };

/** The credit check has finished or gone to manual review. */
export default function CreditCheckSuccessScreen() {
  const { type } = useQuery();
  const creditScore = useAppSelector((state) => state.statuses.passport.creditCheckState.creditScore);
  const isSelfCertified = useAppSelector((state) => state.auth.user.selfCertified);
  const statuses = useKnownStatuses();
  // The props that all three endings share. "as const" keeps the section a literal type instead of
  // a plain string.
  const page = { ...statuses, section: 'credit_check', buttonProps: { text: CTA.continue } } as const;
  // The app gives every record its figures; only a check that was made has a band.
  if (creditScore?.creditScoreRate && type !== 'MANUAL') {
    return (
      <SuccessImageScreen {...page} {...creditCheck.verified} background={<Background source={verified} />}>
        <View style={inset}>
          <CreditScoreBar dark creditScore={creditScore} testID="credit-check-indicator" />
        </View>
      </SuccessImageScreen>
    );
  }
  // A renter with a rated score also gets here when the type is 'MANUAL', and then sees no bar.
  const texts = isSelfCertified ? creditCheck.selfCertified : creditCheck.review;
  return (
    <SuccessImageScreen {...page} {...texts} background={<Background source={isSelfCertified ? usual : reviewed} />} />
  );
}
