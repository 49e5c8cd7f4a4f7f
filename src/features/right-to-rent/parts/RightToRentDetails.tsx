import { StyleSheet, View } from 'react-native';
import { push } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ChangeEvidence } from '@/features/identity/shared/ChangeEvidence';
import { DetailRow } from '@/features/identity/shared/DetailRow';
import { Button } from '@/ui/Button';
import type { ButtonProps } from '@/ui/Button';
import { ExplanationBlock } from '@/ui/forms/ExplanationBlock';
import { Section } from '@/ui/forms/rows/Section';
import { Redirect } from '@/ui/Routes';
import { documentTextsOf, getEvidence } from '../rules';
import { details as texts } from '../texts';
import { BlockTitle, ReadyToVerify } from './ReadyToVerify';
import { AccessRow, EvidenceRows, SentDocuments } from './rows';
import type { CheckProps } from './rows';

const CHOOSE_ID = '/right-to-rent/choose-id-verification';

const styles = StyleSheet.create({ documents: { gap: 8, marginBottom: 20 } });

const GoButton = ({ to, ...button }: Omit<ButtonProps, 'onPress'> & { to: string }) => {
  const dispatch = useAppDispatch();
  return <Button {...button} onPress={() => dispatch(push(to))} />;
};

const NotValidProof = ({ check }: CheckProps) => (
  <>
    <Section hasTopMargin>
      <DetailRow label={texts.evidence} value={getEvidence(check)} />
    </Section>
    <GoButton type="error" text={texts.chooseAnother} to={CHOOSE_ID} />
  </>
);

const Verification = () => (
  <Section>
    <AccessRow />
  </Section>
);

const Verified = ({ check }: CheckProps) => {
  const isInAgentReview = useAppSelector(({ rightToRent: { requests } }) =>
    [...requests.active, ...requests.pending, ...requests.declined].some(
      ({ status }) => status === 'READY_TO_COMPLETE',
    ),
  );
  const isManual = check.type === 'MANUAL';
  return (
    <>
      <Section>
        <EvidenceRows check={check} />
        <DetailRow label={texts.status} value={isInAgentReview ? texts.inAgentReview : texts.pass} />
        <AccessRow />
        <DetailRow label={texts.shareCode} value={check.metadata?.rtrSharecode || '-'} />
      </Section>
      {check.documents?.length ? (
        <View style={styles.documents}>
          <BlockTitle>{documentTextsOf(check).title}</BlockTitle>
          <SentDocuments check={check} />
        </View>
      ) : null}
      {isManual && <ExplanationBlock text={texts.noPhotoId} mt={0} mb={20} />}
      <ChangeEvidence text={isManual ? texts.resubmit : undefined} warning={texts.confirmUpdate} to={CHOOSE_ID} />
    </>
  );
};

/** The block under the overview's status panel. */
export const RightToRentDetails = ({ check }: CheckProps) => {
  if (check.isInternational) return <NotValidProof check={check} />;
  switch (check.status) {
    case 'NO':
    case 'NOT_STARTED':
    case 'IN_PROGRESS':
      return <Redirect to={CHOOSE_ID} />;
    case 'VERIFICATION':
      return <Verification />;
    case 'READY_TO_VERIFY':
      return <ReadyToVerify check={check} />;
    case 'VERIFIED':
      return <Verified check={check} />;
    case 'BLOCKED':
      return <GoButton type="secondary" text={texts.getHelp} to="/help" />;
    default:
      return null;
  }
};
