import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Divider } from '@/ui/Divider';
import { Heading } from '@/ui/Heading';
import { LinkText, P, Subtitle } from '@/ui/Text';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';
import { createStyles } from '@/ui/theme';

type Props = {
  isVisible: boolean;
  title: string;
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
  title: { fontSize: 26, lineHeight: 32, color: theme.black },
}));

/** The sheet that explains an insight, the report or a slider. Only its buttons close it. */
export const DovrelPremiumDialog = (props: Props) => {
  const { isVisible, title, content, buttonTitle, linkText, onLinkTextClick, withDivider, children } = props;
  const styles = useStyles();
  const buttons = props.buttons.map((button) => ({ ...button, testID: 'confirm-button' }));
  return (
    <ConfirmationDialog isVisible={isVisible} label={title} buttons={buttons}>
      <View style={styles.body}>
        <Heading level={2} as={Subtitle} bold style={styles.title}>
          {title}
        </Heading>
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
