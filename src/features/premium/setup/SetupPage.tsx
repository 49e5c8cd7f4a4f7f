/*
 * Frames the pages of the Premium set-up: one component loads the data and guards entry, the other
 * lays out a single step, and both use the same header. The gate runs `loadSetup`, reads the plan
 * and the status from the store, and passes the status on through a render function. The header
 * compares the current path with the hub's to decide whether the left button leads back there.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { backTo } from '@/core/navigation/actions';
import { useLocation } from '@/core/navigation/query';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { isPremium } from '@/state/shared/plans/selectors';
import { PREMIUM_SETUP_PATH } from '@/state/shared/premium/paths';
import type { PremiumStatus } from '@/state/types/premiumRecords';
import { Redirect } from '@/ui/Routes';
import { LoadablePage } from '@/ui/page/LoadablePage';
import { StepPage } from '@/ui/page/StepPage';
import { closeSetup, loadSetup } from './actions';

export const useBackToHub = () => {
  const dispatch = useAppDispatch();
  return () => dispatch(backTo(PREMIUM_SETUP_PATH));
};

const useHeader = () => {
  const dispatch = useAppDispatch();
  const isHub = useLocation().pathname === PREMIUM_SETUP_PATH;
  const backToHub = useBackToHub();
  // On the hub itself the left button gets no handler, as there is no hub to go back to.
  return {
    withHelp: false,
    onLeftBtnPress: isHub ? undefined : backToHub,
    onCloseBtnPress: () => dispatch(closeSetup()),
    closeBtnTestID: 'x-close-btn',
  };
};

/** Loads the plan and the status for a page of the set-up, and sends away whoever doesn't have Premium. */
export const SetupGate = ({ children }: { children: (status: PremiumStatus) => ReactNode }) => {
  const page = useLoad(loadSetup);
  const hasPremium = useAppSelector(isPremium);
  const status = useAppSelector((state) => state.dovrelPremium.dovrelStatus);
  // `children` is called only with a truthy status, so a page never has to handle a missing one.
  // The `Redirect` element is built on each render without Premium, even during the load, but acts
  // only once `LoadablePage` mounts it.
  return (
    <LoadablePage {...page} header={useHeader()}>
      {hasPremium ? status && children(status) : <Redirect to="/dovrel-prem/cc-details/edu-credit/NO_PREM" />}
    </LoadablePage>
  );
};

const styles = StyleSheet.create({ body: { flexGrow: 1, gap: 20, paddingTop: 12 } });

type Props = { title: string; text?: string; footer?: ReactNode; notice?: ReactNode; children: ReactNode };

/** `notice` stays in view above the footer. */
export const SetupPage = ({ title, text, footer, notice, children }: Props) => (
  <StepPage header={useHeader()} pageContent={{ title, subTitle: text }} pageFooter={footer} preFooter={notice}>
    <View style={styles.body}>{children}</View>
  </StepPage>
);
