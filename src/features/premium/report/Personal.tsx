/*
 * Shows the personal part of a report as three expandable rows: details, public information and
 * electoral roll. `Personal` hands the same data to all three and gives each its open state
 * through `useOneOpen`. The sections accept missing data, so their rows still appear without it.
 */
import { StyleSheet, View } from 'react-native';
import { formatDateToSlash } from '@/core/dates';
import { addressToString } from '@/core/domain/formatAddress';
import { push } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import type { CreditReport } from '@/state/types/premiumRecords';
import { Button } from '@/ui/Button';
import { Note } from '../parts/Note';
import { EmptyLine, ExpandableRow, RowCard, ValueLine } from '../parts/rows';
import { ToneIcon } from '../parts/tones';
import { electoralRollOf } from './electoralRoll';
import { personal as texts } from './texts';
import { useOneOpen } from './useOneOpen';

type Data = CreditReport['personal'];
/**
 * `isOpen` and `onToggle` come from `toggleOf`; each section collects them as rest props and
 * passes them on to its `ExpandableRow`.
 */
type SectionProps = { data?: Data; isOpen: boolean; onToggle: () => void };

const styles = StyleSheet.create({ inset: { padding: 16 } });

const YourDetails = ({ data, ...toggle }: SectionProps) => {
  const dispatch = useAppDispatch();
  const person = data?.yourDetails;
  // Absent parts are filtered out before joining, so a person without a middle name gets one space
  // between first and last name, not two. With no person at all the name is an empty string.
  const name = [person?.firstName, person?.middleName, person?.lastName].filter(Boolean).join(' ');
  return (
    <ExpandableRow {...toggle} testID="your-detail-btn" title={texts.yourDetails} start={<ToneIcon icon="user" />}>
      <ValueLine label={texts.name} value={name} />
      <ValueLine label={texts.dateOfBirth} value={formatDateToSlash(person?.dateOfBirth)} />
      <ValueLine label={texts.phoneNumber} value={person?.phoneNumber} />
      <ValueLine label={texts.currentAddress} value={addressToString(person?.currentAddress ?? {})} />
      <View style={styles.inset}>
        <Button
          type="secondary"
          height="medium"
          fontSize={14}
          testID="update-detail-btn"
          text={texts.updateTheseDetails}
          onPress={() => dispatch(push('/dovrel-prem/cc-settings'))}
        />
      </View>
    </ExpandableRow>
  );
};

const PublicInformation = ({ data, ...toggle }: SectionProps) => {
  const ccj = data?.ccj;
  // The template strings let the number 0 and the text "0" both match. A missing count becomes
  // "undefined" and does not match, so the good news needs two known zeros and is not shown merely
  // because data is absent.
  const isClear = `${ccj?.active}` === '0' && `${ccj?.satisfied}` === '0';
  return (
    <ExpandableRow
      {...toggle}
      testID="public-info-btn"
      title={texts.yourPublicInformation}
      start={<ToneIcon icon="legal" />}
    >
      {isClear && (
        <View style={styles.inset}>
          <Note tone="good" text={texts.wooThereAreNo} />
        </View>
      )}
      <ValueLine label={texts.activeCCJs} value={ccj?.active} />
      <ValueLine label={texts.satisfiedCCJs} value={ccj?.satisfied} />
    </ExpandableRow>
  );
};

/**
 * The note and the lines are independent. Someone not registered now may still have previous
 * addresses, and someone registered may have no lines; the empty text needs both to be absent.
 */
const ElectoralRoll = ({ data, ...toggle }: SectionProps) => {
  // `?? undefined` turns a null into `undefined`, because a default parameter, such as the one in
  // `electoralRollOf`, does not replace null.
  const { isPresent, lines } = electoralRollOf(data ?? undefined);
  return (
    <ExpandableRow {...toggle} testID="elect-roll-btn" title={texts.electoralRoll} start={<ToneIcon icon="location" />}>
      {isPresent && (
        <View style={styles.inset}>
          <Note text={texts.youArePresently} />
        </View>
      )}
      {lines.map((line) => (
        <ValueLine key={line.label} {...line} />
      ))}
      {!isPresent && !lines.length && <EmptyLine text={texts.youHaveNoAddress} />}
    </ExpandableRow>
  );
};

export const Personal = ({ data }: { data?: Data }) => {
  // This argument repeats the key given to `YourDetails` below, so the two have to be renamed
  // together.
  const toggleOf = useOneOpen('YOUR_DETAIL');
  return (
    <>
      <Note text={texts.notice} />
      <RowCard>
        <YourDetails data={data} {...toggleOf('YOUR_DETAIL')} />
        <PublicInformation data={data} {...toggleOf('PUBLIC_INFO')} />
        <ElectoralRoll data={data} {...toggleOf('ELECTORAL_ROLL')} />
      </RowCard>
    </>
  );
};
