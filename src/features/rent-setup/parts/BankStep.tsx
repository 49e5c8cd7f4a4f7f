import { useState } from 'react';
import type { ReactNode } from 'react';
import { Image, View } from 'react-native';
import banksPicture from '@/assets/pictures/rent-setup/choose-bank.png';
import openBanking from '@/assets/pictures/rent-setup/open-banking.png';
import { useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { errors } from '@/core/texts/errors';
import { OpenBankingConnector } from '@/features/banks/shared/OpenBankingConnector';
import { BankLogo } from '@/ui/BankLogo';
import { Button } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { P, PrimaryText } from '@/ui/Text';
import { FlowPage } from '@/ui/page/FlowPage';
import { createStyles } from '@/ui/theme';
import { bank as texts, rentPayments } from '../texts';
import { ChoiceCard } from './ChoiceCard';
import { SetupPage } from './SetupPage';
import type { Frame, Load } from './SetupPage';

type Props = {
  frame: Frame;
  load: Load;
  /** Where a newly linked bank leads, with "[ID]" for its id. */
  successUrl: string;
  /** What a renter without a bank is told. */
  explanation: { notice: string; question: string; answer: string; button: string };
  privacy: ReactNode;
  initialId?: string | null;
  onReconnect: (id: string) => void;
  onContinue: (id: string) => unknown;
};

const useStyles = createStyles((theme) => ({
  list: { gap: 12 },
  panel: { gap: 8, marginBottom: 16, padding: 16, borderRadius: 8, backgroundColor: theme.cream },
  picture: { alignSelf: 'center', width: 200, height: 150 },
  connector: { flex: 1 },
}));

const AddBankAccount = ({ frame, successUrl, explanation, privacy }: Props) => {
  const styles = useStyles();
  return (
    <FlowPage
      {...frame}
      title={texts.addYourBankAccount}
      backText={rentPayments}
      message={{ text: explanation.notice }}
      footer={
        <View style={styles.connector}>
          <OpenBankingConnector
            text={explanation.button}
            testID="add-another-bank"
            fontSize={16}
            successUrl={successUrl}
          />
        </View>
      }
    >
      <View style={styles.panel}>
        <Heading level={2} as={PrimaryText} black>
          {explanation.question}
        </Heading>
        <P small>{explanation.answer}</P>
        <Image source={openBanking} alt="" style={styles.picture} />
      </View>
      {privacy}
    </FlowPage>
  );
};

/** Asks which bank pays the rent. Only one that works can be chosen; a renter without any is asked to link one. */
export const BankStep = (props: Props) => {
  const { frame, load, successUrl, initialId, onReconnect, onContinue } = props;
  const styles = useStyles();
  const banks = useAppSelector((state) => state.plaidConnections.data);
  const [chosenId, setChosenId] = useState(initialId ?? '');
  const canContinue = banks.some(({ id, status }) => id === chosenId && status === 'ACTIVE');

  if (!load.isLoading && !load.error && banks.length === 0) return <AddBankAccount {...props} />;
  return (
    <SetupPage
      {...frame}
      load={load}
      title={texts.whichBankAccount}
      picture={banksPicture}
      footer={
        <Button
          text={CTA.continue}
          testID="continue-button"
          disabled={!canContinue}
          onPress={() => onContinue(chosenId)}
        />
      }
    >
      <View role="group" aria-label={texts.whichBankAccount} style={styles.list}>
        {banks.map(({ id, name = '', logo = '', status }) => (
          <ChoiceCard
            key={id}
            icon={<BankLogo logo={logo} />}
            title={name}
            error={status === 'ACTIVE' ? undefined : errors.needsReconnect}
            isChosen={id === chosenId}
            onPress={() => (status === 'ACTIVE' ? setChosenId(id) : onReconnect(id))}
            testID="connected-bank"
            titleTestID="connected-bank-name"
          />
        ))}
      </View>
      <OpenBankingConnector
        type="light"
        border
        text={texts.addAnotherBank}
        testID="add-another-bank"
        height="medium"
        iconSize={19}
        fontSize={14}
        mt={16}
        successUrl={successUrl}
      />
    </SetupPage>
  );
};
