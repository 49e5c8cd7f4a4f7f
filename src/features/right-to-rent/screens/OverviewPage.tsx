import { use, useEffect, useState } from 'react';
import { RefreshControl } from 'react-native';
import { reportUnexpected } from '@/core/api/failures';
import { useLoad } from '@/core/api/useLoad';
import { rightToRentStatuses } from '@/core/domain/statuses';
import { Form, useForm } from '@/core/forms/Form';
import { resetForm } from '@/core/forms/forms';
import { backTo } from '@/core/navigation/actions';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { CheckPage } from '@/features/identity/shared/CheckPage';
import { RetryFooter } from '@/features/identity/shared/RetryFooter';
import { isNative } from '@/platform/os';
import type { RightToRentVerification } from '@/state/rightToRent';
import { clearFileUpload, leaveFileUpload } from '@/state/shared/files/actions';
import { areAllFilesLoaded } from '@/state/shared/files/selectors';
import { Button } from '@/ui/Button';
import { Divider } from '@/ui/Divider';
import { SubmitButton } from '@/ui/forms/SubmitButton';
import { Loadable } from '@/ui/loading/Loadable';
import { discardOtherEvidence, obtainIdent, requestCurrentRequestState, verifyRtrDocuments } from '../actions';
import { RightToRentDetails } from '../parts/RightToRentDetails';
import { RightToRentStatusPanel } from '../parts/RightToRentStatusPanel';
import { SectionLoad } from '../parts/sectionLoad';
import { furtherEvidenceForm, furtherEvidenceOf, validateNonUkRtrVerify } from '../rules';
import { overview as texts, title } from '../texts';

const Footer = ({ check }: { check: RightToRentVerification | null }) => {
  const dispatch = useAppDispatch();
  const isUploading = useAppSelector((state) => !areAllFilesLoaded(state.fileUpload));
  const { isPristine } = useForm();
  // The back end may have statuses that are newer than this app.
  if (check && (['CANCELLED', 'ERROR'].includes(check.status) || !(check.status in rightToRentStatuses))) {
    return (
      <RetryFooter
        redirect="RIGHT_TO_RENT"
        beforeStartAsyncAction={(options) => dispatch(obtainIdent(options))}
        manualPath="/right-to-rent/manual"
      />
    );
  }
  if (check?.status === 'READY_TO_VERIFY')
    return <SubmitButton text={texts.submitDocuments} disabled={isPristine || isUploading} />;
  return <Button text={CTA.close} onPress={() => dispatch(backTo(LEASECARD_TAB))} />;
};

const useRefreshControl = () => {
  const dispatch = useAppDispatch();
  const [isRefreshing, setRefreshing] = useState(false);
  const refresh = async () => {
    setRefreshing(true);
    await dispatch(requestCurrentRequestState(true)).catch(reportUnexpected);
    setRefreshing(false);
  };
  return isNative ? <RefreshControl refreshing={isRefreshing} onRefresh={() => void refresh()} /> : undefined;
};

/** The state of the renter's check, and the form for further evidence. */
export default function OverviewPage() {
  const dispatch = useAppDispatch();
  const section = use(SectionLoad);
  const own = useLoad(requestCurrentRequestState);
  const check = useAppSelector((state) => state.rightToRent.currentRequest);
  const refreshControl = useRefreshControl();
  useEffect(() => {
    dispatch(discardOtherEvidence());
    return () => dispatch(leaveFileUpload());
  }, [dispatch]);

  const isLoading = section.isLoading || own.isLoading;
  const error = section.error || own.error;
  const shown = isLoading || error ? null : check;
  const showResult = () => {
    dispatch(clearFileUpload());
    dispatch(resetForm(furtherEvidenceForm));
    return own.onRetry();
  };
  return (
    <Form
      name={furtherEvidenceForm}
      initial={furtherEvidenceOf(check)}
      validate={validateNonUkRtrVerify}
      onSubmit={(values) => dispatch(verifyRtrDocuments(values))}
      onSuccess={showResult}
    >
      <CheckPage
        title={title}
        walkthrough="/education/right-to-rent"
        refreshControl={refreshControl}
        pageFooter={!shown?.isInternational && <Footer check={shown} />}
      >
        <Divider mt={16} />
        <Loadable isLoading={isLoading} error={error} onRetry={() => Promise.all([section.onRetry(), own.onRetry()])}>
          {shown && <RightToRentStatusPanel check={shown} />}
          {shown && <RightToRentDetails check={shown} />}
        </Loadable>
      </CheckPage>
    </Form>
  );
}
