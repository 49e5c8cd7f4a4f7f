import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScrollViewProps } from 'react-native';
import { constants } from '@/core/theme';
import { Page } from '@/ui/page/Page';
import { useWindowFit } from '@/ui/useWindowFit';

type Props = Pick<ScrollViewProps, 'onScroll'> & { header: ReactNode; footer?: ReactNode; children: ReactNode };

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 16, paddingBottom: 20, paddingHorizontal: constants.safeArea },
});

/** A white page. Its footer is fixed, unless that would leave the content too little room. */
export const BudgetPage = ({ header, footer, children, onScroll }: Props) => {
  const { isLow, hasLargeText } = useWindowFit();
  const isFooterFixed = !isLow && !hasLargeText;
  return (
    <>
      {header}
      <Page scrollable whiteBackground withPH={false} onScroll={onScroll} scrollEventThrottle={50}>
        <View style={styles.content}>{children}</View>
        {!isFooterFixed && footer}
      </Page>
      {isFooterFixed && footer}
    </>
  );
};
