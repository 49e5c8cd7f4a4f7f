/*
 * Ends the income and savings flows with a page that depends on how the figures were verified. The
 * path tells savings from income, the query names the verification method, and the navigation
 * state brings the number of jobs and the source. The texts hook turns these and the store's
 * statuses into props, with the monthly figure as the title of a bank result. The screen spreads
 * the texts, then the statuses, then sets its own props, and that order matters because later
 * props win.
 */
import { View } from 'react-native';
import manual from '@/assets/pictures/success-screens/income/manual/success.png';
import usual from '@/assets/pictures/success-screens/income/success.png';
import { pounds } from '@/core/formatters';
import { backTo, push } from '@/core/navigation/actions';
import { useLocation, useNavigationState, useQuery } from '@/core/navigation/query';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { Background } from '@/features/leasecard/shared/Background';
import { SuccessImageScreen } from '@/features/leasecard/shared/SuccessImageScreen';
import { useIncomeRedirect } from '@/state/shared/income/useIncomeRedirect';
import { rentAffordabilitySelector } from '@/state/shared/statuses/selectors';
import { Button } from '@/ui/Button';
import { P, PrimaryTitle } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import { useRefreshedStatuses } from '../parts/statuses';
import { greatAllDone, income } from '../texts';

/**
 * Read from the navigation state, by the texts hook for the source and by the screen for the
 * number of jobs.
 */
type Handed = {
  /** How many sources of income the renter said they have. */
  jobsAmount: number;
  source: string;
};

const useStyles = createStyles((theme) => ({
  amount: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
  value: { fontSize: 44, lineHeight: 52, fontVariant: ['tabular-nums'] },
  frequency: { fontSize: 22, lineHeight: 30, color: theme.textColor },
}));

/**
 * Sets the figure and the smaller "/month" on one baseline. The row wraps when the two don't fit
 * side by side.
 */
const Amount = ({ amount }: { amount: number }) => {
  const styles = useStyles();
  return (
    <View style={styles.amount}>
      <PrimaryTitle testID="complete-income-value" style={styles.value}>
        {pounds(amount)}
      </PrimaryTitle>
      <P testID="complete-income-frequency" style={styles.frequency}>
        {income.frequency}
      </P>
    </View>
  );
};

/** The page's texts, by verification method. */
const useTexts = (isSavings: boolean) => {
  const { verificationType } = useQuery();
  const { source } = useNavigationState<Handed>();
  const isGuarantor = useAppSelector((state) => state.statuses.passport.isGuarantor);
  const amount = useAppSelector(rentAffordabilitySelector);
  switch (verificationType) {
    case 'MANUAL':
      // A guarantor is told about the email, except on the income path with the source 'STUDENT'.
      // On the savings path the source makes no difference.
      return {
        preTitle: greatAllDone,
        secondaryTitle: isSavings ? income.manualTextSavings : income.manualTextIncome,
        description: isGuarantor && (isSavings || source !== 'STUDENT') ? income.manualGuarantorDescription : undefined,
      };
    // An amount of 0 counts as missing too, so the page never says that the renter can afford
    // nothing.
    case 'BANK':
      // There is no calculated figure to show yet.
      if (!amount) return { preTitle: greatAllDone };
      return {
        preTitle: isGuarantor ? income.bankGuarantorPreTitle : income.bankPreTitle,
        customTitle: <Amount amount={amount} />,
        description: income.bankDescription,
      };
    case 'SELF_CERTIFIED':
      return { secondaryTitle: income.manualTextSC, description: income.manualDescriptionSC };
    // An unknown or absent method adds no texts; the picture and the button still appear.
    default:
      return {};
  }
};

/** Income or savings were submitted. */
export default function IncomeSuccessScreen() {
  const dispatch = useAppDispatch();
  const statuses = useRefreshedStatuses();
  // Chooses the section, the manual text and the way out: savings go back to the leasecard tab,
  // income follows the redirect.
  const isSavings = useLocation().pathname.includes('savings');
  const texts = useTexts(isSavings);
  const { verificationType } = useQuery();
  // The button for another income needs at least two jobs: with 1, or with the default of 0, it
  // stays away.
  const { jobsAmount = 0 } = useNavigationState<Handed>();
  const followRedirect = useIncomeRedirect();
  // Keeps the usual picture for a self-certified renter even when the method is 'MANUAL'.
  const isSelfCertified = useAppSelector((state) => state.auth.user.selfCertified);
  return (
    <SuccessImageScreen
      {...texts}
      {...statuses}
      // Only a bank's result is read from the statuses.
      error={verificationType === 'BANK' ? statuses.error : ''}
      background={<Background source={verificationType === 'MANUAL' && !isSelfCertified ? manual : usual} />}
      section={isSavings ? 'savings' : 'income'}
      buttonProps={{ text: CTA.continue }}
      goNextCustom={isSavings ? () => dispatch(backTo(LEASECARD_TAB)) : followRedirect}
      additionalButtons={
        jobsAmount > 1 && (
          <Button
            type="tertiary"
            text={income.addAnotherIncome}
            onPress={() => dispatch(push('/income', { employmentType: 'EMPLOYED' }))}
          />
        )
      }
    />
  );
}
