/*
 * Lets the renter pick which of the offered services the move request covers, as one step of a
 * longer flow. The choice starts from the store but lives in local state, so nothing reaches the
 * store before the button is pressed. Saving an empty choice shows an error, while any other
 * choice goes to `finish` as an action, together with the path of the next step.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { Button, LightButton } from '@/ui/Button';
import { Message } from '@/ui/Message';
import { Caption } from '@/ui/Text';
import { FlowPage } from '@/ui/page/FlowPage';
import { PartnerLogo } from '../parts/PriceBand';
import { ServiceChoice } from '../parts/ServiceChoice';
import { ServiceGrid } from '../parts/ServiceGrid';
import { useStep } from '../parts/useStep';
import { stepPaths } from '../paths';
import { OFFERED_SERVICES } from '../request';
import { updateSlotMoveServices } from '../steps';
import { texts } from '../texts';

const styles = StyleSheet.create({
  all: { alignSelf: 'flex-end', marginBottom: 8 },
  partner: { alignItems: 'center', gap: 4, marginTop: 32 },
});

export default function WhomToSelect() {
  const { isEdit, frame, buttonText, finish } = useStep();
  const stored = useAppSelector((state) => state.services.slotMoveServices);
  // While the history loads, its list shows the loader.
  const hasHistory = useAppSelector(
    ({ addressHistory }) => addressHistory.isLoading || addressHistory.addresses.length > 0,
  );
  const [chosen, setChosen] = useState(stored);
  const [isInError, setInError] = useState(false);
  // Comparing lengths is enough after a press, since `choose` builds the list by filtering
  // `OFFERED_SERVICES`.
  const isAll = chosen.length === OFFERED_SERVICES.length;

  // The result keeps the order of the offered list, whatever the order of the presses. A press on
  // a service flips that one alone: with A and B chosen, pressing B keeps A (true !== false),
  // drops B (true !== true) and leaves C out (false !== false).
  const choose = (isChosen: (service: string) => boolean) => {
    setChosen(OFFERED_SERVICES.filter(isChosen));
    setInError(false);
  };
  const save = () => {
    if (chosen.length === 0) return setInError(true);
    // With no earlier addresses to pick from, the list would be empty, so the flow goes straight
    // to the search for the source address.
    const next = hasHistory ? stepPaths.addressList('create') : stepPaths.search('sourceAddress', 'create');
    return finish(updateSlotMoveServices(chosen, isEdit), next);
  };
  return (
    <FlowPage
      {...frame}
      title={texts.services.title}
      text={texts.services.text}
      footer={<Button text={buttonText} onPress={save} />}
    >
      <LightButton
        text={isAll ? CTA.deselectAll : CTA.selectAll}
        fontSize={16}
        shouldGrow={false}
        ph={0}
        onPress={() => choose(() => !isAll)}
        style={styles.all}
      />
      <ServiceGrid>
        {(service) => (
          <ServiceChoice
            service={service}
            isChosen={chosen.includes(service)}
            isInError={isInError}
            onPress={() => choose((each) => chosen.includes(each) !== (each === service))}
          />
        )}
      </ServiceGrid>
      {isInError && <Message type="error" text={texts.services.noneSelected} mt={16} />}
      <View style={styles.partner}>
        <Caption>{texts.services.poweredBy}</Caption>
        <PartnerLogo />
      </View>
    </FlowPage>
  );
}
