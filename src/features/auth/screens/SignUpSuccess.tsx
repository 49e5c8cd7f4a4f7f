import { useEffect, useState } from 'react';
import { View } from 'react-native';
import picture from '@/assets/pictures/verify-email/account-created.png';
import { reportUnexpected, showFailure } from '@/core/api/failures';
import { useLocation, useQuery } from '@/core/navigation/query';
import { isDirectPartner, isEmbeddedPartner, isSale } from '@/core/domain/partners';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useAsync } from '@/core/api/useAsync';
import { OPTIONS } from '@/core/domain/whyJoined';
import { getConnections, getGuarantorConnections } from '@/state/shared/connections/api';
import { changeWhyChooseDovrel } from '@/state/shared/moving/api';
import { Loader, LoadingFullScreen } from '@/ui/loading/Loader';
import { Redirect } from '@/ui/Routes';
import { CentrallyImageDialog } from '@/ui/dialogs/CentrallyImageDialog';
import { createStyles } from '@/ui/theme';
import { finishSignUp } from '../finishSignUp';
import { SuccessPartner } from '../parts/SuccessPartner';
import { useGuarantorProperty } from '../parts/invitation';
import { useEmbeddedContents } from '../parts/useEmbeddedContents';
import { signUpSuccess as texts } from '../texts';

// Partners send people who have found their home.
const noteReason = () => changeWhyChooseDovrel({ answer: OPTIONS.ALREADY_MOVED });

/** An activation link's placeholder for "no partner". */
const NO_PARTNER = 'undefined';

/** Whether an agent or renter is already connected to the new user. A failed load counts as no. */
const useHasConnections = () => {
  const agents = useAsync(getConnections, { report: showFailure });
  const guaranteed = useAsync(getGuarantorConnections, { report: showFailure });
  const { new: asking, active } = agents.value ?? {};
  return {
    isLoading: agents.isLoading || guaranteed.isLoading,
    hasConnections: Boolean(asking?.length || active?.length || guaranteed.value?.result),
  };
};

const useStyles = createStyles((theme) => ({ page: { flex: 1, backgroundColor: theme.white } }));

const Success = () => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { search } = useLocation();
  const { guarantor, partner = '' } = useQuery();
  const isGuarantor = guarantor === 'true';
  const [isLeaving, setLeaving] = useState(false);
  useGuarantorProperty(isGuarantor);

  const { isLoading: isChecking, hasConnections } = useHasConnections();
  const embedded = useEmbeddedContents(partner);
  const hasReason = partner !== NO_PARTNER;
  useEffect(() => {
    if (hasReason) noteReason().catch(reportUnexpected);
  }, [hasReason]);

  const goOn = async () => {
    setLeaving(true);
    await dispatch(finishSignUp({ partner, search, hasConnections }));
    setLeaving(false);
  };
  if (isLeaving) {
    return (
      <View style={styles.page}>
        <LoadingFullScreen loaderSize={104} title={texts.loadingTitle} text={texts.loadingText} />
      </View>
    );
  }
  if (isDirectPartner(partner) || isSale(partner) || isEmbeddedPartner(partner)) {
    const isLoading = isChecking || embedded.isLoading;
    return <SuccessPartner partner={partner} partnerData={embedded.value} isLoading={isLoading} btnClick={goOn} />;
  }
  const { title, description, buttonText } = isGuarantor ? texts.guarantor : texts.renter;
  return (
    <View style={styles.page}>
      <CentrallyImageDialog
        isVisible
        title={title}
        description={description}
        source={picture}
        btnText={buttonText}
        loading={isChecking}
        onPress={goOn}
        onClose={goOn}
      />
    </View>
  );
};

/** Congratulates a renter whose account has just been activated, and leads them on. */
export default function SignUpSuccess() {
  const { isAuthChecked, isAuthenticated } = useAppSelector((state) => state.auth);
  if (!isAuthChecked) return <Loader isAbsolute />;
  return isAuthenticated ? <Success /> : <Redirect to="/auth/login" />;
}
