/*
 * Shows a source as a row whose shape depends on its status. The status is looked up in a config
 * that gives a lower-case status for the icon and a key for the message. A draft bypasses both: it
 * gets a "continue" button and a chevron of its own instead. The small text parts take their base
 * style from here and let the caller's style win.
 */
import { View } from 'react-native';
import type { TextProps, ViewProps } from 'react-native';
import { verificationCardConfig } from '@/core/domain/statuses';
import { CTA } from '@/core/texts/CTA';
import { itemMessages } from '@/core/texts/statuses';
import { Button } from '@/ui/Button';
import { Caption, P } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import { ArrowIcon } from './ItemWrapper';
import { CustomItem } from './SectionItem';

/**
 * With a zero basis, the text takes the width that the button and the icons leave, however long it
 * is, and wraps within it.
 */
const useStyles = createStyles((theme) => ({
  row: { paddingHorizontal: 15 },
  textBlock: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
  title: { color: theme.black, fontSize: 15, lineHeight: 18 },
  details: { marginTop: 2, fontSize: 13, lineHeight: 16 },
  message: { marginTop: 2, color: theme.primaryText, fontSize: 13, lineHeight: 16 },
  messageDeclined: { color: theme.errorText },
  button: { maxWidth: 155 },
}));

// A row's parts, exported for custom rows.

export const Wrapper = ({ style, ...props }: ViewProps) => <View {...props} style={[useStyles().textBlock, style]} />;

/**
 * The caller's style comes last here and in the other parts, so it can override any base value.
 */
export const Title = ({ style, ...props }: TextProps) => <P {...props} style={[useStyles().title, style]} />;

export const Details = ({ style, ...props }: TextProps) => <Caption {...props} style={[useStyles().details, style]} />;

/** `type` is the status in lower case; a declined one shows as a warning. */
export const Message = ({ type, style, ...props }: TextProps & { type?: string }) => {
  const styles = useStyles();
  return <Caption {...props} style={[styles.message, type === 'declined' && styles.messageDeclined, style]} />;
};

/**
 * The least that a source must have to be listed by `SourceCard`, whose custom rows may ask for
 * more fields.
 */
export type Source = {
  id?: string;
  title: string;
  description?: string;
  description2?: string;
  /** The status of its evidence. */
  status?: string;
  /**
   * In a draft, both the row and its "continue" button get this handler.
   */
  onPress: () => unknown;
};

type Props = Source & { statusIconTestID?: string };

/** An income, rent or savings source with the status of its evidence. */
export const SourceItem = ({ title, description, description2, status = '', onPress, ...row }: Props) => {
  const styles = useStyles();
  // `hasOwn` keeps out names that every object inherits: a plain lookup of "constructor" would
  // find a function. An unknown status gives no config, and so no message.
  const config = Object.hasOwn(verificationCardConfig, status) ? verificationCardConfig[status] : undefined;
  const isDraft = status === 'DRAFT';
  // False for a draft and undefined without a config or a key; both skip the message below.
  const message = !isDraft && config?.messageKey;
  // "DRAFT" gives the text, the button and the chevron drawn here, with no status for the icon, so
  // `CustomItem` must leave its own chevron out. "REJECTED" gives the text with a message, then
  // the icon and chevron of `CustomItem`.
  return (
    <CustomItem
      {...row}
      onPress={onPress}
      status={isDraft ? undefined : config?.status}
      contentPadding={11}
      clickableContent={isDraft}
      withArrowIcon={!isDraft}
      style={styles.row}
    >
      <Wrapper testID="income_sources_company">
        <Title>{title}</Title>
        {description ? <Details>{description}</Details> : null}
        {description2 ? <Details>{description2}</Details> : null}
        {message ? <Message type={config?.status}>{itemMessages[message]}</Message> : null}
      </Wrapper>
      {isDraft && (
        <>
          <Button
            text={CTA.continue}
            height="small"
            fontSize={13}
            shouldGrow={false}
            onPress={onPress}
            testID="income_continue_source_button"
            style={styles.button}
          />
          <ArrowIcon testID={row.statusIconTestID} />
        </>
      )}
    </CustomItem>
  );
};
