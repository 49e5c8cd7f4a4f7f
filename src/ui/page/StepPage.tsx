import type { ReactNode, Ref } from 'react';
import { View } from 'react-native';
import type { ScrollViewInstance, ScrollViewProps } from 'react-native';
import { Message } from '../Message';
import type { MessageProps } from '../Message';
import { BottomBar } from './BottomBar';
import { Page } from './Page';
import { PageContent } from './PageContent';
import type { PageContentProps } from './PageContent';
import { PageFooter } from './PageFooter';
import { StepHeader } from '../headers/StepHeader';
import type { StepHeaderProps } from '../headers/StepHeader';
import { StyledKeyboardAvoidingView } from './StyledKeyboardAvoidingView';

export type StepPageProps = {
  /** The scroll view of the page. */
  ref?: Ref<ScrollViewInstance>;
  header?: StepHeaderProps;
  /** Replaces the default header. */
  customHeader?: ReactNode;
  pageContent: PageContentProps;
  /** The notice under the heading. */
  message?: MessageProps;
  children?: ReactNode;
  /** Adds space after the content. */
  withPaddingBottom?: boolean;
  /** Rendered between the scroll area and the footer. */
  preFooter?: ReactNode;
  pageFooter?: ReactNode;
  scrollEnabled?: boolean;
  refreshControl?: ScrollViewProps['refreshControl'];
  /** "on-drag" closes the phone's keyboard when the page is scrolled. */
  keyboardDismissMode?: ScrollViewProps['keyboardDismissMode'];
  whiteBackground?: boolean;
  /** Adds the standard side padding. */
  withPH?: boolean;
};

const space = { height: 40 };

/** The layout of step forms and info pages: a fixed header and footer around a scroll area. */
export const StepPage = (props: StepPageProps) => {
  const { header, customHeader, pageContent, message, children, withPaddingBottom = true, preFooter } = props;
  const { ref, pageFooter, scrollEnabled, refreshControl, keyboardDismissMode, whiteBackground, withPH } = props;
  const frame = { ref, scrollEnabled, refreshControl, keyboardDismissMode, whiteBackground, withPH };
  return (
    <StyledKeyboardAvoidingView>
      {customHeader ?? <StepHeader {...header} />}
      <Page scrollable {...frame}>
        <PageContent {...pageContent} />
        <Message {...message} />
        {children}
        {withPaddingBottom && <View style={space} />}
      </Page>
      {preFooter && !pageFooter ? <BottomBar>{preFooter}</BottomBar> : preFooter}
      {pageFooter ? <PageFooter>{pageFooter}</PageFooter> : null}
    </StyledKeyboardAvoidingView>
  );
};
