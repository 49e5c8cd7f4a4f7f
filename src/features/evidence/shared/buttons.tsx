import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/ui/Button';
import type { ButtonProps } from '@/ui/Button';
import { VerifyCard } from '@/ui/forms/rows/AppCard';
import { bankCard } from '../texts';
import { fileUploadSectionIDs } from './rules';

type Pressed = { onPress: () => unknown };

const styles = StyleSheet.create({ tall: { minHeight: 62, borderRadius: 8, marginVertical: 0 } });

export const TallButton = (props: ButtonProps) => (
  <Button fontSize={14} fontWeight={500} {...props} style={styles.tall} />
);

/** "Verify with Open Banking", for a renter who has a bank connected. */
export const OBButton = ({ onPress }: Pressed) => (
  <TallButton icon="light" text={bankCard.verifyWithOB} onPress={onPress} />
);

/** Turns from open banking to documents. */
export const MVButton = ({ onPress, text = bankCard.provideOtherEvidence }: Pressed & { text?: string }) => (
  <Button
    type="tertiary"
    height="medium"
    fontSize={14}
    text={text}
    testID={fileUploadSectionIDs.uploadExpander}
    onPress={onPress}
  />
);

/** Offers bank evidence to a submitted item without any. `connector` replaces the button when no bank is connected. */
export const BankTransactionsCard = ({ onPress, connector }: Pressed & { connector?: ReactNode }) => (
  <VerifyCard title={bankCard.title} info={bankCard.info} infoIcon="light" infoFontSize={12}>
    {connector || <Button height="medium" fontSize={14} text={bankCard.btnText} onPress={onPress} />}
  </VerifyCard>
);
