import { use } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { leaveFileUpload } from '@/state/shared/files/actions';
import { areAllFilesLoaded } from '@/state/shared/files/selectors';
import { MultiStepForm } from '@/ui/forms/wizard/MultiStepForm';
import { submitReference } from './actions';
import { answerForms } from './answers';
import { EmployerConfirm } from './EmployerConfirm';
import { LandlordConfirm } from './LandlordConfirm';
import { RefereeIntro } from './RefereeIntro';
import { kinds } from './texts';
import { FinishContext, testPrefix, useRequest } from './useRequest';

export default function RefereeSubmit() {
  const dispatch = useAppDispatch();
  const { kind } = useRequest();
  const finish = use(FinishContext);
  const isUploading = useAppSelector((state) => !areAllFilesLoaded(state.fileUpload));
  return (
    <MultiStepForm
      form={answerForms[kind]}
      pageTitle={kinds[kind].pageTitle}
      withoutCloseButton
      withoutBackButtonOnFirstStep
      onFormLeave={() => dispatch(leaveFileUpload())}
      steps={[
        { progress: 1, content: <RefereeIntro /> },
        {
          progress: 25,
          content: kind === 'employer' ? <EmployerConfirm /> : <LandlordConfirm />,
          // Holds back Enter as well as the button.
          validate: () => ({ _error: isUploading }),
          onSubmit: (values) => dispatch(submitReference(kind, values)),
          onSuccess: () => finish(`${testPrefix[kind]}-success-tittle`),
        },
      ]}
    />
  );
}
