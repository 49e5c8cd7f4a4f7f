import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { IconName } from '@/assets/icons/glyphs';
import { verifyIconConfig } from '@/core/domain/statuses';
import type { ColorName } from '@/core/theme';
import type { EvidenceNote } from '@/state/types/rentRecords';
import { FontIcon } from '@/ui/FontIcon';
import { Heading } from '@/ui/Heading';
import { Message } from '@/ui/Message';
import type { MessageProps, MessageType } from '@/ui/Message';
import { P, PrimaryText } from '@/ui/Text';
import type { AlignedTextProps } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';

type Props = {
  title?: string;
  /** The item's status, which chooses the badge's icon, and the badge's text for each status. */
  badge?: { status?: string; texts: Partial<Record<string, string>> };
  /** A status line, such as "Under 3 Months". */
  status?: string;
  statusIcon?: { name: IconName; color: ColorName };
  evidenceNote?: EvidenceNote;
  /** A button inside the note. */
  noteButton?: MessageProps['buttonProps'];
  withLightning?: boolean;
  hideMessage?: boolean;
  /** Stacked below the note, with a gap. */
  children?: ReactNode;
};

const messageTypes: Partial<Record<string, MessageType>> = { warn_simple: 'warn', warn: 'error', dark: 'dark' };
// The icon colours have too little contrast for text.
const textColors: Partial<Record<ColorName, ColorName>> = { success: 'successText', primary: 'primaryText' };
const errorIcon: Props['statusIcon'] = { name: 'rt-error', color: 'error' };

const useStyles = createStyles((theme) => ({
  stack: { gap: 16 },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12, rowGap: 6 },
  formTitle: { color: theme.black, fontSize: 16, lineHeight: 18 },
  title: { flexGrow: 1, color: theme.black, fontSize: 22, lineHeight: 28 },
  mark: { flexDirection: 'row', alignItems: 'center', gap: 5, flexShrink: 1 },
  markText: { fontSize: 13, textTransform: 'uppercase' },
}));

/** The title above an item's amount. */
export const FormTitle = (props: Pick<AlignedTextProps, 'children'>) => (
  <Heading level={2} as={PrimaryText} {...props} style={useStyles().formTitle} />
);

type MarkProps = { text?: string; icon: IconName; size: number; color: ColorName; textColor: ColorName };

const Mark = ({ text, icon, size, color, textColor }: MarkProps) => {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.mark}>
      {text ? (
        <P small style={[styles.markText, { color: theme[textColor] }]}>
          {text}
        </P>
      ) : null}
      <FontIcon name={icon} size={size} color={theme[color]} />
    </View>
  );
};

/** The evidence area of an income, rent or savings item: a title with its status, the note, and the content. */
export const ItemVerification = (props: Props) => {
  const { title, badge, status, statusIcon = errorIcon, evidenceNote, noteButton, withLightning, hideMessage } = props;
  const styles = useStyles();
  const icon = verifyIconConfig[badge?.status ?? ''];
  return (
    <View style={styles.stack}>
      {title || icon || status ? (
        <View style={styles.head}>
          {title ? (
            <Heading level={2} bold style={styles.title}>
              {title}
            </Heading>
          ) : null}
          {icon && (
            <Mark
              text={badge?.texts[badge.status ?? '']}
              icon={icon.iconName}
              size={18}
              color={icon.colorKey}
              textColor={icon.textColorKey ?? textColors[icon.colorKey] ?? 'black'}
            />
          )}
          {status ? (
            <Mark text={status} icon={statusIcon.name} size={19} color={statusIcon.color} textColor="black" />
          ) : null}
        </View>
      ) : null}
      {!hideMessage && (
        <Message
          mt={0}
          type={messageTypes[evidenceNote?.type ?? ''] ?? 'info'}
          text={evidenceNote?.note}
          withLightning={withLightning}
          withButton
          buttonProps={noteButton}
        />
      )}
      {props.children}
    </View>
  );
};
