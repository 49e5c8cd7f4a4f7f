import { useState } from 'react';
import drivingLicence from '@/assets/pictures/right-to-rent/driving-licence.png';
import residenceCard from '@/assets/pictures/right-to-rent/rtr-id-eu-residence-card.png';
import passport from '@/assets/pictures/right-to-rent/rtr-id-passport.png';
import { SUPPORTING_EVIDENCE_TYPES } from '@/core/domain/statuses';
import { push } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { CheckPage } from '@/features/identity/shared/CheckPage';
import { IdnowVerification } from '@/features/identity/shared/IdnowVerification';
import { PhotoIdChoice } from '@/features/identity/shared/PhotoIdChoice';
import type { PhotoIdOptions } from '@/features/identity/shared/PhotoIdChoice';
import { Button } from '@/ui/Button';
import { obtainIdent, requestCreateManualVerification } from '../actions';
import { introduction as texts, title } from '../texts';

const options: PhotoIdOptions = {
  passport: { ...texts.passport, value: 'passport', imgSource: passport },
  others: [
    { ...texts.residenceCard, value: 'residenceCard', imgSource: residenceCard },
    { ...texts.drivingLicence, value: 'drivingLicence', imgSource: drivingLicence },
  ],
  none: { ...texts.other, value: 'other' },
};

export default function RightToRentIntroduction() {
  const dispatch = useAppDispatch();
  const [choice, setChoice] = useState('');
  const next = () =>
    choice === 'residenceCard'
      ? dispatch(requestCreateManualVerification(SUPPORTING_EVIDENCE_TYPES.RESIDENCE_CARD))
      : dispatch(push('/right-to-rent/manual'));
  return (
    <CheckPage
      title={title}
      walkthrough="/education/right-to-rent"
      message={{ text: texts.message }}
      pageFooter={
        choice === 'passport' || choice === 'drivingLicence' ? (
          <IdnowVerification
            buttonText={CTA.continue}
            redirect="RIGHT_TO_RENT"
            beforeStartAsyncAction={(session) => dispatch(obtainIdent(session))}
          />
        ) : (
          <Button text={CTA.continue} disabled={!choice} onPress={next} />
        )
      }
    >
      <PhotoIdChoice options={options} value={choice} onChange={setChoice} />
    </CheckPage>
  );
}
