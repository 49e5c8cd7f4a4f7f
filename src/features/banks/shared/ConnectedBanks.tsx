import { Image, View } from 'react-native';
import picture from '@/assets/pictures/bank/no-banks.png';
import { reportUnexpected } from '@/core/api/failures';
import { useLoad } from '@/core/api/useLoad';
import { push } from '@/core/navigation/actions';
import { GROW_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { constants } from '@/core/theme';
import type { ListedConnection } from '@/state/plaidConnections';
import { getConnections } from '@/state/shared/banks/connections';
import { Divider } from '@/ui/Divider';
import { Heading } from '@/ui/Heading';
import { P, PrimaryText, Subtitle } from '@/ui/Text';
import { List } from '@/ui/lists/List';
import { Loadable } from '@/ui/loading/Loadable';
import { CardContainer, WhiteContainer } from '@/ui/page/containers';
import { createStyles } from '@/ui/theme';
import { useWindowFit } from '@/ui/useWindowFit';
import { bankList as texts } from '../texts';
import { BankCard } from './BankCard';
import { OpenBankingConnector } from './OpenBankingConnector';
import type { OpenBankingConnectorProps } from './OpenBankingConnector';
import { bankPagePath } from './paths';

type CardProps = {
  /** A tap on an ACTIVE connection. */
  onBankSelect: (id: string) => unknown;
  /** Replaces the default, which opens the connection's page. */
  onBankEdit?: (id: string) => unknown;
  /** Where a newly linked or reconnected bank leads; may hold "[ID]". */
  successUrl: string;
  /** Where a connection's page returns to. */
  from?: string;
};

type Props = CardProps & {
  /** Lists only the connections that can prove this one of `accountTypes`. */
  savingType?: string;
  shouldSetActiveConnection?: boolean;
};

const useStyles = createStyles(() => ({
  panel: { marginHorizontal: 0, paddingVertical: 24 },
  title: { marginBottom: 16 },
  empty: { paddingVertical: 24, paddingHorizontal: constants.safeArea },
  card: { padding: 20 },
  picture: { alignSelf: 'center', width: 160, height: 120, marginBottom: 12 },
  lead: { marginTop: 16 },
}));

const ConnectionCard = (props: CardProps & { connection: ListedConnection; isFirst: boolean }) => {
  const { connection, isFirst, onBankSelect, onBankEdit, successUrl, from } = props;
  const { id, status, name = '', logo = '', sortCode, bic, usedByRentTracker } = connection;
  const dispatch = useAppDispatch();
  const query = { successUrl: status === 'ACTIVE' ? '' : successUrl, from: from || GROW_TAB };
  return (
    <BankCard
      {...{ status, sortCode, bic }}
      title={name}
      image={logo}
      error={status === 'INITIAL' ? texts.beingSetUp : texts.needsReconnecting}
      proceedText={texts.proceed}
      rtText={texts.lastUsed}
      rtTextShow={!!usedByRentTracker}
      noMargin={isFirst}
      onPress={() => onBankSelect(id)}
      onEdit={() => (onBankEdit ? onBankEdit(id) : dispatch(push(bankPagePath(id, query))))}
    />
  );
};

const SectionTitle = () => (
  <Heading level={2} as={Subtitle} bold style={useStyles().title}>
    {texts.sectionTitle}
  </Heading>
);

const NoBanks = (connector: OpenBankingConnectorProps) => {
  const { isNarrow, isLow } = useWindowFit();
  const styles = useStyles();
  return (
    <View style={styles.empty}>
      <SectionTitle />
      <CardContainer style={styles.card}>
        {!isNarrow && !isLow && <Image source={picture} accessible={false} style={styles.picture} />}
        <PrimaryText bold align="center" testID="no-accounts-connected-title" black>
          {texts.emptyTitle}
        </PrimaryText>
        <P style={styles.lead}>{texts.emptyText}</P>
        <List items={texts.benefits} />
        <Divider mt={12} mb={20} />
        <OpenBankingConnector {...connector} text={texts.add} testID="verify-income-add-bank-account" />
      </CardContainer>
    </View>
  );
};

/** Loads and lists the renter's banks, with a button to add one. It brings its own side padding. */
export const ConnectedBanks = ({ savingType, shouldSetActiveConnection, ...card }: Props) => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const type = savingType || undefined;
  const list = useLoad(getConnections, type);
  const connections = useAppSelector(({ plaidConnections: { data, forSavings } }) => (type ? forSavings : data));
  const connector = {
    successUrl: card.successUrl,
    shouldSetActiveConnection,
    onSuccess: () => void dispatch(getConnections(type)).catch(reportUnexpected),
  };
  return (
    <Loadable {...list}>
      {connections?.length ? (
        <WhiteContainer hasPaddings style={styles.panel}>
          <SectionTitle />
          {connections.map((connection, index) => (
            <ConnectionCard
              key={`${connection.institutionId}_${connection.id}`}
              {...card}
              connection={connection}
              isFirst={index === 0}
            />
          ))}
          <OpenBankingConnector {...connector} type="light" text={texts.addAnother} testID="add-another-bank" mt={12} />
          <Divider mt={12} mb={24} />
          <Heading level={3} as={PrimaryText} bold black>
            {texts.tipsTitle}
          </Heading>
          <List items={texts.tips} itemMarginBottom={8} />
        </WhiteContainer>
      ) : (
        <NoBanks {...connector} />
      )}
    </Loadable>
  );
};
