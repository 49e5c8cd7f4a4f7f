import { formatValue } from '@/core/formatters';
import { useForm } from '@/core/forms/Form';
import { selectFieldValue } from '@/core/forms/forms';
import { replace } from '@/core/navigation/actions';
import { useNavigationState } from '@/core/navigation/query';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { useOnMount } from '@/core/useOnMount';
import type { NewTracking } from '@/state/shared/tracking/api';
import { Button } from '@/ui/Button';
import { FullpageDialog } from '@/ui/dialogs/FullpageDialog';
import { MultiStepForm } from '@/ui/forms/wizard/MultiStepForm';
import { Loadable } from '@/ui/loading/Loadable';
import { Page } from '@/ui/page/Page';
import { SuccessContent } from '@/ui/page/SuccessContent';
import { finishWizard, leaveWizard } from '../actions';
import { SelectAddress } from '../parts/SelectAddress';
import { SelectPayment } from '../parts/SelectPayment';
import { addTrackingForm as form } from '../rules';
import { created as texts, pageTitle } from '../texts';

/** The last step submits itself. */
const Creation = ({ isDone }: { isDone: boolean }) => {
  const { error = '', isSubmitting, submit } = useForm();
  useOnMount(() => void submit());
  return (
    <Page scrollable>
      <Loadable isLoading={!isDone} error={isSubmitting ? '' : error} onRetry={submit}>
        {null}
      </Loadable>
    </Page>
  );
};

export default function AddTracking() {
  const dispatch = useAppDispatch();
  const hasAddress = useAppSelector((state) => Boolean(selectFieldValue(state, form, 'addressId')));
  const { created: result } = useNavigationState<{ created: { amount: number; isTotalKnown: boolean } }>();
  const finish = () => dispatch(replace('/home/rent-tracking'));
  const heading = result?.isTotalKnown
    ? { title: formatValue(result.amount, true), subTitle: texts.subTitle }
    : { title: texts.withoutTotal };
  return (
    <>
      <MultiStepForm
        form={form}
        preventDestroy
        pageTitle={pageTitle}
        initialStep={hasAddress ? 2 : 1}
        onFormLeave={() => dispatch(leaveWizard())}
        steps={[
          { progress: 25, content: <SelectAddress /> },
          { progress: 50, content: <SelectPayment /> },
          {
            progress: 75,
            content: <Creation isDone={Boolean(result)} />,
            onSubmit: (values: NewTracking) => dispatch(finishWizard(values)),
          },
        ]}
      />
      <FullpageDialog
        isVisible={Boolean(result)}
        pageTitle={pageTitle}
        onClose={finish}
        content={<SuccessContent {...heading} titleTestID="rent-tracking-amount" text={texts.text} />}
        pageFooter={<Button text={CTA.done} testID="rent-tracking-done" onPress={finish} />}
      />
    </>
  );
}
