/*
 * Holds the two dialogs around a credit check: one to choose between several matching addresses
 * before it, one to show the score after it. Neither runs the check: a choice is handed to
 * `onChoose`, and the passed dialog leaves the page through the router. Visibility comes from the
 * props, with the match dialog open for as long as its list isn't empty.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { addressToString } from '@/core/domain/formatAddress';
import { replace } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { FINANCE_SCORE_PATH } from '@/state/shared/premium/paths';
import { Button } from '@/ui/Button';
import { AddressChoice } from '@/ui/address/AddressChoice';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';
import type { AddressesBody } from '../api';
import { ScoreCard } from '../parts/ScoreCard';
import { destinationOf } from './rules';
import { check as texts, hub } from './texts';

const styles = StyleSheet.create({ choice: { gap: 20 }, score: { paddingBottom: 20 } });

type MatchProps = { matches: AddressesBody[]; onChoose: (match: AddressesBody) => unknown; onCancel: () => void };

/**
 * The choice is kept here until it is confirmed, so picking an address doesn't yet start anything.
 */
const MatchChoice = ({ matches, onChoose }: Omit<MatchProps, 'onCancel'>) => {
  // Holds an option's id, which is the index as a string. The first one is '0', a non-empty string
  // and so truthy, which is why `!chosen` enables the button for it too.
  const [chosen, setChosen] = useState<string>();
  // The matches carry no id, so their position serves as one. `Number(chosen)` turns it back: '1'
  // gives `matches[1]`, with its previous addresses included.
  const options = matches.map(({ currentAddress }, index) => ({
    id: `${index}`,
    addressLine: addressToString(currentAddress),
  }));
  return (
    <View style={styles.choice}>
      <AddressChoice label={texts.chooseTitle} options={options} value={chosen} onChange={setChosen} />
      <Button text={texts.confirmAddress} disabled={!chosen} onPress={() => onChoose(matches[Number(chosen)])} />
    </View>
  );
};

/** Open while there are matches to choose from. */
export const MatchDialog = ({ onCancel, ...choice }: MatchProps) => (
  <ConfirmationDialog
    isVisible={choice.matches.length > 0}
    title={texts.chooseTitle}
    text={texts.chooseText}
    onRequestClose={onCancel}
    buttons={[{ type: 'tertiary', text: CTA.cancel, onPress: onCancel }]}
  >
    <MatchChoice {...choice} />
  </ConfirmationDialog>
);

export const PassedDialog = ({ isVisible, score }: { isVisible: boolean; score?: number }) => {
  const dispatch = useAppDispatch();
  const destination = useAppSelector((state) => destinationOf(state.dovrelPremium.commingFromCardDG));
  // The wording follows the same destination the button opens, so the two can't disagree.
  // `replace` puts that page in place of the current history entry.
  const text = destination === FINANCE_SCORE_PATH ? hub.seeFinanceScore : hub.seeInsights;
  return (
    <ConfirmationDialog
      isVisible={isVisible}
      title={texts.passed}
      buttons={[{ text, onPress: () => dispatch(replace(destination)) }]}
    >
      <View style={styles.score}>
        <ScoreCard score={score} />
      </View>
    </ConfirmationDialog>
  );
};
