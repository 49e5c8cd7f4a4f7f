import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { constants } from '@/core/theme';
import { isIos, isSmallScreen } from '@/platform/os';
import { FormFooter } from '@/ui/page/FormFooter';
import { PaddedArea, useBottomInset } from '@/ui/page/bottomInset';
import { PageFooter } from '@/ui/page/PageFooter';
import { StyledKeyboardAvoidingView } from '@/ui/page/StyledKeyboardAvoidingView';
import { WebContainer, useMainWrapperDimensions } from '@/ui/page/WebContainer';
import { ModalHeader } from '@/ui/headers/ModalHeader';
import { createStyles, useTheme } from '@/ui/theme';
import { Dialog } from './Dialog';
import type { DialogProps } from './Dialog';
import { ScrollArea } from './ScrollArea';

type Passed = 'isVisible' | 'isQueued' | 'coverScreen' | 'onBackButtonPress' | 'onBackdropPress' | 'onModalHide';

/** A dialog needs a title or an accessible name. */
type Named = { pageTitle: string; label?: string } | { pageTitle?: undefined; label: string };

type Props = Pick<DialogProps, Passed> &
  Named & {
    /** Handles the close button, the back button and Escape. Without it, only the content can close the dialog. */
    onClose?: () => void;
    content?: ReactNode;
    /** Rendered below the content; scrolls with it. */
    actions?: ReactNode;
    /** Fixed below the scroll area. */
    pageFooter?: ReactNode;
    /** Replaces the default header; `null` for none. */
    withCustomHeader?: ReactNode;
    noBorder?: boolean;
    withoutPaddingTop?: boolean;
    withoutBottomPadding?: boolean;
    withoutHorizontalPadding?: boolean;
    scrollEnabled?: boolean;
    iosKeyboardAvoidEnabled?: boolean;
  };

const useStyles = createStyles((theme) => ({
  fill: { flex: 1 },
  body: { flexGrow: 1, backgroundColor: theme.white },
  inset: { paddingHorizontal: constants.safeArea },
  content: { flexGrow: 1, flexShrink: 0, justifyContent: 'center', paddingTop: 30, backgroundColor: theme.white },
  fromTop: { paddingTop: 0 },
  aboveActions: { paddingBottom: isSmallScreen ? 0 : 30 },
}));

type BodyProps = { children: ReactNode; scrollEnabled: boolean; padding: number; style: StyleProp<ViewStyle> };

/** A component of its own, because only inside the dialog's column is it known whether a footer follows. */
const Body = ({ children, scrollEnabled, padding, style }: BodyProps) => {
  const styles = useStyles();
  const box = [styles.body, style, { paddingBottom: Math.max(padding, useBottomInset()) }];
  const content = <PaddedArea>{children}</PaddedArea>;
  return scrollEnabled ? (
    <ScrollArea style={styles.fill} contentContainerStyle={box}>
      {content}
    </ScrollArea>
  ) : (
    <View style={[styles.fill, box]}>{content}</View>
  );
};

/** A full-screen dialog. */
export const FullpageDialog = (props: Props) => {
  const { pageTitle, label = pageTitle ?? '', onClose, content, actions, pageFooter, withCustomHeader } = props;
  const { noBorder, withoutPaddingTop, withoutBottomPadding, withoutHorizontalPadding } = props;
  const { scrollEnabled = true, iosKeyboardAvoidEnabled = true } = props;
  const styles = useStyles();
  const { white, cream } = useTheme();
  const { withBorder } = useMainWrapperDimensions();

  const body = (
    <Body
      scrollEnabled={scrollEnabled}
      padding={withoutBottomPadding ? 0 : 20}
      style={!withoutHorizontalPadding && styles.inset}
    >
      {content ? (
        <View
          style={[
            styles.content,
            withoutPaddingTop && styles.fromTop,
            Boolean(actions) && styles.aboveActions,
            !scrollEnabled && styles.fill,
          ]}
        >
          {content}
        </View>
      ) : null}
      {actions ? <FormFooter>{actions}</FormFooter> : null}
    </Body>
  );
  const page = (
    <>
      {withCustomHeader === undefined ? (
        <ModalHeader
          title={pageTitle}
          onClosePress={onClose}
          isInModal={props.coverScreen === false}
          noBorder={noBorder}
        />
      ) : (
        withCustomHeader
      )}
      {body}
      {pageFooter ? <PageFooter>{pageFooter}</PageFooter> : null}
    </>
  );
  return (
    <Dialog
      {...props}
      label={label}
      onRequestClose={onClose}
      hasBackdrop
      backdropOpacity={1}
      // In wide windows, match the colour around every page.
      backdropColor={withBorder ? cream : white}
      withCustomContainer
      animationIn="slideInRight"
    >
      <WebContainer>
        <StyledKeyboardAvoidingView enabled={!isIos || iosKeyboardAvoidEnabled}>{page}</StyledKeyboardAvoidingView>
      </WebContainer>
    </Dialog>
  );
};
