import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormFooter } from './FormFooter';
import { FormTitle } from './FormTitle';
import type { FormTitleProps } from './FormTitle';
import { Page } from './Page';
import { PageFooter } from './PageFooter';
import { StyledKeyboardAvoidingView } from './StyledKeyboardAvoidingView';

type Props = FormTitleProps & {
  children?: ReactNode;
  /** Omits the heading row. */
  withoutTitle?: boolean;
  rightContent?: ReactNode;
  beforeContent?: ReactNode;
  /** Rendered at the end of the scroll area. */
  footer?: ReactNode;
  /** Fixed below the scroll area. */
  pageFooter?: ReactNode;
  scrollEnabled?: boolean;
};

const styles = StyleSheet.create({ head: { flexDirection: 'row', alignItems: 'flex-end' } });

/** The layout of a form screen. */
export const FormPage = (props: Props) => {
  const { children, withoutTitle, rightContent, beforeContent, footer, pageFooter, scrollEnabled, ...title } = props;
  return (
    <StyledKeyboardAvoidingView>
      <Page scrollable scrollEnabled={scrollEnabled}>
        {beforeContent}
        {!withoutTitle && (
          <View style={styles.head}>
            <FormTitle {...title} />
            {rightContent}
          </View>
        )}
        {children}
        {footer ? <FormFooter>{footer}</FormFooter> : null}
      </Page>
      {pageFooter ? <PageFooter>{pageFooter}</PageFooter> : null}
    </StyledKeyboardAvoidingView>
  );
};
