import { useState } from 'react';
import { View } from 'react-native';
import { joinLoads } from '@/core/api/useLoad';
import { describeUser, detailLabels, formatCCHistoryAnswer } from '@/core/domain/personalDetails';
import { goBack, push } from '@/core/navigation/actions';
import { history } from '@/core/navigation/history';
import { useQuery } from '@/core/navigation/query';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { Analytics } from '@/core/services/analytics';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { RtrNameWarningDialog, isNameLocked } from '@/features/account/shared/RtrNameWarningDialog';
import { useGuardStatuses } from '@/features/credit-check/shared/useGuardStatuses';
import { setRetryReason } from '@/state/creditCheck';
import { useAdverseCredit } from '@/state/shared/credit/useAdverseCredit';
import { StepFormButton } from '@/ui/Button';
import { Checkbox } from '@/ui/forms/Checkbox';
import { Section } from '@/ui/forms/rows/Section';
import { Loadable } from '@/ui/loading/Loadable';
import { StepPage } from '@/ui/page/StepPage';
import { useWindowFit } from '@/ui/useWindowFit';
import { DetailRow } from '../parts/DetailRow';
import { RetryDialog } from '../parts/RetryDialog';
import { confirmDetails as texts } from '../texts';

const Details = ({ details, adverse }: { details: ReturnType<typeof describeUser>; adverse: string }) => {
  const dispatch = useAppDispatch();
  const isLocked = useAppSelector(isNameLocked);
  const [isWarning, setWarning] = useState(false);
  const open = (path: string) => () => dispatch(push(path));
  return (
    <Section title={texts.userDetails} hasTopMargin hasBottomMargin={false}>
      <DetailRow
        label={detailLabels.name}
        value={details.fullName}
        testID="credit-check-user-name"
        onPress={isLocked ? () => setWarning(true) : open('/account-details/edit-full-name')}
      />
      <DetailRow
        label={detailLabels.dateOfBirth}
        value={details.dateOfBirth.value}
        testID="credit-check-date-of-birth"
        onPress={open('/account-details/edit-dob')}
      />
      <DetailRow
        label={detailLabels.phone}
        value={details.phone}
        testID="credit-check-phone"
        onPress={open('/account-details/edit-phone')}
      />
      <DetailRow
        label={detailLabels.nationality}
        value={details.nationality}
        testID="nationality"
        onPress={open('/account-details/edit-nationality')}
      />
      <DetailRow
        label={detailLabels.adverse}
        value={adverse}
        testID="credit-history"
        onPress={open('/account-details/edit-adverse-credit-history')}
      />
      <RtrNameWarningDialog isVisible={isWarning} closeDialog={() => setWarning(false)} />
    </Section>
  );
};

const column = { flex: 1, gap: 4 };

/** The first step of the credit check: the renter checks the details that it will use. */
export default function ConfirmDetails() {
  const dispatch = useAppDispatch();
  const { answer, page: answerLoad } = useAdverseCredit();
  const adverse = formatCCHistoryAnswer(answer?.isAdverseCreditDetails);
  // The statuses say whether the name is locked.
  const load = joinLoads(answerLoad, useGuardStatuses());
  const page = { ...load, isLoading: useAppSelector((state) => state.auth.isLoading) || load.isLoading };
  const details = describeUser(useAppSelector((state) => state.auth.user));
  const [isDeclared, setDeclared] = useState(false);
  const isRetry = useQuery().retry === 'true';
  const { isLow, isNarrow, hasLargeText } = useWindowFit();

  const isReady = !page.isLoading && !page.error;
  const isComplete =
    isReady && details.dateOfBirth.isValidValue && [details.phone, details.nationality, adverse].every(Boolean);
  // In a small window the declaration would leave no room for the details, so it scrolls with them.
  const isTight = isLow || isNarrow || hasLargeText;

  const close = () => {
    void Analytics.logEvent('lcCreditCheckCancel');
    dispatch(goBack(1, LEASECARD_TAB));
  };
  const keepReason = (reason: string) => {
    dispatch(setRetryReason(reason));
    // Without the query, so that the dialog doesn't return after each edit.
    history.replace('/account-details/confirm');
  };
  const declaration = (
    <Checkbox
      input={{ value: isDeclared, onChange: setDeclared }}
      description={texts.confirmText}
      aria-label={texts.confirmText}
      disabled={!isComplete}
      labelBefore={false}
      checkBoxOnTop
      withMaxWidth={false}
      noBorder
    />
  );
  return (
    <StepPage
      header={{ onCloseBtnPress: close, withHelp: false }}
      pageContent={{ title: texts.title, titleTestID: 'confirm-your-details-label' }}
      message={{ text: texts.message }}
      pageFooter={
        <View style={column}>
          {!isTight && declaration}
          <StepFormButton
            text={CTA.confirm}
            testID="confirm-button"
            disabled={!isComplete || !isDeclared}
            onPress={() => dispatch(push('/address-history/list'))}
          />
        </View>
      }
    >
      <Loadable {...page}>
        <Details details={details} adverse={adverse} />
        {isTight && declaration}
      </Loadable>
      <RetryDialog isVisible={isRetry} handleSubmit={keepReason} />
    </StepPage>
  );
}
