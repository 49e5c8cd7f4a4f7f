import { Fragment } from 'react';
import type { ReactNode } from 'react';
import { View, useWindowDimensions } from 'react-native';
import { Button } from '@/ui/Button';
import type { ButtonProps } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { LongShield } from '@/ui/Shield';
import { LinkText, P, TextDivider } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import { Dialog } from './Dialog';
import type { DialogProps } from './Dialog';
import { ScrollArea } from './ScrollArea';

type ConfirmationProps = {
  title?: string;
  titleTestID?: string;
  text?: string;
  /** Appended to the text, without a space. */
  linkText?: string;
  onLinkTextClick?: () => unknown;
  linkTextTestID?: string;
  withDivider?: boolean;
  /** Rendered between the text and the buttons. */
  children?: ReactNode;
  /** Buttons or custom components, from top to bottom. */
  buttons?: readonly (ButtonProps | { component: ReactNode })[];
};

type Props = ConfirmationProps &
  Omit<DialogProps, 'children' | 'label'> & {
    /** The accessible name when there is no title. */
    label?: string;
  };

const useStyles = createStyles(() => ({
  sheet: { width: '100%', maxWidth: 430, flexGrow: 0, alignSelf: 'center' },
  spaced: { marginBottom: 20 },
  buttons: { width: '100%', marginBottom: 10 },
}));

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
      {/* A button may lie where the question was raised. */}
      <LongShield />
    </ScrollArea>
  );
};

/** A confirmation sheet. Its buttons don't close it: the caller controls `isVisible`. */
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
