import { View } from 'react-native';
import { push } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import type { ReferenceHistoryEntry } from '@/state/types/referenceRecords';
import { Button } from '@/ui/Button';
import type { ButtonProps } from '@/ui/Button';
import { Divider } from '@/ui/Divider';
import { CardContainer } from '@/ui/page/containers';
import { Caption, P, UppercaseTitle } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import { resendNotifyEmail } from '../actions';
import type { Kind } from '../kind';
import { pathsOf } from '../paths';
import { kinds, timeline as texts } from '../texts';

type Props = {
  kind: Kind;
  id: string;
  entry: ReferenceHistoryEntry;
  isLast: boolean;
  /** Where a reminder goes: an earlier step may name a referee who has been replaced since. */
  currentEmail?: string;
};

const useStyles = createStyles((theme) => ({
  group: { gap: 4 },
  message: { gap: 6, marginBottom: 0, padding: 16 },
  error: { color: theme.errorText },
  info: { color: theme.primaryText },
  button: { marginVertical: 0 },
}));

const TeamMessage = ({ type, date, text }: { type: 'error' | 'info'; date: string; text?: string }) => {
  const styles = useStyles();
  return (
    <CardContainer style={styles.message}>
      <P bold testID="admin-message-title" style={styles[type]}>
        {texts.message}
      </P>
      <Caption testID="admin-message-date">{`${texts.sent}: ${date}`}</Caption>
      <P testID="admin-message" black>
        {text}
      </P>
      <P small testID="admin-message-dovrel-team">
        {texts.team}
      </P>
    </CardContainer>
  );
};

const StepButton = (props: ButtonProps) => (
  <Button height="medium" fontSize={14} {...props} style={useStyles().button} />
);

const GoButton = ({ to, ...props }: Omit<ButtonProps, 'onPress'> & { to: string }) => {
  const dispatch = useAppDispatch();
  return <StepButton {...props} onPress={() => dispatch(push(to))} />;
};

const RefereeStep = ({ kind, id, entry: { status, data }, currentEmail }: Props) => {
  const dispatch = useAppDispatch();
  const styles = useStyles();
  const edit = { to: pathsOf(kind, id).editReferee, text: texts.editReferee };
  const resend = () => dispatch(resendNotifyEmail(kind, id, currentEmail ?? data?.email ?? ''));
  return (
    <>
      <View style={styles.group}>
        <UppercaseTitle>{texts.emailSentTo}</UppercaseTitle>
        <P testID={data?.email ? 'senior-work-member' : undefined} black>
          {data?.email}
        </P>
      </View>
      {status === 'PENDING' && (
        <>
          <Divider />
          <P>{texts.notReceived}</P>
          <GoButton {...edit} type="secondary" testID="edit-referee-button" />
          <StepButton type="secondary" text={kinds[kind].resend} testID="resent-request-button" onPress={resend} />
        </>
      )}
      {status === 'ACCEPTED' && <P>{kinds[kind].receivedDescriptionSuccess}</P>}
      {status === 'DECLINED' && (
        <>
          <P>{texts.receivedDescriptionError}</P>
          <GoButton {...edit} testID="edit-reference-button" />
        </>
      )}
    </>
  );
};

/** The way to change whatever our team declined. */
const DeclineAction = ({ kind, id, entry, isLast }: Props) => {
  const { requestAgain, editDetails, editReferee } = pathsOf(kind, id);
  const details = { to: editDetails, testID: 'edit-employment-details-button' };
  switch (entry.data?.declineType) {
    case 'BOTH':
      return isLast && <GoButton to={requestAgain} text={texts.editDetails} testID="edit-details-button" />;
    case 'USER':
      return isLast && <GoButton {...details} text={kinds[kind].editReferenceDetails} />;
    case 'REFEREE':
      return <GoButton to={editReferee} text={texts.editReferee} testID="edit-referee-details-button" />;
    default:
      return <GoButton {...details} text={kinds[kind].sendNewRequest} />;
  }
};

const VerificationStep = (props: Props) => {
  const { status, date, data } = props.entry;
  if (status === 'PENDING') return <P>{kinds[props.kind].verifiedDescription}</P>;
  if (status === 'ACCEPTED') return <P>{texts.verifiedDescriptionSuccess}</P>;
  if (status !== 'DECLINED') return null;
  return (
    <>
      {data?.message ? <TeamMessage type="error" date={date} text={data.message} /> : null}
      <DeclineAction {...props} />
    </>
  );
};

/** What a timeline card explains and offers. */
export const StepContent = (props: Props) => {
  const { step, date, data } = props.entry;
  if (step === 'USER') return <P>{texts.requestedDescription}</P>;
  if (step === 'REFEREE') return <RefereeStep {...props} />;
  if (step === 'VERIFICATION') return <VerificationStep {...props} />;
  return step === 'HISTORY' ? <TeamMessage type="info" date={date} text={data?.reasonForEdit} /> : null;
};
