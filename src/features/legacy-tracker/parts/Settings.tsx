/*
 * Lists the running tracking and the stopped ones, and offers to start a new one. The store
 * already keeps them apart as `active` and `previous`, and both go through the same row, whose
 * `mode` decides what it shows. A press on a row opens the details page with the id and that mode
 * in the navigation state. Starting goes through `startNewTenancy`, which clears earlier answers
 * before it navigates.
 */
import { View } from 'react-native';
import { addressToString } from '@/core/domain/formatAddress';
import { statusIcon, statusText } from '@/core/domain/paymentStatuses';
import { formatValue } from '@/core/formatters';
import { push } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { constants } from '@/core/theme';
import type { RentTrackerSetting } from '@/state/types/rentRecords';
import { Button } from '@/ui/Button';
import { Divider } from '@/ui/Divider';
import { P, PrimaryText } from '@/ui/Text';
import { StatusIcon, TextWrapper } from '@/ui/forms/rows/ItemWrapper';
import { Section } from '@/ui/forms/rows/Section';
import { CustomItem } from '@/ui/forms/rows/SectionItem';
import { createStyles } from '@/ui/theme';
import { startNewTenancy } from '../actions';
import { DETAILS } from '../paths';
import { perPeriod } from '../rules';
import type { DetailsState } from '../rules';
import { overview as texts } from '../texts';

const useStyles = createStyles((theme) => ({
  textBlock: { gap: 4 },
  pending: { color: theme.primaryText },
  failed: { color: theme.errorText },
  empty: { gap: 16, padding: constants.safeArea },
}));

const TrackingRow = ({ setting, mode }: { setting: RentTrackerSetting; mode: DetailsState['mode'] }) => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  // The default lets a setting without an address still be formatted; it covers `undefined` but
  // not `null`. A setting without a payment simply loses its amount line.
  const { id, payment, address = {} } = setting;
  const isActive = mode === 'active';
  // Left undefined for a stopped tracking, which removes both the status text and the icon below
  // with one condition.
  const status = isActive ? setting.status : undefined;
  // Only `PENDING` gets the neutral colour. Any other status that has an entry in `statusText` is
  // shown in the error colour, so a new entry there would read as a failure. A status without a
  // text still gets its icon. The amount isn't divided by 100 here, so it has to come in pounds.
  return (
    <CustomItem
      withStatusIcon={false}
      testID={isActive ? 'rent-tracking-active-item' : 'previously-tracked'}
      onPress={() => dispatch(push(DETAILS, { id, mode } satisfies DetailsState))}
    >
      <TextWrapper style={styles.textBlock}>
        {payment && (
          <PrimaryText testID="rent-tracking-amount" black>
            {perPeriod(formatValue(payment.amount, true), payment.frequency)}
          </PrimaryText>
        )}
        <P small testID="rent-tracking-address">
          {addressToString(address)}
        </P>
        {status && statusText[status] ? (
          <P small testID="rent-tracking-text-status" style={status === 'PENDING' ? styles.pending : styles.failed}>
            {statusText[status]}
          </P>
        ) : null}
      </TextWrapper>
      {status ? <StatusIcon status={statusIcon[status]} testID="rent-tracking-status" /> : null}
    </CustomItem>
  );
};

/** The running tracking and the stopped ones. */
export const Settings = () => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { active, previous } = useAppSelector((state) => state.rentTracking.settings);
  // Shared by the button under a running tracking and the one in the empty state, so both lead to
  // the short setup and not to the wizard.
  const start = () => dispatch(startNewTenancy());
  // The first section stays even with nothing running, because it then holds the way to start; the
  // section of stopped trackings disappears when its list is empty.
  return (
    <>
      <Section hasTopMargin title={texts.active} titleTestID="tracking-settings-title">
        {active ? (
          <>
            <TrackingRow setting={active} mode="active" />
            <Divider />
            <Button
              type="tertiary"
              nounderline
              fontSize={13}
              icon="add-circle-outline"
              text={texts.newTenancy}
              testID="start-new-tenancy-button"
              onPress={start}
            />
          </>
        ) : (
          <View style={styles.empty}>
            <P align="center">{texts.noTracking}</P>
            <Button text={texts.startTracking} testID="start-tracking-rent-button" onPress={start} />
          </View>
        )}
      </Section>
      {previous.length > 0 && (
        <Section title={texts.previous}>
          {previous.map((setting) => (
            <TrackingRow key={setting.id} setting={setting} mode="previous" />
          ))}
        </Section>
      )}
    </>
  );
};
