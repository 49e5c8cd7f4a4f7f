/*
 * Shows one priority's offers in a collapsible section with a count of those done. The offers and
 * the selected keys both come from the store, so a saved tick updates the count and the status
 * together. isOpen also goes down to each Offer, which holds back its impression event until the
 * section is open.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Analytics } from '@/core/services/analytics';
import { useAppSelector } from '@/core/store';
import { AccordionSection } from '@/ui/accordion/AccordionSection';
import type { Section } from '../sections';
import { texts } from '../texts';
import { Offer } from './Offer';

const styles = StyleSheet.create({ offers: { gap: 12 } });

/** One priority's offers. Mount it once they and the selection have loaded, which decide whether it starts open. */
export const OfferSection = ({ title, list, startsOpen, completeEvent }: Section) => {
  const offers = useAppSelector((state) => state.movingInCheckList[list]);
  const selected = useAppSelector((state) => state.movingInCheckList.selectedOffers);
  const done = offers.filter((offer) => selected.includes(offer.offer_key)).length;
  // An empty list is not complete, though 0 equals 0, so it logs no event. With 2 of 3 offers
  // selected the status reads "(2 / 3)".
  const isComplete = done > 0 && done === offers.length;
  // Read on the first render only, so finishing the last task does not fold the section away.
  const [isOpen, setOpen] = useState(startsOpen && !isComplete);

  // Runs on mount for a section that is already complete, and again when it becomes complete anew.
  useEffect(() => {
    if (isComplete) void Analytics.logEvent(completeEvent);
  }, [isComplete, completeEvent]);

  // Must stay below the hooks, which React needs in the same order on each render.
  if (offers.length === 0) return null;
  return (
    <AccordionSection
      title={title}
      status={isComplete ? texts.sectionComplete : `(${done} / ${offers.length})`}
      statusType={isComplete ? 'success' : 'dark'}
      boldText
      isOpen={isOpen}
      setIsOpen={setOpen}
    >
      <View style={styles.offers}>
        {offers.map((offer) => (
          <Offer key={offer.id} offer={offer} isSelected={selected.includes(offer.offer_key)} isOpen={isOpen} />
        ))}
      </View>
    </AccordionSection>
  );
};
