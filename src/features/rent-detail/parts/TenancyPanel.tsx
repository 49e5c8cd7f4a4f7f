import { useState } from 'react';
import { View } from 'react-native';
import { rentTrackDetailLogs } from '@/core/events/rentTracking';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { constants } from '@/core/theme';
import { counted } from '@/core/formatters';
import { DownloadFileItem } from '@/features/documents/shared/DownloadFileItem';
import { stopTrackingRent } from '@/state/shared/tracking/dashboard';
import { currentTracking } from '@/state/shared/tracking/selectors';
import { BankLogo } from '@/ui/BankLogo';
import { Button } from '@/ui/Button';
import { Divider } from '@/ui/Divider';
import { FontIcon } from '@/ui/FontIcon';
import { Heading } from '@/ui/Heading';
import { Message } from '@/ui/Message';
import { Caption, P, PrimaryText } from '@/ui/Text';
import { AccordionSection } from '@/ui/accordion/AccordionSection';
import { confirm } from '@/ui/dialogs/confirm';
import { createStyles, useTheme } from '@/ui/theme';
import { startAgain } from '../actions';
import { describeTenancy } from '../rules';
import { texts } from '../texts';

const useStyles = createStyles((theme) => ({
  panel: { borderTopWidth: 1, borderBottomWidth: 1, borderColor: theme.divider, backgroundColor: theme.white },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: constants.safeArea },
  title: { flex: 1, color: theme.black },
  down: { transform: [{ rotate: '90deg' }] },
  body: { gap: 24, paddingBottom: 24 },
  group: { gap: 12 },
  labels: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 8 },
  bank: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  bankTexts: { flex: 1 },
  moving: { alignSelf: 'flex-start', width: 'auto' },
}));

const Labels = ({ label, value }: { label: string; value: string }) => (
  <>
    <View style={useStyles().labels}>
      <P small bold>
        {label}
      </P>
      <P small>{value}</P>
    </View>
    <Divider />
  </>
);

const TenancyList = () => {
  const styles = useStyles();
  const documents = useAppSelector(
    (state) => state.simplifiedRT.trackerSettingsData.find(({ deletedAt }) => !deletedAt)?.documents,
  );
  if (!documents) return null;
  return (
    <View style={styles.group}>
      <Labels label={texts.proofOfTenancy} value={counted(documents.length, texts.document)} />
      <View>
        {documents.map(({ id, documentName, documentRefId, createdAt }) => (
          <DownloadFileItem key={id} document={{ decodeFileName: documentName, documentRefId, updatedAt: createdAt }} />
        ))}
      </View>
    </View>
  );
};

const StopOrStart = ({ isStopped }: { isStopped: boolean }) => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const id = useAppSelector(currentTracking)?.id;
  const askToStop = () => {
    rentTrackDetailLogs.rtDetailPageStopRt();
    return confirm({
      title: texts.areYouSure,
      text: texts.popupMessage,
      yes: texts.stopMyRent,
      isDismissible: false,
      onYes: () => dispatch(stopTrackingRent(id, true)),
    });
  };
  return (
    <View style={styles.group}>
      <Divider />
      <Heading level={2} as={PrimaryText} black>
        {isStopped ? texts.startRentTracking : texts.stopRentTracking}
      </Heading>
      <Message type="info" text={isStopped ? texts.startRentMessageInfo : texts.messageInfo} mt={0} mb={0} />
      {isStopped ? (
        <Button type="secondary" text={texts.setupRent} fontSize={16} onPress={() => dispatch(startAgain())} />
      ) : (
        <>
          <Button type="secondary" text={texts.stopRentTracking} fontSize={16} onPress={askToStop} />
          <Caption align="center">{texts.stopRentInfo}</Caption>
        </>
      )}
    </View>
  );
};

const Details = ({ isStopped }: { isStopped: boolean }) => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const detail = useAppSelector((state) => state.simplifiedRT.settingsData);
  const tenancy = describeTenancy(detail);
  return (
    <View style={styles.body}>
      <View style={styles.group}>
        <Labels label={texts.currentAddress} value={tenancy.addressDuration} />
        <P black>{tenancy.currentAddress}</P>
      </View>
      <TenancyList />
      {!isStopped && (
        <Button
          type="secondary"
          height="medium"
          fontSize={15}
          ph={20}
          shouldGrow={false}
          text={texts.movingHouse}
          onPress={() => dispatch(startAgain())}
          style={styles.moving}
        />
      )}
      <View style={styles.group}>
        <Labels label={texts.rentPayments} value={counted(detail.transactionsCount ?? 0, texts.transaction)} />
        <View style={styles.bank}>
          <BankLogo logo={tenancy.bankLogo} />
          <View style={styles.bankTexts}>
            <P black>{tenancy.rent}</P>
            <P small>{tenancy.owner}</P>
            <P small>{tenancy.total}</P>
          </View>
        </View>
      </View>
      <StopOrStart isStopped={isStopped} />
    </View>
  );
};

/** The tracked home, its documents and bank, and the way to stop or start again; closed at first. */
export const TenancyPanel = ({ isStopped }: { isStopped: boolean }) => {
  const styles = useStyles();
  const theme = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  const header = (
    <View style={styles.header}>
      <FontIcon name="key" size={20} color={theme.primary} />
      <PrimaryText bold style={styles.title}>
        {texts.yourDetails}
      </PrimaryText>
      <FontIcon
        name={isOpen ? 'keyboard_arrow_left' : 'keyboard_arrow_right'}
        size={24}
        color={isOpen ? theme.primary : theme.textColor}
        style={styles.down}
      />
    </View>
  );
  return (
    <View style={styles.panel}>
      <AccordionSection isOpen={isOpen} setIsOpen={setIsOpen} header={header} withPV={false}>
        <Details isStopped={isStopped} />
      </AccordionSection>
    </View>
  );
};
