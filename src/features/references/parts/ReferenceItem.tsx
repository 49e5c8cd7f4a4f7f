import { View } from 'react-native';
import { addressToString } from '@/core/domain/formatAddress';
import { formatValue } from '@/core/formatters';
import { push } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { FontIcon } from '@/ui/FontIcon';
import { TextWrapper } from '@/ui/forms/rows/ItemWrapper';
import { CustomItem } from '@/ui/forms/rows/SectionItem';
import { Caption, P, PrimaryText } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';
import type { Reference } from '../api';
import type { Kind } from '../kind';
import { pathsOf } from '../paths';
import { refereeNameOf, startOf, statusMessageOf } from '../summary';
import { list } from '../texts';

const useStyles = createStyles((theme) => ({
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: theme.divider,
  },
  textBlock: { gap: 2 },
  pending: { color: theme.primaryText },
  declined: { color: theme.errorText },
}));

export const ReferenceItem = ({ kind, reference }: { kind: Kind; reference: Reference }) => {
  const dispatch = useAppDispatch();
  const styles = useStyles();
  const theme = useTheme();
  const { id = '', status, companyName, rentReceiver, address, annualSalary, withVerificationMessage } = reference;
  const testID = `${kind}-reference`;
  const isDeclined = status === 'DECLINED';
  const message = kind === 'landlord' && statusMessageOf(kind, reference);
  return (
    <CustomItem
      status={status?.toLowerCase()}
      onPress={() => dispatch(push(pathsOf(kind, id).detail))}
      testID={testID}
      statusIconTestID={`${testID}-status-label`}
    >
      <View style={styles.ring}>
        <FontIcon name="legal" size={22} color={theme.grey} />
      </View>
      <TextWrapper ml={12} style={styles.textBlock}>
        <PrimaryText dark testID={`${testID}-company-name-label`}>
          {companyName || rentReceiver || refereeNameOf(reference)}
        </PrimaryText>
        {address && <P small>{addressToString(address)}</P>}
        {annualSalary ? (
          <P small testID={`${testID}-salary-value`}>{`${formatValue(annualSalary)} / ${list.perYear}`}</P>
        ) : null}
        <Caption>{startOf(reference)}</Caption>
        {message ? (
          <P small testID="reference-status-message" style={isDeclined ? styles.declined : styles.pending}>
            {message}
          </P>
        ) : null}
        {isDeclined && withVerificationMessage && <Caption style={styles.declined}>{list.teamMessage}</Caption>}
      </TextWrapper>
    </CustomItem>
  );
};
