/*
 * Lists the contents insurance quotes held in the store, one card per policy, with a glossary
 * dialog shared by the cards. It sends no request itself: UrbanJungleDetail does that and then
 * replaces itself with this page. With no policies the title says so, and the picture stands alone
 * below it.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import picture from '@/assets/pictures/services/uj_policies_back.png';
import { useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { Divider } from '@/ui/Divider';
import { Heading } from '@/ui/Heading';
import { P, UppercaseTitle } from '@/ui/Text';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';
import { QuotePage } from '../parts/QuotePage';
import { UrbanJungleCard } from '../parts/UrbanJungleCard';
import { serviceUrbanJungle as texts } from '../texts';

const styles = StyleSheet.create({ picture: { width: '100%', height: 150 }, entry: { gap: 4, marginBottom: 16 } });

/** The quotes of the last request. */
export default function ServicePolicies() {
  const policies = useAppSelector((state) => state.services.urbanJunglePoliciesList);
  // Kept here and not in the cards, so that a single dialog serves whichever card asks for it.
  const [isGlossaryOpen, setGlossaryOpen] = useState(false);
  // Shared by the dialog's own close request, its backdrop and its button, so they all end in the
  // same state.
  const close = () => setGlossaryOpen(false);
  // Positions are counted from 1, so the first card logs an order of 1. The policy's id as key
  // keeps a card mounted between renders, which matters because mounting logs an event.
  return (
    <QuotePage
      title={policies.length ? texts.theseAreThePoliciesWeSelectedForYouUj : texts.noQuotes}
      header={{ dividerVisible: false }}
    >
      <Image source={picture} alt="" resizeMode="contain" style={styles.picture} />
      {policies.map((policy, index) => (
        <UrbanJungleCard key={policy.id} policy={policy} order={index + 1} onGlossary={() => setGlossaryOpen(true)} />
      ))}
      <ConfirmationDialog
        isVisible={isGlossaryOpen}
        onRequestClose={close}
        onBackdropPress={close}
        title={texts.glossary}
        withDivider
        buttons={[{ text: CTA.close, onPress: close }]}
      >
        {texts.glossaryEntries.map(({ title, text }) => (
          <View key={title} style={styles.entry}>
            <Heading level={3} as={UppercaseTitle}>
              {title}
            </Heading>
            <P small>{text}</P>
            <Divider mt={10} />
          </View>
        ))}
      </ConfirmationDialog>
    </QuotePage>
  );
}
