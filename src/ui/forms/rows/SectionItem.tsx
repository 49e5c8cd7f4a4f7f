/*
 * Builds several kinds of row from the same wrapper, text column, status icon and chevron. Except
 * for the agent connection, a component takes out the props that it draws itself and hands the
 * rest to the wrapper, directly or through another row, so press handling and borders are decided
 * there. The agent connection returns bare content without a wrapper and needs a row around it.
 * The variants differ mainly in what stands at the end of the row and when it is hidden.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { IconName } from '@/assets/icons/glyphs';
import { FontIcon } from '@/ui/FontIcon';
import { Caption, P, PrimaryLightText, PrimaryText, StyledText } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';
import { useWindowFit } from '@/ui/useWindowFit';
import { ArrowIcon, Hidden, ItemSubtitle, ItemWrapper, StatusIcon, TextWrapper } from './ItemWrapper';
import type { ItemWrapperProps } from './ItemWrapper';

/**
 * `main` takes the free width and can shrink, which keeps the icons after it at the end of the
 * row. `ring` is a circle because its radius, 23, is half of its side, 46; change them together.
 */
const useStyles = createStyles((theme) => ({
  main: { flexDirection: 'row', flexGrow: 1, flexShrink: 1, alignItems: 'center', justifyContent: 'space-between' },
  connection: { gap: 2 },
  email: { color: theme.grey },
  primary: { color: theme.primaryText },
  error: { color: theme.errorText },
  label: { color: theme.textColor, fontSize: 13, lineHeight: 16 },
  missing: { color: theme.slateGray, fontSize: 18, lineHeight: 21 },
  end: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  add: { color: theme.successText, fontSize: 14, textTransform: 'uppercase' },
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 46,
    height: 46,
    borderWidth: 1,
    borderRadius: 23,
    borderColor: theme.grayIconBg04,
    backgroundColor: theme.white,
  },
  value: { opacity: 0.9 },
}));

type Pressed = { onPress: () => unknown; testID?: string };

type BankItemProps = Pressed & {
  title: string;
  /** A warning. */
  subTitle?: string;
  /** In lower case. */
  status?: string;
};

/** A row with a title, a warning below it, and a status icon. */
export const BankItem = ({ title, subTitle, status, ...row }: BankItemProps) => (
  <ItemWrapper {...row}>
    <TextWrapper>
      <PrimaryText black>{title}</PrimaryText>
      <ItemSubtitle>{subTitle}</ItemSubtitle>
    </TextWrapper>
    <StatusIcon status={status} />
    <ArrowIcon />
  </ItemWrapper>
);

/** A menu row. */
export const SectionItem = (props: Omit<BankItemProps, 'subTitle'>) => <BankItem {...props} />;

/**
 * The wrapper's own `onPress` type is dropped and declared again as required, so a custom row
 * can't be built without a handler.
 */
type CustomItemProps = Omit<ItemWrapperProps, 'onPress'> & {
  onPress: () => unknown;
  /** In lower case. */
  status?: string;
  /** Applies to the status icon and the chevron. */
  statusIconTestID?: string;
  /**
   * On unless switched off, like the chevron. A row that draws its own chevron among its children
   * has to switch `withArrowIcon` off, or there would be two.
   */
  withStatusIcon?: boolean;
  withArrowIcon?: boolean;
};

/** A row with custom content. */
export const CustomItem = (props: CustomItemProps) => {
  // `onPress`, `disabled` and `clickableContent` stay in `row` on purpose: the wrapper gets them,
  // and the chevron's handler is worked out from them below.
  const { children, status, statusIconTestID, withStatusIcon = true, withArrowIcon = true, ...row } = props;
  // The chevron gets a handler of its own only with `clickableContent` on a row that isn't
  // disabled. The status doubles as the test ID of a hidden element. With both icons on,
  // `statusIconTestID` is on two elements, so a query for a single one would fail.
  return (
    <ItemWrapper {...row}>
      <Hidden testID={status} />
      <View style={useStyles().main}>{children}</View>
      {withStatusIcon && <StatusIcon status={status} testID={statusIconTestID} />}
      {withArrowIcon && (
        <ArrowIcon
          testID={statusIconTestID}
          onPress={row.clickableContent && !row.disabled ? row.onPress : undefined}
        />
      )}
    </ItemWrapper>
  );
};

/**
 * Each text is left out when it is empty, so the two required names can be passed as empty strings
 * to hide their lines.
 */
