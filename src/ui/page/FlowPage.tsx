import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';
import type { MessageProps } from '../Message';
import { PictureSpace } from './PictureSpace';
import { StepPage } from './StepPage';

/** What a block that fills a page of a flow passes on to `FlowPage`. */
export type FlowFrameProps = {
  title: string;
  /** Shows the back arrow. */
  onBack?: () => unknown;
  /** The caption beside the arrow. */
  backText?: string;
  backTestID?: string;
  /** Shows the cross. */
  onClose?: () => unknown;
  closeTestID?: string;
};

type Props = FlowFrameProps & {
  /** A sentence under the title. */
  text?: ReactNode;
  /** A notice under the title. */
  message?: MessageProps;
  /** A 4:3 picture for the space that the content leaves. It is dropped if that is too little. */
  picture?: ImageSourcePropType;
  /** The page's one `Button`, or a `SubmitButton` if the page is inside a `Form`. */
  footer?: ReactNode;
  children?: ReactNode;
};

const styles = StyleSheet.create({
  body: { paddingTop: 16, paddingBottom: 24 },
  picture: { width: '100%', height: '100%', maxHeight: 300 },
});

/** A white step of a guided flow: back and close, a heading, the content, a picture and one button. */
export const FlowPage = (props: Props) => {
  const { title, text, message, picture, footer, children, onBack, backText, backTestID, onClose, closeTestID } = props;
  return (
    <StepPage
      whiteBackground
      header={{
        onLeftBtnPress: onBack,
        leftBtnText: backText,
        leftBtnTestID: backTestID,
        onCloseBtnPress: onClose,
        closeBtnTestID: closeTestID,
        withHelp: false,
        whiteHeader: true,
      }}
      pageContent={{ title, text }}
      message={message}
      pageFooter={footer}
      withPaddingBottom={false}
      keyboardDismissMode="on-drag"
    >
      <View style={styles.body}>{children}</View>
      {picture ? (
        <PictureSpace>
          {() => <Image source={picture} alt="" resizeMode="contain" style={styles.picture} />}
        </PictureSpace>
      ) : null}
    </StepPage>
  );
};
