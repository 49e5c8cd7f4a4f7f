import { goBack } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { plusInterestReset } from '@/state/dovrelPlus';
import { Button } from '@/ui/Button';
import { Input } from '@/ui/forms/Input';
import { FlowPage } from '@/ui/page/FlowPage';
import { amountNames, filterAmount, interestOf, registerInterest, setters } from '../interest';
import { interest as texts } from '../texts';

/** Asks what the renter would pay for services that aren't on sale. */
export default function DovrelPlusNavigator() {
  const dispatch = useAppDispatch();
  const amounts = useAppSelector((state) => state.dovrelPlus);
  const hasAnswer = Object.keys(interestOf(amounts)).length > 0;
  const close = () => {
    dispatch(plusInterestReset());
    dispatch(goBack());
  };
  return (
    <FlowPage
      title={texts.title}
      text={texts.text}
      onClose={close}
      footer={<Button text={texts.register} disabled={!hasAnswer} onPress={() => dispatch(registerInterest())} />}
    >
      {amountNames.map((name) => (
        <Input
          key={name}
          label={texts.amounts[name]}
          prefix="£"
          keyboardType="decimal-pad"
          input={{ value: amounts[name], onChange: (text) => void dispatch(setters[name](filterAmount(text))) }}
        />
      ))}
    </FlowPage>
  );
}
