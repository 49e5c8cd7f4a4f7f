import { isValidElement } from 'react';
import type { ReactElement, ReactNode } from 'react';
import { Image, View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';
import { Button } from '@/ui/Button';
import type { ButtonProps } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { P, PrimaryTitle } from '@/ui/Text';
import { HeaderContent, RightLink } from '@/ui/headers/HeaderUtils';
import { CloseIcon } from '@/ui/TouchableIcon';
import { createStyles, useTheme } from '@/ui/theme';
import { CentrallyLocatedDialog } from './CentrallyLocatedDialog';
import type { DialogProps } from './Dialog';

type Props = Pick<DialogProps, 'isVisible' | 'isQueued' | 'onModalHide'> & {
  /** Handles the close button, the backdrop and Escape. Without it, only the buttons close the card. */
  onClose?: () => void;
  /** Keeps a tap on the backdrop from closing the card. */
  ignoresBackdrop?: boolean;
  closeTestID?: string;
  /** Spans the top of the card; `picture` is then centred on its lower edge. */
  banner?: ImageSourcePropType | ReactElement;
  picture?: ImageSourcePropType;
  pictureWidth?: number;
  pictureHeight?: number;
  /** A smaller line above the title. */
  titleTop?: string;
  title: string;
  text?: ReactNode;
  children?: ReactNode;
  /** The first is filled, the others are text-style. */
  buttons: readonly ButtonProps[];
  /** A button component of its own that goes first, in place of the filled one. */
  mainButton?: ReactNode;
  /** Rendered full-width at the bottom of the card. */
  footer?: ReactNode;
};

const useStyles = createStyles((theme) => ({
  header: { minHeight: 45 },
  noHeader: { height: 28 },
  banner: { width: '100%', height: 150, marginBottom: 20, borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  clipped: { overflow: 'hidden' },
  overBanner: { position: 'absolute', top: 0, right: 0 },
  content: { alignItems: 'center', gap: 12, paddingBottom: 20 },
  title: { fontSize: 24, lineHeight: 30, color: theme.primaryTitleColor },
}));

const nothing = () => {};

const Picture = ({ banner, picture, pictureWidth: width = 160, pictureHeight: height = 160 }: Props) => {
  const overlap = banner ? { alignSelf: 'center' as const, marginTop: -20 - height / 2, marginBottom: 12 } : undefined;
  return picture ? (
    <Image source={picture} resizeMode="contain" accessible={false} style={[{ width, height }, overlap]} />
  ) : null;
};

const Header = (props: Props) => {
  const { banner, onClose, closeTestID } = props;
  const styles = useStyles();
  const theme = useTheme();
  if (banner) {
    return (
      <View>
        {isValidElement(banner) ? (
          <View style={[styles.banner, styles.clipped]}>{banner}</View>
        ) : (
          <Image source={banner} resizeMode="cover" accessible={false} style={styles.banner} />
        )}
        {/* Here, because the scrolling content would clip it. */}
        <Picture {...props} />
        {onClose && (
          <CloseIcon background={theme.white} testID={closeTestID} onPress={onClose} style={styles.overBanner} />
        )}
      </View>
    );
  }
  if (!onClose) return <View style={styles.noHeader} />;
  return (
    <HeaderContent style={styles.header}>
      <RightLink iconName="bigclose" testID={closeTestID} onPress={onClose} />
    </HeaderContent>
  );
};

/** A prompt card: a picture, a short text and buttons. */
export const PictureDialog = (props: Props) => {
  const { onClose, title, text, children } = props;
  const { titleTop, ignoresBackdrop, buttons, footer, ...dialog } = props;
  const styles = useStyles();
  return (
    <CentrallyLocatedDialog
      isVisible={dialog.isVisible}
      isQueued={dialog.isQueued}
      onModalHide={dialog.onModalHide}
      label={title}
      onClosePress={onClose ?? nothing}
      onBackdropPress={ignoresBackdrop ? undefined : onClose}
      withCustomHeader={<Header {...props} />}
      content={
        <View style={styles.content}>
          {!props.banner && <Picture {...props} />}
          {titleTop ? (
            <P bold align="center">
              {titleTop}
            </P>
          ) : null}
          <Heading level={2} as={PrimaryTitle} align="center" style={styles.title}>
            {title}
          </Heading>
          {text ? <P align="center">{text}</P> : null}
          {children}
        </View>
      }
      customBtn={
        <>
          {props.mainButton}
          {buttons.map((button, index) => (
            <Button
              key={button.text}
              height="medium"
              fontSize={16}
              {...((index > 0 || Boolean(props.mainButton)) && { type: 'tertiary', nounderline: true })}
              {...button}
            />
          ))}
        </>
      }
      footer={footer}
    />
  );
};
