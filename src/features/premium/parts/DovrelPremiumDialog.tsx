import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { ColorName } from '@/core/theme';
import { Divider } from '@/ui/Divider';
import { Heading } from '@/ui/Heading';
import { LinkText, P, Subtitle } from '@/ui/Text';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';
import { createStyles } from '@/ui/theme';
import { ScoreBadge } from './ScoreBadge';

type Props = {
  isVisible: boolean;
  title: string;
  /** A grade badge beside the title. */
  badge?: { text: string; color: ColorName };
  content?: string;
  /** A link that ends the paragraph. */
  buttonTitle?: string;
  /** A link on a line of its own. */
  linkText?: string;
  linkTestID?: string;
  /** Handles either link. */
  onLinkTextClick?: () => unknown;
  withDivider?: boolean;
  children?: ReactNode;
  buttons: readonly { text: string; onPress: () => unknown }[];
};

const useStyles = createStyles((theme) => ({
  body: { gap: 16, paddingBottom: 24 },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: { flexShrink: 1, fontSize: 26, lineHeight: 32, color: theme.black },
}));

/** The sheet that explains an insight, a grade or a slider. Only its buttons close it. */
export const DovrelPremiumDialog = (props: Props) => {
  const { isVisible, title, badge, content, buttonTitle, linkText, onLinkTextClick, withDivider, children } = props;
  const styles = useStyles();
  const buttons = props.buttons.map((button) => ({ ...button, testID: 'confirm-button' }));
  return (
    <ConfirmationDialog isVisible={isVisible} label={title} buttons={buttons}>
      <View style={styles.body}>
        <View style={styles.head}>
          <Heading level={2} as={Subtitle} bold style={styles.title}>
            {title}
          </Heading>
          {badge && <ScoreBadge {...badge} />}
        </View>
        {content ? (
          <P>
            {content}
            {buttonTitle ? (
              <LinkText testID="action-button" onPress={onLinkTextClick}>
                {buttonTitle}
              </LinkText>
            ) : null}
          </P>
        ) : null}
        {linkText ? (
          <LinkText testID={props.linkTestID ?? 'link-button'} onPress={onLinkTextClick}>
            {linkText}
          </LinkText>
        ) : null}
        {withDivider && <Divider />}
        {children}
      </View>
    </ConfirmationDialog>
  );
};
