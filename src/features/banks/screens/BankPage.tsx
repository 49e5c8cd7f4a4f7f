import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { backTo, goBack } from '@/core/navigation/actions';
import { decode } from '@/core/navigation/match';
import { useQuery } from '@/core/navigation/query';
import { Analytics } from '@/core/services/analytics';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { clearBankInfo } from '@/state/bankInfo';
import { requestRentTracking } from '@/state/shared/tracking/actions';
import { isTrackingActive } from '@/state/shared/tracking/selectors';
import { Button } from '@/ui/Button';
import { useMatch } from '@/ui/Routes';
import { ModalHeader } from '@/ui/headers/ModalHeader';
import { Loadable } from '@/ui/loading/Loadable';
import { Page } from '@/ui/page/Page';
import { PageFooter } from '@/ui/page/PageFooter';
import { closePath, getPlaidConnectionById, isPastRefreshLimit } from '../bankPage';
import type { Bank } from '../bankPage';
import { BankDetails } from '../parts/BankDetails';
import { CompanyHeader } from '../parts/CompanyHeader';
import { ConnectionBlock } from '../parts/ConnectionBlock';
import { DeleteBank } from '../parts/DeleteBank';
import { BANK_LIST_PATH } from '../shared/paths';
import { bankPage as texts } from '../texts';

const styles = StyleSheet.create({
  header: { minHeight: 0, paddingTop: 0, borderTopWidth: 0, boxShadow: 'none' },
  body: { paddingTop: 20, paddingBottom: 30 },
});

/** Logs once for each connection that asks to be reconnected or refreshed. */
const useNoticeEvents = (bank?: Bank) => {
  const isExpired = bank?.status === 'EXPIRED';
  const isOld = !!bank?.lastRefreshDate && isPastRefreshLimit(bank);
  useEffect(() => {
    if (isExpired) void Analytics.logEvent('notifyReconnectBank');
    if (isOld) void Analytics.logEvent('notifyRefreshBank');
  }, [isExpired, isOld]);
};

export default function BankPage() {
  const dispatch = useAppDispatch();
  const match = useMatch();
  const id = decode(match.params.id);
  const { from, successUrl: wantedUrl } = useQuery();
  const successUrl = wantedUrl || BANK_LIST_PATH;

  // The page works without the tracking settings: they only add a section and a warning.
  useLoad(requestRentTracking);
  const page = useLoad(getPlaidConnectionById, id);
  useEffect(() => () => void dispatch(clearBankInfo()), [dispatch]);
  const bank = useAppSelector((state) => state.bankInfo.data);
  const isTracking = useAppSelector(isTrackingActive);
  const loadedBank = page.isLoading || page.error ? undefined : bank;
  useNoticeEvents(loadedBank);

  const close = () => {
    const isClearStack = match.path.endsWith('/clearStack');
    const target = closePath({ id, status: loadedBank?.status, isClearStack, successUrl, from });
    dispatch(target ? backTo(target) : goBack(1, BANK_LIST_PATH));
  };

  return (
    <>
      <ModalHeader noBorder onClosePress={close} />
      <Loadable {...page}>
        <Page scrollable>
          <CompanyHeader
            image={bank.institution?.logo}
            name={bank.institution?.name || texts.unnamed}
            titleTestID="bank-details-bank-name"
            documentTitle={texts.title}
            style={styles.header}
          />
          <View style={styles.body}>
            <ConnectionBlock bank={bank} successUrl={successUrl} />
            <BankDetails bank={bank} isTracking={isTracking} />
          </View>
        </Page>
        <PageFooter>
          <DeleteBank id={id} isTracking={isTracking} fallbackPath={from || BANK_LIST_PATH} />
          <Button text={CTA.close} testID="bank-details-close-button" fontSize={14} height="medium" onPress={close} />
        </PageFooter>
      </Loadable>
    </>
  );
}
