import type { ReactNode } from 'react';
import { Image, View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';
import { Button } from '@/ui/Button';
import type { ButtonProps } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { P, PrimaryTitle } from '@/ui/Text';
import { HeaderContent, RightLink } from '@/ui/headers/HeaderUtils';
import { createStyles } from '@/ui/theme';
import { CentrallyLocatedDialog } from './CentrallyLocatedDialog';
import type { DialogProps } from './Dialog';

type Props = Pick<DialogProps, 'isVisible' | 'isQueued' | 'onModalHide'> & {
  /** Handles the close button, the backdrop and Escape. */
  onClose: () => void;
  closeTestID?: string;
  picture: ImageSourcePropType;
  pictureWidth?: number;
  pictureHeight?: number;
  title: string;
  text?: ReactNode;
  children?: ReactNode;
  /** The first is filled, the others are text-style. */
  buttons: readonly ButtonProps[];
  /** Rendered full-width at the bottom of the card. */
  footer?: ReactNode;
};

const useStyles = createStyles((theme) => ({
  header: { minHeight: 45 },
  content: { alignItems: 'center', gap: 12, paddingBottom: 20 },
  title: { fontSize: 24, lineHeight: 30, color: theme.primaryTitleColor },
}));

/** A prompt card: a picture, a short text and buttons. */
export const PictureDialog = (props: Props) => {
  const { onClose, closeTestID, picture, pictureWidth = 160, pictureHeight = 160, title, text, children } = props;
  const { buttons, footer, ...dialog } = props;
  const styles = useStyles();
  return (
    <CentrallyLocatedDialog
      isVisible={dialog.isVisible}
      isQueued={dialog.isQueued}
      onModalHide={dialog.onModalHide}
      label={title}
      onClosePress={onClose}
      onBackdropPress={onClose}
      withCustomHeader={
        <HeaderContent style={styles.header}>
          <RightLink iconName="bigclose" testID={closeTestID} onPress={onClose} />
        </HeaderContent>
      }
      content={
        <View style={styles.content}>
          <Image
            source={picture}
            resizeMode="contain"
            accessible={false}
            style={{ width: pictureWidth, height: pictureHeight }}
          />
          <Heading level={2} as={PrimaryTitle} align="center" style={styles.title}>
            {title}
          </Heading>
          {text ? <P align="center">{text}</P> : null}
          {children}
        </View>
      }
      customBtn={buttons.map((button, index) => (
        <Button
          key={button.text}
          height="medium"
          fontSize={16}
          {...(index > 0 && { type: 'tertiary', nounderline: true })}
          {...button}
        />
      ))}
      footer={footer}
    />
  );
};
