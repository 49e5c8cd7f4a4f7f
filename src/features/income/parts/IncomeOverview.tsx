/*
 * Draws the income list for each stage it can be in: no income declared, nothing entered yet, or
 * one or more incomes. The choice between the bodies is left to the caller, which also supplies
 * the action for adding an income. The last two bodies can lead to the no-income page, through one
 * shared hook, but only the list of incomes asks for confirmation first.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { push } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import type { IncomeItem } from '@/state/incomeDetails';
import { Button, LightButton } from '@/ui/Button';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';
import { Divider } from '@/ui/Divider';
import { FontIcon } from '@/ui/FontIcon';
import { CardContainer } from '@/ui/page/containers';
import { P } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';
import { detailsPath } from '../paths';
import { cardOf } from '../rules';
import { noIncome, overview as texts } from '../texts';
import { IncomeSourceItem } from './IncomeSourceItem';

/* The three bodies of the income list. */

type Props = { onAdd: () => unknown };

const useStyles = createStyles(() => ({
  body: { gap: 12, marginTop: 20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, marginVertical: 8 },
  textBlock: { flex: 1 },
  card: { padding: 20, marginBottom: 0 },
  left: { alignSelf: 'flex-start' },
}));

/**
 * Used both on the page before anything is entered and inside the confirmation dialog, so a change
 * here shows in both. The text block takes the width left by the icon, which makes long text wrap
 * beside it.
 */
const NoIncomeCTABlock = () => {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <FontIcon name="no-income" size={36} color={useTheme().primary} />
      <View style={styles.textBlock}>
        <P bold black>
          {texts.dontHaveIncome}
        </P>
        <P small>{texts.letUsKnow}</P>
      </View>
    </View>
  );
};

/**
 * A hook that returns the handler, so call it in the body of a component and not inside onPress.
 * The handler only opens the page; nothing is declared at this point.
 */
const useDeclareNoIncome = () => {
  const dispatch = useAppDispatch();
  return () => dispatch(push('/income/sources/no-income'));
};

/**
 * The bold question is nested in the paragraph so that both run on as one text. The explicit space
 * between them is needed because JSX drops the line break there.
 */
export const DeclaredNoIncome = ({ onAdd }: Props) => {
  const styles = useStyles();
  return (
    <View style={styles.body}>
      <CardContainer style={styles.card}>
        <P bold black>
          {noIncome.title}
        </P>
      </CardContainer>
      <Divider mt={8} mb={8} />
      <P small black>
        <P small bold black>
          {texts.doHaveIncome}
        </P>{' '}
        {texts.noIncomeText}
      </P>
      <LightButton
        text={texts.addIncome}
        icon="add-circle-outline"
        shouldGrow={false}
        ph={0}
        onPress={onAdd}
        style={styles.left}
      />
    </View>
  );
};

/**
 * Both ways forward are open here. The no-income button goes straight to its page, as there are no
 * entered incomes that the answer would contradict.
 */
export const NotStarted = ({ onAdd }: Props) => {
  const declare = useDeclareNoIncome();
  return (
    <View style={useStyles().body}>
      <Button height="medium" fontSize={16} text={texts.chooseIncome} onPress={onAdd} />
      <Divider mt={4} />
      <NoIncomeCTABlock />
      <Button type="secondary" height="medium" fontSize={16} text={texts.chooseNoIncome} onPress={declare} />
    </View>
  );
};

/**
 * One card for each item, keyed by its ID, with texts and status worked out by cardOf from the
 * item and the user's self-certified flag. Pressing a card opens the details of that same item.
 */
export const Incomes = ({ items, onAdd }: Props & { items: IncomeItem[] }) => {
  const dispatch = useAppDispatch();
  const declare = useDeclareNoIncome();
  const isSelfCertified = useAppSelector((state) => state.auth.user.selfCertified);
  // Whether the dialog is visible. The button under the list sets it; the cancel button, a press
  // on the backdrop and a close request all clear it through one function, leaving the incomes as
  // they are.
  const [isAsking, setAsking] = useState(false);
  const close = () => setAsking(false);
  return (
    <View style={useStyles().body}>
      {items.map((item) => (
        <IncomeSourceItem
          key={item.id}
          {...cardOf(item, isSelfCertified)}
          onPress={() => dispatch(push(detailsPath(item.id)))}
        />
      ))}
      <LightButton text={texts.addAnotherIncome} icon="add-circle-outline" onPress={onAdd} />
      <Divider />
      <Button
        type="tertiary"
        height="small"
        fontSize={14}
        ph={0}
        text={texts.somethingChanged}
        onPress={() => setAsking(true)}
      />
      <ConfirmationDialog
        {...texts.noIncomeModal}
        isVisible={isAsking}
        onRequestClose={close}
        onBackdropPress={close}
        buttons={[
          { text: texts.chooseNoIncome, testID: 'overview-modal-primary', onPress: declare },
          { text: CTA.cancel, type: 'tertiary', testID: 'overview-modal-cancel', onPress: close },
        ]}
      >
        <NoIncomeCTABlock />
      </ConfirmationDialog>
    </View>
  );
};
