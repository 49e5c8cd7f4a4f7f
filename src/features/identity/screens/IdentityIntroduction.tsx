/*
 * Asks which photo ID the renter has and offers the matching way on. Until something is chosen, a
 * disabled button stands in the footer. A passport, residence card or driving licence brings up
 * the vendor check, which gets IDENTITY_VERIFICATION as its redirect so that the return leads back
 * into this flow. Having no photo ID leads to the manual page instead.
 */
import { useState } from 'react';
import drivingLicence from '@/assets/pictures/identity-verification/driving-licence.png';
import residenceCard from '@/assets/pictures/identity-verification/eu-residence-card.png';
import passport from '@/assets/pictures/identity-verification/passport.png';
import { push } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { Button } from '@/ui/Button';
import { CheckPage } from '../shared/CheckPage';
import { IdnowVerification } from '../shared/IdnowVerification';
import { PhotoIdChoice } from '../shared/PhotoIdChoice';
import type { PhotoIdOptions } from '../shared/PhotoIdChoice';
import { introduction as texts, title } from '../texts';

/**
 * The value of none is what the footer compares the choice with; each other value here goes to the
 * vendor check, including options added later.
 */
const options: PhotoIdOptions = {
  passport: { value: 'passport', title: texts.passport, imgSource: passport },
  others: [
    { value: 'residence-card', title: texts.residenceCard, imgSource: residenceCard },
    { value: 'driving-licence', title: texts.drivingLicence, imgSource: drivingLicence },
  ],
  none: { value: 'no-photo-id', title: texts.noPhotoId },
};

export default function IdentityIntroduction() {
  const dispatch = useAppDispatch();
  // Holds the value of the chosen option. It lives in this screen only and isn't passed on to the
  // vendor check.
  const [choice, setChoice] = useState('');
  return (
    <CheckPage
      title={title}
      walkthrough="/education/identity-verification"
      message={{ text: texts.message }}
      pageFooter={
        choice && choice !== options.none.value ? (
          <IdnowVerification buttonText={CTA.continue} redirect="IDENTITY_VERIFICATION" />
        ) : (
          <Button
            text={CTA.continue}
            disabled={!choice}
            onPress={() => dispatch(push('/identity-verification/manual'))}
          />
        )
      }
    >
      <PhotoIdChoice options={options} value={choice} onChange={setChoice} />
    </CheckPage>
  );
}
