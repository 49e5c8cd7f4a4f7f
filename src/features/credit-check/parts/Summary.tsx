import { StyleSheet, View } from 'react-native';
import { describeUser, detailLabels, formatCCHistoryAnswer } from '@/core/domain/personalDetails';
import { useAppSelector } from '@/core/store';
import type { AdverseCredit } from '@/state/shared/session/api';
import { FontIcon } from '@/ui/FontIcon';
import { Heading } from '@/ui/Heading';
import { P, Subtitle } from '@/ui/Text';
import { useTheme } from '@/ui/theme';
import { CreditScoreBar } from '../shared/CreditScoreBar';
import { overview as texts } from '../texts';
import { InformationalBoard } from './InformationalBoard';

const results = [
  ['activeCCJ', 'credit-check-active-ccjs'],
  ['satisfiedCCJ', 'credit-check-satisfied-ccjs'],
  ['lastCheck', 'credit-check-check-date'],
  ['insolvency', 'credit-check-insolvency'],
] as const;

const styles = StyleSheet.create({
  summary: { gap: 24, marginTop: 16 },
  results: { gap: 12 },
  details: { gap: 4, paddingBottom: 12 },
});

/** The check's band, the details that it used, and its figures. A check without a band is only submitted. */
export const Summary = ({ adverse }: { adverse?: Partial<AdverseCredit> | null }) => {
  const theme = useTheme();
  const check = useAppSelector((state) => state.creditCheck.data);
  const { fullName, dateOfBirth, phone, nationality } = describeUser(useAppSelector((state) => state.auth.user));
  const isComplete = Boolean(check.creditScoreRate);
  const birthDate = dateOfBirth.isValidValue ? dateOfBirth.value : '';
  const rows = [
    {
      label: texts.status,
      value: isComplete ? texts.complete : texts.submitted,
      testID: 'cc-status',
      icon: <FontIcon name="tick-circle" color={theme.success} />,
    },
    { label: detailLabels.name, value: fullName, testID: 'credit-check-user-name' },
    { label: detailLabels.dateOfBirth, value: birthDate, testID: 'credit-check-date-of-birth' },
    { label: detailLabels.phone, value: phone, testID: 'credit-check-phone' },
    { label: detailLabels.nationality, value: nationality, testID: 'nationality' },
    {
      label: detailLabels.adverse,
      value: formatCCHistoryAnswer(adverse?.isAdverseCreditDetails),
      testID: 'adverse-cc',
    },
  ];
  return (
    <View style={styles.summary}>
      {isComplete && <CreditScoreBar dark withDivider={false} creditScore={check} />}
      <InformationalBoard data={rows}>
        {adverse?.isAdverseCreditDetails ? (
          <View style={styles.details}>
            <P small bold>
              {texts.details}
            </P>
            <P small>{adverse.adverseCreditDetailsDescription}</P>
          </View>
        ) : null}
      </InformationalBoard>
      {isComplete ? (
        <View style={styles.results}>
          <Heading level={2} as={Subtitle} bold>
            {texts.results}
          </Heading>
          <InformationalBoard
            data={results.map(([key, testID]) => ({ label: texts[key], value: check[key], testID }))}
          />
        </View>
      ) : (
        <P>{texts.submittedNote}</P>
      )}
    </View>
  );
};
