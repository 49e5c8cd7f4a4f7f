import { View } from 'react-native';
import notSupplied from '@/assets/pictures/success-screens/references/not-supply.png';
import sent from '@/assets/pictures/success-screens/references/success.png';
import { path } from '@/core/navigation/match';
import { useQuery } from '@/core/navigation/query';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { Background } from '@/features/leasecard/shared/Background';
import { SuccessImageScreen } from '@/features/leasecard/shared/SuccessImageScreen';
import { Redirect } from '@/ui/Routes';
import { LinkText, P, UppercaseTitle } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import { useKnownStatuses } from './statuses';
import { allDone, greatAllDone, reference } from '../texts';

const kinds = {
  landlord: {
    slice: 'landlordReference',
    section: 'landlord_reference',
    currentStep: 'landlord-references',
  },
  employer: {
    slice: 'employerReference',
    section: 'employer_reference',
    currentStep: 'employer-references',
  },
} as const;

type Kind = keyof typeof kinds;

const useStyles = createStyles((theme) => ({
  referee: { gap: 8, paddingHorizontal: theme.constants.safeArea, paddingBottom: 20 },
  email: { color: theme.blackLight },
}));

type RefereeProps = { kind: Kind; id?: string; email: string };

const Referee = ({ kind, id = '', email }: RefereeProps) => {
  const styles = useStyles();
  return (
    <View style={styles.referee}>
      <UppercaseTitle>{reference.emailSentTo}</UppercaseTitle>
      <P style={styles.email}>{email}</P>
      <LinkText href={path('/references/:kind/:id/edit-referee', { kind, id })}>{reference[kind].edit}</LinkText>
    </View>
  );
};

/** A reference was asked for, or the renter has said why there is none. */
export const ReferenceSuccess = ({ kind }: { kind: Kind }) => {
  const { type } = useQuery();
  const { slice, section, currentStep } = kinds[kind];
  const { id, referee } = useAppSelector((state) => state[slice].referenceInfo);

  const { isLoading } = useKnownStatuses();
  const page = { isLoading, section, currentStep, buttonProps: { text: CTA.continue } } as const;
  if (type !== 'DONE') {
    const texts = type === 'NOT_SUPPLY' ? { title: allDone, description: reference[kind].notSupplied } : {};
    return <SuccessImageScreen {...page} {...texts} background={<Background source={notSupplied} />} />;
  }
  if (!referee?.email) return <Redirect to={LEASECARD_TAB} />;
  return (
    <SuccessImageScreen
      {...page}
      preTitle={greatAllDone}
      secondaryTitle={`${reference[kind].sentTo} ${referee.firstName} ${referee.lastName}`}
      background={<Background source={sent} />}
    >
      <Referee kind={kind} id={id} email={referee.email} />
    </SuccessImageScreen>
  );
};
