/*
 * Shows whether rent payments are being reported and, if they aren't, offers the setup.
 * `loadStatus` fills the store, and the page and its parts then read from there; apart from
 * handlers, only `isActive` is passed down. That flag selects the picture, the banner and whether
 * the upgrade bar appears. Links to the questions and the agencies reported to are shown in both
 * states.
 */
import { StyleSheet, View } from 'react-native';
import { reportUnexpected } from '@/core/api/failures';
import { useLoad } from '@/core/api/useLoad';
import { backTo } from '@/core/navigation/actions';
import { GROW_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { AsyncAction } from '@/core/store';
import { constants } from '@/core/theme';
import { AgencyLogos } from '@/features/plans/shared/AgencyLogos';
import { getUserDataDGApi } from '@/state/shared/grow/actions';
import { getKestrumCreditData } from '@/state/shared/kestrum/actions';
import { KESTRUM_SCREDIT_STATUS } from '@/state/shared/kestrum/constants';
import { getSubscriptionDetail } from '@/state/shared/plans/actions';
import { Divider } from '@/ui/Divider';
import { LinkText, P } from '@/ui/Text';
import { LoadablePage } from '@/ui/page/LoadablePage';
import { Page } from '@/ui/page/Page';
import { openFaq } from '../navigation';
import { StatusPicture } from '../parts/StatusPicture';
import { SubView } from '../parts/SubView';
import { UpgradeBar } from '../parts/UpgradeBar';
import { status as texts } from '../texts';

const styles = StyleSheet.create({
  body: { gap: 24, paddingHorizontal: constants.safeArea, paddingVertical: 24 },
  agencies: { gap: 8 },
});

/** An active record is worded by the account's partner; any other needs the plan, to know what to offer. */
const loadStatus = (): AsyncAction => async (dispatch, getState) => {
  // Awaited first, because the returned status decides which second request is needed.
  const { status } = await dispatch(getKestrumCreditData());
  // The two branches treat failure differently. The plan is essential to the offer, so its failure
  // fails the whole load. The account's data only affects wording, so its failure is reported and
  // the page still opens; it isn't requested at all when already stored.
  if (status !== KESTRUM_SCREDIT_STATUS.ACTIVE) await dispatch(getSubscriptionDetail());
  else if (!getState().dovrelGrow.userData) await dispatch(getUserDataDGApi()).catch(reportUnexpected);
};

export default function KestrumCredit() {
  const dispatch = useAppDispatch();
  const page = useLoad(loadStatus);
  const status = useAppSelector((state) => state.kestrumCredit.kestrumCreditData.status);
  // Any status other than ACTIVE, a missing one included, counts as inactive and brings up the
  // upgrade bar.
  const isActive = status === KESTRUM_SCREDIT_STATUS.ACTIVE;
  // Shared by the loading page's header and the picture, so both close buttons lead to the same
  // tab.
  const close = () => dispatch(backTo(GROW_TAB));
  return (
    <LoadablePage
      {...page}
      header={{ onCloseBtnPress: close, closeBtnTestID: 'x-close-btn', withHelp: false, whiteHeader: true }}
    >
      <Page scrollable whiteBackground withPH={false}>
        <StatusPicture isActive={isActive} onClose={close} />
        <View style={styles.body}>
          <SubView isActive={isActive} />
          {!isActive && <UpgradeBar />}
          <P small>
            {texts.knowMore}
            <LinkText small bold onPress={() => dispatch(openFaq())}>
              {texts.faq}
            </LinkText>
          </P>
          <Divider />
          <View style={styles.agencies}>
            <P small>{texts.reportsTo}</P>
            <AgencyLogos showEquifax />
          </View>
        </View>
      </Page>
    </LoadablePage>
  );
}
