/*
 * Lists the credit accounts of a report by group, each as a row that expands to its details. A
 * switch held in local state decides whether closed accounts are listed too. On each render the
 * groups are filtered and reordered from the props, and `useOneOpen` supplies the open state and
 * toggle handler of each row by its key.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { formatDateToSlash } from '@/core/dates';
import { pounds } from '@/core/formatters';
import type { CreditAccount, CreditReport } from '@/state/types/premiumRecords';
import { BankLogo } from '@/ui/BankLogo';
import { Heading } from '@/ui/Heading';
import { P, Subtitle } from '@/ui/Text';
import { ToggleSwitch } from '@/ui/ToggleSwitch';
import { createStyles } from '@/ui/theme';
import { Note } from '../parts/Note';
import { Group } from '../parts/Group';
import { EmptyLine, ExpandableRow, RowCard, ValueLine } from '../parts/rows';
import { accounts as texts } from './texts';
import { useOneOpen } from './useOneOpen';

const useStyles = createStyles(() => ({
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  toggle: { flexDirection: 'row', flexShrink: 1, alignItems: 'center', gap: 8 },
  toggleText: { flexShrink: 1 },
}));

/**
 * Both `null` and a missing `endDate` mean that the account is still open. Any other value counts
 * as closed, without being compared with today.
 */
const isClosed = ({ endDate }: CreditAccount) => endDate !== null && endDate !== undefined;

type ItemProps = { account: CreditAccount; index: number; isOpen: boolean; onToggle: () => void };

/**
 * The rest props are `isOpen` and `onToggle`, handed to the row untouched. A closed account stays
 * readable: it is shaded and its balance line ends with the inactive text.
 */
const AccountItem = ({ account, index, ...toggle }: ItemProps) => {
  const balance = `${texts.currentBalance} ${pounds(account.balance)}`;
  return (
    <ExpandableRow
      {...toggle}
      testID={`bank-box-${index}`}
      title={account.bankName}
      text={isClosed(account) ? `${balance} · ${texts.inactive}` : balance}
      start={<BankLogo logo={account.logo} />}
      isShaded={isClosed(account)}
    >
      <ValueLine label={texts.accountNumber} value={account.accountNumber} />
      <ValueLine label={texts.accountType} value={account.type} />
      <ValueLine label={texts.creditLimit} value={pounds(account.creditLimit)} />
      <ValueLine label={texts.lastUpdateDate} value={formatDateToSlash(account.lastUpdateDate)} />
    </ExpandableRow>
  );
};

export const Account = ({ groups }: { groups: CreditReport['accounts'] }) => {
  const styles = useStyles();
  const toggleOf = useOneOpen();
  const [showsClosed, setShowsClosed] = useState(false);
  // Looks for the key and not its value, so `endDate: null` is enough to offer the switch although
  // `isClosed` treats that account as open.
  const hasSwitch = groups.some((group) => group.linkedAccounts?.some((account) => 'endDate' in account));
  return (
    <>
      <Note text={texts.notice} />
      <View style={styles.head}>
        <Heading level={2} as={Subtitle} bold>
          {texts.accounts}
        </Heading>
        {hasSwitch && (
          <View style={styles.toggle}>
            <P small style={styles.toggleText}>
              {texts.showClosedAccounts}
            </P>
            <ToggleSwitch
              testID="close-switch"
              label={texts.showClosedAccounts}
              enabled={showsClosed}
              onChange={setShowsClosed}
            />
          </View>
        )}
      </View>
      {groups.map(({ type, linkedAccounts }, place) => {
        const all = linkedAccounts ?? [];
        // Open accounts come first, and both parts keep the order of the data. Closed A, open B,
        // open C gives B, C with the switch off and B, C, A with it on.
        const shown = [...all.filter((account) => !isClosed(account)), ...(showsClosed ? all.filter(isClosed) : [])];
        // Drops heading and card together, so a group of closed accounts alone appears only while
        // the switch is on.
        if (!shown.length) return null;
        return (
          <Group key={place} level={3} title={type}>
            <RowCard>
              {shown.map((account, index) => {
                // Masked numbers can repeat across groups.
                const key = `${place}-${index}-${account.accountNumber}`;
                // Closed accounts are appended, so flipping the switch leaves the index, and with
                // it the key, of every open account unchanged.
                return <AccountItem key={key} account={account} index={index} {...toggleOf(key)} />;
              })}
            </RowCard>
          </Group>
        );
      })}
      {!groups.length && (
        <RowCard>
          <EmptyLine text={texts.noAccount} />
        </RowCard>
      )}
    </>
  );
};
