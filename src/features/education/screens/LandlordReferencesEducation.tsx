/*
 * Presents the landlord reference walkthrough by passing its texts and two pictures through
 * useReferenceSlides; WalkthroughSlides shows the result, and starting leads to the question of
 * where the reader lived.
 */
import opening from '@/assets/pictures/education/landlord/landlord.png';
import why from '@/assets/pictures/education/landlord/why.png';
import { WalkthroughSlides } from '../parts/slides';
import { useReferenceSlides } from '../parts/useReferenceSlides';
import { landlordReferences as texts } from '../texts/references';

export default function LandlordReferencesEducation() {
  return (
    <WalkthroughSlides
      onMountEventName="lcLandlordRefWalkthruShown"
      begin={{ text: texts.btnText, path: '/references/landlord/where-did-you-live' }}
      slides={useReferenceSlides(texts, { opening, why })}
    />
  );
}
