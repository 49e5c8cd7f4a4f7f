import { View } from 'react-native';
import type { ColorName, StatusName } from '@/core/theme';
import { PrimaryText, StyledText } from '@/ui/Text';
import { faces } from '@/ui/fonts';
import { createStyles, useTheme } from '@/ui/theme';
import { ArrowIcon, Hidden, ItemSubtitle, ItemWrapper, StatusIcon, TextWrapper } from './ItemWrapper';
import type { ItemWrapperProps } from './ItemWrapper';

type ProgressText = {
  begin: string;
  inProgress: string;
  optional?: string;
  homeowner?: string;
  can_not_provide?: string;
};

type Indicator = {
  icon?: StatusName;
  text?: keyof ProgressText;
  /** Applies to the text. */
  color?: ColorName;
  /** The chevron's colour, if there is one. */
  arrow?: ColorName;
};

const verified: Indicator = { icon: 'success', arrow: 'greyLight' };
const failed: Indicator = { icon: 'fail', arrow: 'greyLight' };
const pending: Indicator = { icon: 'pending', arrow: 'primary' };
const toDo: Indicator = { text: 'inProgress', color: 'errorText', arrow: 'error' };
const begun: Indicator = { text: 'inProgress', color: 'primaryText', arrow: 'primary' };
const closed: Indicator = { text: 'inProgress', color: 'greyLight' };

const indicators: { [progress: string]: Indicator | undefined } = {
  DONE: verified,
  VERIFIED: verified,
  AUTO_VERIFIED: verified,
  MANUALLY_VERIFIED: verified,
  NOT_RENT: verified,
  NOT_LIVED_IN_UK: verified,
  SELF_CERTIFIED_COMPLETE: verified,
  SELF_EMPLOYED: verified,
  STUDENT: verified,
  RETIRED: verified,
  UNEMPLOYED: verified,
  SELF_CERTIFIED: { icon: 'self_certified', arrow: 'greyLight' },
  INVITED: { text: 'inProgress', color: 'successText', arrow: 'success' },
  COMPLETE: { text: 'inProgress', color: 'successText' },
  REQUIRED: toDo,
  NOT_STARTED: toDo,
  OPTIONAL: { text: 'optional', color: 'greyLight', arrow: 'greyLight' },
  FAIL: failed,
  ERROR: failed,
  NOT_FOUND: failed,
  EXPIRED: failed,
  REJECTED: failed,
  AUTO_REJECTED: failed,
  BLOCKED: failed,
  READY_TO_VERIFY: failed,
  IN_PROGRESS: begun,
  DRAFT: begun,
  LC_IN_PROGRESS: { icon: 'pending', arrow: 'greyLight' },
  PENDING: pending,
  VERIFICATION: pending,
  MANUAL_REVIEW: pending,
  HOMEOWNER: { text: 'homeowner', color: 'greyLight' },
  CAN_NOT_PROVIDE: { text: 'can_not_provide', color: 'greyLight' },
  DISABLED: closed,
  COMING_SOON: closed,
  NO: { text: 'begin', color: 'successText', arrow: 'success' },
};

const useStyles = createStyles((theme) => ({
  disabled: { color: theme.greyLight },
  end: { flexDirection: 'row', flexShrink: 1, alignItems: 'center', maxWidth: '50%', marginLeft: 8, gap: 4 },
  text: { ...faces.medium, flexShrink: 1, minWidth: 0, fontSize: 14, textAlign: 'right', textTransform: 'uppercase' },
}));

type Props = {
  title: string;
  /** The subtitle for each progress status. */
  subTitles: { readonly [progress: string]: string | undefined };
  /** In upper case. */
  progress?: string;
  /** The text at the end of the row. */
  progressText: ProgressText;
  onPress: () => unknown;
  disabled?: boolean;
  withBorder?: ItemWrapperProps['withBorder'];
  testID?: string;
  statusTestID?: string;
  statusTextTestID?: string;
};

/** A Leasecard section row with its progress. */
export const PassportItem = (props: Props) => {
  const { title, subTitles, progress = '', progressText, statusTestID, statusTextTestID, ...row } = props;
  const styles = useStyles();
  const theme = useTheme();
  const known = Object.hasOwn(indicators, progress) ? indicators[progress] : undefined;
  const { icon, text, color = 'successText', arrow }: Indicator = known ?? { arrow: 'greyLight' };
  return (
    <ItemWrapper {...row}>
      <TextWrapper>
        <PrimaryText black={!row.disabled} style={row.disabled && styles.disabled}>
          {title}
        </PrimaryText>
        <ItemSubtitle progress={progress} testID="rent-income-text-status">
          {Object.hasOwn(subTitles, progress) ? subTitles[progress] : undefined}
        </ItemSubtitle>
      </TextWrapper>
      <Hidden testID={statusTextTestID}>{progress}</Hidden>
      <View testID={statusTestID} style={styles.end}>
        <StatusIcon status={icon} />
        {text ? <StyledText style={[styles.text, { color: theme[color] }]}>{progressText[text]}</StyledText> : null}
        {arrow ? <ArrowIcon color={theme[arrow]} /> : null}
      </View>
    </ItemWrapper>
  );
};
