import { Fragment } from 'react';
import type { ReactNode } from 'react';
import { View, useWindowDimensions } from 'react-native';
import { Button } from '@/ui/Button';
import type { ButtonProps } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { LinkText, P, TextDivider } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import { Dialog } from './Dialog';
import type { DialogProps } from './Dialog';
import { ScrollArea } from './ScrollArea';

export type ConfirmationProps = {
  title?: string;
  titleTestID?: string;
  text?: string;
  /** Ends the text, without a blank between. */
  linkText?: string;
  onLinkTextClick?: () => unknown;
  linkTextTestID?: string;
  withDivider?: boolean;
  /** The screen's own content, between the text and the buttons. */
  children?: ReactNode;
  /** From top to bottom: buttons, or whatever else stands between them. */
  buttons?: readonly (ButtonProps | { component: ReactNode })[];
};

type Props = ConfirmationProps &
  Omit<DialogProps, 'children' | 'label'> & {
    /** What a screen reader calls the dialog where it has no title. */
    label?: string;
  };

const useStyles = createStyles(() => ({
  sheet: { width: '100%', maxWidth: 430, flexGrow: 0, alignSelf: 'center' },
  spaced: { marginBottom: 20 },
  buttons: { width: '100%', marginBottom: 10 },
}));

/** What a question sheet holds. */
export const ConfirmationContent = (props: ConfirmationProps) => {
  const { title, titleTestID, text, linkText, onLinkTextClick, linkTextTestID, withDivider, children, buttons } = props;
  const styles = useStyles();
  const window = useWindowDimensions();
  return (
    <ScrollArea showsVerticalScrollIndicator={false} style={[styles.sheet, { maxHeight: window.height - 100 }]}>
      {title ? (
        <Heading level={2} testID={titleTestID} style={styles.spaced}>
          {title}
        </Heading>
      ) : null}
      {text ? (
        <P style={styles.spaced}>
          {text}
          {linkText ? (
            <LinkText testID={linkTextTestID} onPress={onLinkTextClick}>
              {linkText}
            </LinkText>
          ) : null}
        </P>
      ) : null}
      {withDivider && <TextDivider mb={15} />}
      {children}
      {buttons && (
        <View style={styles.buttons}>
          {buttons.map((button, index) => (
            <Fragment key={index}>{'component' in button ? button.component : <Button {...button} />}</Fragment>
          ))}
        </View>
      )}
    </ScrollArea>
  );
};

/** The app's question sheet. Its buttons do what they say and nothing else: the screen closes it. */
export const ConfirmationDialog = (props: Props) => {
  const { title, titleTestID, text, linkText, onLinkTextClick, linkTextTestID, withDivider, ...others } = props;
  const { children, buttons, label = title || text || '', ...dialog } = others;
  const content = { title, titleTestID, text, linkText, onLinkTextClick, linkTextTestID, withDivider, buttons };
  return (
    <Dialog {...dialog} label={label}>
      <ConfirmationContent {...content}>{children}</ConfirmationContent>
    </Dialog>
  );
};
