/*
 * Draws a letting agency as a list row in one of two layouts, chosen by `rightIcon`. A request
 * gets its own frame with a plus button, while a connection goes through `CustomItem` with a
 * status and a chevron. Both put the same `Body` inside, so names, links, errors and the options
 * button look alike in each. The component keeps no state; presses and the accepting state belong
 * to the caller.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { constants } from '@/core/theme';
import { FontIcon } from '@/ui/FontIcon';
import { TouchableIcon } from '@/ui/TouchableIcon';
import { Container } from '@/ui/forms/rows/ItemWrapper';
import { ConnectItem, CustomItem } from '@/ui/forms/rows/SectionItem';
import { createStyles, useTheme } from '@/ui/theme';
import { connectionRow as texts } from '../texts';

type Props = {
  companyName?: string;
  branch?: { name?: string };
  /** A line in the primary colour under the branch. */
  sendRequest?: string;
  errorMessage?: string;
  /** Without it the row can't be pressed. */
  onPress?: () => unknown;
  /** Adds a three-dot button. */
  withOptions?: boolean;
  /**
   * Has an effect only together with `withOptions`, which draws the button.
   */
  onOptionsPress?: () => unknown;
  /**
   * Placed below the row in both layouts, outside the pressable part of a request.
   */
  underItemContent?: ReactNode;
  withTopBorder?: boolean;

  /** Lays the row out as a request: with the agent's name and a plus button, without a status or a chevron. */
  rightIcon?: boolean;
  /**
   * Shown with " @" after it, and only in a request: "Ann" becomes "Ann @".
   */
  agentName?: string;
  onRightBtnPress?: () => unknown;
  /** Shows a spinner in the plus button. */
  isAccepting?: boolean;

  /** A status of the theme's table, such as "required". */
  themeStatus?: string;
  withArrowIcon?: boolean;
  /**
   * Read by the connection layout alone. A request ignores it, as it does the status and chevron
   * props.
   */
  disabled?: boolean;
  /** The row contains its own controls. `withOptions` implies it. */
  clickableContent?: boolean;

  testID?: string;
  companyTestID?: string;
  branchTestID?: string;
  linkTestID?: string;
  errorTestID?: string;
  statusIconTestID?: string;
};

/**
 * The radii are half of the sizes, 23 of 46 and 18 of 36, which makes the avatar and the plus
 * button circles. The rotation turns the three-dot glyph by a quarter.
 */
const useStyles = createStyles((theme) => ({
  avatar: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 46,
    height: 46,
    borderRadius: 23,
    backgroundColor: theme.grayIconBg04,
  },
  options: { width: 44, height: 44, transform: [{ rotate: '90deg' }] },
  request: { paddingVertical: 15, paddingHorizontal: constants.safeArea, backgroundColor: theme.white },
  line: { borderTopWidth: 1, borderColor: theme.divider },
  row: { flexDirection: 'row', alignItems: 'center' },
  body: { flex: 1, marginRight: 12 },
  accept: { width: 36, height: 36, borderRadius: 18, backgroundColor: theme.primary },
}));

/**
 * Takes the whole `Props` so that both layouts can pass theirs on unchanged, and picks out what it
 * draws.
 */
const Body = (props: Props) => {
  const {
    companyName = '',
    branch,
    agentName,
    rightIcon,
    sendRequest,
    errorMessage,
    withOptions,
    onOptionsPress,
  } = props;
  // These keep their names on `ConnectItem`, so they are passed on together in one spread.
  const { companyTestID, branchTestID, linkTestID, errorTestID } = props;
  const styles = useStyles();
  const theme = useTheme();
  return (
    <ConnectItem
      leftIcon={
        <View style={styles.avatar}>
          <FontIcon name="profile-fill" size={24} color={theme.primary} />
        </View>
      }
      email={rightIcon && agentName ? `${agentName} @` : undefined}
      companyName={companyName}
      branchName={branch?.name ?? ''}
      link={sendRequest}
      errorMessage={errorMessage}
      withRightIcon={
        withOptions && (
          <TouchableIcon
            icon="dot-3"
            label={texts.options(companyName)}
            hitSlop={0}
            onPress={onOptionsPress}
            style={styles.options}
          />
        )
      }
      {...{ companyTestID, branchTestID, linkTestID, errorTestID }}
    />
  );
};

/**
 * The plus button stands beside the `Container`, not in it, so accepting a request doesn't also
 * trigger the row's `onPress`. The top line is on by default here; the connection layout passes
 * `withTopBorder` on as given.
 */
const RequestRow = (props: Props) => {
  const {
    companyName = '',
    onPress,
    onRightBtnPress,
    underItemContent,
    withTopBorder = true,
    withOptions,
    testID,
  } = props;
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View testID={testID} style={[styles.request, withTopBorder && styles.line]}>
      <View style={styles.row}>
        <Container onPress={onPress} clickableContent={withOptions} style={[styles.row, styles.body]}>
          <Body {...props} />
        </Container>
        <TouchableIcon
          testID="add-connection-button"
          icon="plus"
          iconColor={theme.white}
          label={texts.accept(companyName)}
          hitSlop={30}
          onPress={onRightBtnPress}
          isLoading={props.isAccepting}
          style={styles.accept}
        />
      </View>
      {underItemContent}
    </View>
  );
};

/** A letting agency in a list: a request to connect, or a connection. */
export const AgentConnectionItem = (props: Props) =>
  props.rightIcon ? (
    <RequestRow {...props} />
  ) : (
    <CustomItem
      testID={props.testID}
      onPress={() => props.onPress?.()}
      disabled={props.disabled || !props.onPress}
      clickableContent={props.clickableContent || props.withOptions}
      status={props.themeStatus}
      statusIconTestID={props.statusIconTestID}
      withArrowIcon={props.withArrowIcon}
      withBorder={props.withTopBorder}
      footer={props.underItemContent}
    >
      <Body {...props} />
    </CustomItem>
  );
