import { useState } from 'react';
import { View } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { getDays } from '@/core/dateOptions';
import { DATE_FORMAT, formatDate } from '@/core/dates';
import { formatValue } from '@/core/formatters';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { rtDepositApi, stepPath } from '@/state/shared/tracking/session';
import type { RentTransaction } from '@/state/types/rentRecords';
import { BankLogo } from '@/ui/BankLogo';
import { Button } from '@/ui/Button';
import { Error } from '@/ui/Error';
import { Message } from '@/ui/Message';
import { Redirect } from '@/ui/Routes';
import { P, PrimaryText } from '@/ui/Text';
import { TouchableIcon } from '@/ui/TouchableIcon';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';
import { RadioButtonsGroup } from '@/ui/forms/RadioButtonGroup';
import { Select } from '@/ui/forms/Select';
import { FlowPage } from '@/ui/page/FlowPage';
import { cardFrame, createStyles } from '@/ui/theme';
import { ensureBanks } from '../../guidedActions';
import { deposit as texts } from '../../guidedTexts';
import { useGuidedStep } from '../../parts/frames';
import { depositAnswers, depositQuestions } from '../../rules';
import type { DepositQuestions, DepositValues } from '../../rules';
import { tellUsRent } from '../../texts';

const days = getDays();
const yesOrNo = [
  { value: 'YES', label: CTA.yes },
  { value: 'NO', label: CTA.no },
];

const useStyles = createStyles((theme) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 8,
    marginBottom: 28,
    padding: 16,
    ...cardFrame(theme),
  },
  lines: { flex: 1, gap: 2 },
}));

const PickedTransaction = ({ transaction, onEdit }: { transaction: RentTransaction; onEdit: () => unknown }) => {
  const styles = useStyles();
  useLoad(ensureBanks);
  const logo = useAppSelector(
    ({ plaidConnections, rentTrackV3 }) =>
      plaidConnections.data.find(({ id }) => id === rentTrackV3.connectionId)?.logo,
  );
  const { name, amount, timestamp } = transaction;
  return (
    <View style={styles.card}>
      <BankLogo logo={logo ?? ''} />
      <View style={styles.lines}>
        <P bold black>
          {name}
        </P>
        <P small>{`${formatValue(amount / 100)}   ${formatDate(timestamp.slice(0, 10), DATE_FORMAT)}`}</P>
      </View>
      <TouchableIcon label={texts.change} icon="edit" iconSize={20} onPress={onEdit} />
    </View>
  );
};

type QuestionsProps = DepositQuestions & { values: DepositValues; onChange: (values: DepositValues) => void };

const Questions = ({ asks, months, values, onChange }: QuestionsProps) => {
  const inputFor = (name: keyof DepositValues) => ({
    value: values[name] ?? '',
    onChange: (value: unknown) => onChange({ ...values, [name]: value }),
  });
  return (
    <>
      {asks.amount && (
        <RadioButtonsGroup title={texts.doesThisTransaction} options={yesOrNo} input={inputFor('deposit')} mb={28} />
      )}
      {asks.amount && values.deposit === 'NO' && <Error text={texts.thisDoesntLookLike} mt={-16} mb={28} />}
      {asks.month && (
        <RadioButtonsGroup
          title={texts.whichMonthShould}
          options={months.map((value) => ({ value, label: value.slice(0, 3) }))}
          input={inputFor('month')}
          mb={28}
        />
      )}
      {asks.date && (
        <>
          <PrimaryText black>{texts.whichDateShould}</PrimaryText>
          <Select {...tellUsRent.date} isRequired items={days} input={inputFor('day')} />
        </>
      )}
    </>
  );
};

/** After a reload the picked payment is unknown, and once the questions are answered they are gone. */
const PickAgain = () => {
  const connectionId = useAppSelector((state) => state.rentTrackV3.connectionId);
  return <Redirect to={stepPath('TRANSACTION_SELECT', false, connectionId)!} />;
};

/** Asks about a picked payment that doesn't fit the declared rent. */
export const DepositPage = () => {
  const dispatch = useAppDispatch();
  const { frame } = useGuidedStep(texts.back);
  const transaction = useAppSelector((state) => state.rentTrackV3.transactionObj);
  const questions = depositQuestions(useAppSelector((state) => state.rentTrackV3.rtSessionData?.depositPageDetails));
  const isAsked = useAppSelector((state) => state.rentTrackV3.nextStep === 'DEPOSIT_PAGE');
  const [wasAsked] = useState(isAsked);
  const [values, setValues] = useState<DepositValues>({});
  const [isRefused, setRefused] = useState(false);
  const answers = depositAnswers(questions, values);

  if (!transaction || !wasAsked) return <PickAgain />;
  const submit = () =>
    answers?.depositIncluded === false ? setRefused(true) : answers && dispatch(rtDepositApi(answers));
  return (
    <FlowPage
      {...frame}
      title={texts.title}
      footer={<Button text={CTA.continue} testID="get-started-button" disabled={!answers} onPress={submit} />}
    >
      {(['amount', 'month', 'date'] as const).map(
        (name) =>
          questions.asks[name] && (
            <Message key={name} type="error" iconName="info" iconSize={20} text={texts.notices[name]} mt={0} mb={8} />
          ),
      )}
      <PickedTransaction transaction={transaction} onEdit={frame.onBack} />
      <Questions {...questions} values={values} onChange={setValues} />
      <ConfirmationDialog
        isVisible={isRefused}
        title={texts.notRentPayment}
        text={texts.thisTransactionDoesnt}
        buttons={[{ text: CTA.tryAgain, onPress: frame.onBack }]}
      />
    </FlowPage>
  );
};