type ConnectItemProps = {
  leftIcon: ReactNode;
  email?: string;
  companyName: string;
  branchName: string;
  link?: string;
  errorMessage?: string;
  companyTestID?: string;
  branchTestID?: string;
  linkTestID?: string;
  errorTestID?: string;
  /** After the texts. */
  withRightIcon?: ReactNode;
};

/** The content of an agent connection row; the screen provides the row itself. */
export const ConnectItem = (props: ConnectItemProps) => {
  const { leftIcon, email, companyName, branchName, link, errorMessage, withRightIcon } = props;
  const styles = useStyles();
  // With large text the limit of one line is lifted (`undefined` means no limit), so that the
  // branch name wraps rather than being cut off.
  const { hasLargeText } = useWindowFit();
  return (
    <>
      {leftIcon}
      <TextWrapper ml={15} style={styles.connection}>
        {email ? (
          <P small style={styles.email}>
            {email}
          </P>
        ) : null}
        {companyName ? (
          <P testID={props.companyTestID} black>
            {companyName}
          </P>
        ) : null}
        {branchName ? (
          <Caption numberOfLines={hasLargeText ? undefined : 1} testID={props.branchTestID}>
            {branchName}
          </Caption>
        ) : null}
        {link ? (
          <P small testID={props.linkTestID} style={styles.primary}>
            {link}
          </P>
        ) : null}
        {errorMessage ? (
          <P small testID={props.errorTestID} style={styles.error}>
            {errorMessage}
          </P>
        ) : null}
      </TextWrapper>
      {withRightIcon}
    </>
  );
};

/**
 * Unlike the other rows, this one may come without `onPress`.
 */
type AccountItemProps = Partial<Pressed> & {
  label?: string;
  /** The value, or a prompt for it. */
  title: string;
  subTitle?: string;
  /**
   * Turns `title` into a prompt: it is drawn in the `missing` style, the chevron takes the success
   * colour, and `add` may show before it.
   */
  isEmpty?: boolean;
  /** Shows the subtitle as an error. */
  isFailed?: boolean;
  /** Shown at the end while there is no value. */
  add?: string;
  /**
   * Hides both the `add` text and the chevron, and goes on to the wrapper with the rest of `row`.
   */
  disabled?: boolean;
  withBorder?: ItemWrapperProps['withBorder'];
  statusTestID?: string;
};

/** An account value under its label. */
export const AccountItem = (props: AccountItemProps) => {
  // An empty row with `add="Add"` ends in "Add" and a chevron in the success colour. Once there is
  // a value, only a chevron in its default colour is left. When disabled, the end is an empty
  // view, which still carries `statusTestID` and can be found by it.
  const { label, title, subTitle, isEmpty, isFailed, add, statusTestID, ...row } = props;
  const styles = useStyles();
  const theme = useTheme();
  return (
    <ItemWrapper {...row}>
      <TextWrapper>
        {label ? <StyledText style={styles.label}>{label}</StyledText> : null}
        {isEmpty ? <StyledText style={styles.missing}>{title}</StyledText> : <PrimaryText black>{title}</PrimaryText>}
        <ItemSubtitle progress={isFailed ? 'ERROR' : 'DISABLED'}>{subTitle}</ItemSubtitle>
      </TextWrapper>
      <View testID={statusTestID} style={styles.end}>
        {!row.disabled && isEmpty && add ? <StyledText style={styles.add}>{add}</StyledText> : null}
        {!row.disabled && <ArrowIcon color={isEmpty ? theme.success : undefined} />}
      </View>
    </ItemWrapper>
  );
};

/**
 * Only the handler and the border can be set from outside. There is no status to pass, so
 * `CustomItem` works with an undefined one.
 */
type InfoItemProps = { label: string; value: string; icon: IconName } & Pick<CustomItemProps, 'onPress' | 'withBorder'>;

/** An icon, a label, and the value below it. */
export const InfoItem = ({ label, value, icon, ...row }: InfoItemProps) => {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <CustomItem {...row}>
      <View style={styles.ring}>
        <FontIcon name={icon} size={24} color={theme.grey} />
      </View>
      <TextWrapper ml={15}>
        <Caption>{label}</Caption>
        <PrimaryLightText dark style={styles.value}>
          {value}
        </PrimaryLightText>
      </TextWrapper>
    </CustomItem>
  );
};
