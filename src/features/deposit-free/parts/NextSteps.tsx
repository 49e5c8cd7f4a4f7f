/*
 * Explains how to get a policy as numbered steps under two tabs, with a matching dialog header.
 * The selected tab lives in local state and picks the list of steps from the texts, so nothing is
 * loaded or stored elsewhere.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { backTo, goBack } from '@/core/navigation/actions';
import { constants } from '@/core/theme';
import { ConnectedDialogHeader } from '@/ui/headers/DialogHeader';
import { NumberedSteps } from '@/ui/lists/NumberedSteps';
import { Tabs } from '@/ui/Tabs';
import { nextSteps as texts } from '../infoTexts';
import { SERVICES_PATH } from '../paths';
import { PRODUCT } from '../texts';

const styles = StyleSheet.create({ bar: { marginHorizontal: -constants.safeArea }, panel: { paddingTop: 24 } });

/**
 * The two options build navigation actions and dispatch nothing themselves. Back and close both
 * name SERVICES_PATH, but back asks for a single step.
 */
export const NextStepsHeader = () => (
  <ConnectedDialogHeader
    title={PRODUCT}
    options={{ goBack: () => goBack(1, SERVICES_PATH), onClose: () => backTo(SERVICES_PATH) }}
  />
);

type Props = { movingTitle: string; testIDs?: Record<'moving' | 'alreadyPaid' | 'steps', string> };

/** The way to a policy, in two tabs: for a renter who is moving, and for one who has paid a deposit. */
export const NextSteps = ({ movingTitle, testIDs }: Props) => {
  const [selected, setSelected] = useState<'moving' | 'alreadyPaid'>('moving');
  // A tab's key is also the name of its steps in texts, so the two have to match. The const
  // assertion keeps the keys as literals; as plain strings they wouldn't fit the type that
  // setSelected accepts.
  const tabs = [
    { key: 'moving', title: movingTitle, testID: testIDs?.moving },
    { key: 'alreadyPaid', title: texts.alreadyPaidTitle, testID: testIDs?.alreadyPaid },
  ] as const;
  return (
    <View>
      <Tabs
        tabs={tabs}
        selected={selected}
        onSelect={setSelected}
        label={texts.title}
        style={styles.bar}
        panelStyle={styles.panel}
      >
        <NumberedSteps steps={texts[selected]} testID={testIDs?.steps} />
      </Tabs>
    </View>
  );
};
