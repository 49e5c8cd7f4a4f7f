import type { ReactNode } from 'react';
import { View } from 'react-native';
import { addressToString } from '@/core/domain/formatAddress';
import { constants } from '@/core/theme';
import { Divider } from '@/ui/Divider';
import { Heading } from '@/ui/Heading';
import { Caption, P, PrimaryText, UppercaseTitle } from '@/ui/Text';
import { List } from '@/ui/lists/List';
import { createStyles } from '@/ui/theme';
import type { Bank } from '../bankPage';
import { bankPage as texts } from '../texts';

const ADDRESS_PARTS = ['street', 'line1', 'line2', 'line3', 'town', 'postCode', 'countryCode'] as const;

const useStyles = createStyles((theme) => ({
  section: { marginTop: 32, marginHorizontal: -constants.safeArea },
  inset: { paddingHorizontal: constants.safeArea },
  content: { backgroundColor: theme.white },
  item: { gap: 12, paddingVertical: 16 },
  line: { borderTopWidth: 1, borderTopColor: theme.divider },
  pieces: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  half: { minWidth: '50%', maxWidth: '100%', paddingRight: 16 },
  full: { width: '100%' },
}));

const InfoSection = ({ title, children }: { title: string; children: ReactNode }) => {
  const styles = useStyles();
  return (
    <View style={styles.section}>
      <Heading level={2} as={UppercaseTitle} style={styles.inset}>
        {title}
      </Heading>
      <Divider mt={8} />
      <View style={[styles.content, styles.inset]}>{children}</View>
      <Divider />
    </View>
  );
};

const InfoItem = ({ title, noBorder, children }: { title?: string; noBorder: boolean; children: ReactNode }) => {
  const styles = useStyles();
  return (
    <View style={[styles.item, !noBorder && styles.line]}>
      {title ? (
        <PrimaryText bold black>
          {title}
        </PrimaryText>
      ) : null}
      <View style={styles.pieces}>{children}</View>
    </View>
  );
};

type PieceProps = { caption: string; value?: string; valueTestID: string; full?: boolean };

const InfoPiece = ({ caption, value, valueTestID, full }: PieceProps) => {
  const styles = useStyles();
  return (
    <View style={full ? styles.full : styles.half}>
      <Caption>{caption}</Caption>
      <P testID={valueTestID} black>
        {value || '-'}
      </P>
    </View>
  );
};

/** What the bank reported about the account holder and the accounts. */
export const BankDetails = ({ bank, isTracking }: { bank: Bank; isTracking: boolean }) => {
  const accounts = bank.accounts ?? [];
  const address = addressToString(bank.addresses?.[0] ?? {}, ADDRESS_PARTS);
  return (
    <>
      {isTracking && (
        <InfoSection title={texts.history}>
          <List dark items={[texts.usedForTracking]} mt={16} itemMarginBottom={16} />
        </InfoSection>
      )}
      <InfoSection title={texts.holder}>
        <InfoItem noBorder title={bank.namesStrings?.[0]}>
          <InfoPiece caption={texts.phone} value={bank.phonesStrings?.[0]} valueTestID="bank-details-phone" />
          <InfoPiece
            caption={texts.accountCount}
            value={String(accounts.length)}
            valueTestID="bank-details-number-of-accounts"
          />
          <InfoPiece full caption={texts.email} value={bank.emailsStrings?.[0]} valueTestID="bank-details-email" />
          <InfoPiece full caption={texts.address} value={address} valueTestID="bank-details-address" />
        </InfoItem>
      </InfoSection>
      {accounts.length > 0 && (
        <InfoSection title={texts.accounts}>
          {accounts.map(({ name, bic, sortCode }, index) => (
            <InfoItem key={index} title={name} noBorder={index === 0}>
              <InfoPiece caption={texts.accountNumber} value={bic} valueTestID="bank-details-account-number" />
              <InfoPiece caption={texts.sortCode} value={sortCode} valueTestID="bank-details-account-sort-code" />
            </InfoItem>
          ))}
        </InfoSection>
      )}
    </>
  );
};
