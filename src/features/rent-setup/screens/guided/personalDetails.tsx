import { leavePage } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { BirthDateForm } from '@/features/personal-details/shared/BirthDateForm';
import { PhoneForm } from '@/features/personal-details/shared/PhoneForm';
import { FlowPage } from '@/ui/page/FlowPage';
import { personalDetails as texts, review } from '../../guidedTexts';
import { useGuidedStep } from '../../parts/frames';

const backToReview = () => leavePage('/rent-track/rt-review');

const selects = { testIDs: { day: 'dob-day', month: 'dob-month', year: 'dob-year' } };

export const DobPage = () => {
  const dispatch = useAppDispatch();
  const { frame, buttonText } = useGuidedStep(texts.reviewScreen);
  return (
    <BirthDateForm
      selects={selects}
      buttonText={buttonText}
      buttonTestID="save"
      onDone={() => dispatch(backToReview())}
    >
      {({ fields, button }) => (
        <FlowPage {...frame} title={review.dateOfBirth} footer={button}>
          {fields}
        </FlowPage>
      )}
    </BirthDateForm>
  );
};

export const RtPhoneScreen = () => {
  const dispatch = useAppDispatch();
  const { frame } = useGuidedStep();
  return (
    <PhoneForm
      isGuarded
      hint={texts.dontWorry}
      requiredMessage={texts.phoneRequired}
      inputTestID="prem-phone"
      buttonText={CTA.continue}
      buttonTestID="continue-btn"
      onDone={() => dispatch(backToReview())}
    >
      {({ fields, button }) => (
        <FlowPage {...frame} backTestID="back-btn" closeTestID="x-close-btn" title={review.phoneNumber} footer={button}>
          {fields}
        </FlowPage>
      )}
    </PhoneForm>
  );
};
