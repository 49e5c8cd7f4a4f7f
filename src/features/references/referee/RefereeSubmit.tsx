import { use, useEffect, useState } from 'react';
import { selectForm } from '@/core/forms/forms';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useAskBeforeUnload } from '@/platform/unload';
import { areAllFilesLoaded } from '@/state/shared/files/selectors';
import { LongShield } from '@/ui/Shield';
import { MultiStepForm } from '@/ui/forms/wizard/MultiStepForm';
import { leaveAnswer, submitReference } from './actions';
import { answerForms } from './answers';
import { EmployerConfirm } from './EmployerConfirm';
import { LandlordConfirm } from './LandlordConfirm';
import { RefereeIntro } from './RefereeIntro';
import { kinds } from './texts';
import { keepAnswer, unsentAnswer } from './unsentAnswers';
import { FinishContext, testPrefix, useRequest } from './useRequest';

/** A component of its own, since it renders on every keystroke. */
const KeepAnswer = () => {
  const { kind, token } = useRequest();
  const values = useAppSelector((state) => selectForm(state, answerForms[kind]).values);
  const uploads = useAppSelector((state) => state.fileUpload.data);
  useEffect(() => {
    if (values) keepAnswer(kind, token, values, uploads);
  }, [kind, token, values, uploads]);
  return null;
};

export default function RefereeSubmit() {
  const dispatch = useAppDispatch();
  const { kind, token } = useRequest();
  const [unsent] = useState(() => unsentAnswer(kind, token));
  const finish = use(FinishContext);
  const isUploading = useAppSelector((state) => !areAllFilesLoaded(state.fileUpload));
  useAskBeforeUnload(isUploading);
  return (
    <>
      <MultiStepForm
        form={answerForms[kind]}
        pageTitle={kinds[kind].pageTitle}
        withoutCloseButton
        withoutBackButtonOnFirstStep
        initial={unsent?.values}
        onFormLeave={() => dispatch(leaveAnswer(kind, token))}
        steps={[
          { progress: 1, content: <RefereeIntro /> },
          {
            progress: 25,
            content: (
              <>
                {kind === 'employer' ? <EmployerConfirm /> : <LandlordConfirm />}
                {/* After a reload the form is filled in, and its button lies where "Begin" was. */}
                <LongShield />
              </>
            ),
            // Holds back Enter as well as the button.
            validate: () => ({ _error: isUploading }),
            onSubmit: (values) => dispatch(submitReference(kind, values)),
            onSuccess: () => finish(`${testPrefix[kind]}-success-tittle`),
          },
        ]}
      />
      <KeepAnswer />
    </>
  );
}
