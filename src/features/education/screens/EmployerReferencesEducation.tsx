/*
 * Shows the employer reference walkthrough as slides: the shared hook builds them from this
 * screen's texts and pictures, and the button leads to the employer reference section.
 */
import opening from '@/assets/pictures/education/employer/employer.png';
import why from '@/assets/pictures/education/employer/why.png';
import { WalkthroughSlides } from '../parts/slides';
import { useReferenceSlides } from '../parts/useReferenceSlides';
import { employerReferences as texts } from '../texts/references';

export default function EmployerReferencesEducation() {
  return (
    <WalkthroughSlides
      onMountEventName="lcEmployerRefWalkthruShown"
      begin={{ text: texts.btnText, path: '/employer-reference' }}
      slides={useReferenceSlides(texts, { opening, why })}
    />
  );
}
