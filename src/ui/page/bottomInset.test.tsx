import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import type { ViewStyle } from 'react-native';
import { constants } from '@/core/theme';
import { DialogHost } from '../dialogs/DialogHost';
import { FullpageDialog } from '../dialogs/FullpageDialog';
import { inStore } from '../testing/inStore';
import { WebScreen } from '../web/WebScreen';
import { BottomBar } from './BottomBar';
import { PaddedArea } from './bottomInset';
import { Page } from './Page';
import { PageFooter } from './PageFooter';
import { StepPage } from './StepPage';
import { SystemBars } from './SystemBars';
import { WebContainer } from './WebContainer';

const INSET = 48;

type Node = ReturnType<typeof screen.toJSON> | string;

const textOf = (node: Node): string =>
  typeof node === 'string' ? node : (node?.children ?? []).map((child) => textOf(child as Node)).join('');

/** The text of each box whose bottom padding is at least as high as the navigation bar. */
const textsAboveBar = (node: Node): string[] => {
  if (!node || typeof node === 'string') return [];
  const styles = [node.props.style, node.props.contentContainerStyle] as ViewStyle[];
  const isClear = Number(StyleSheet.flatten(styles)?.paddingBottom ?? 0) >= INSET;
  return [
    ...(isClear ? [textOf(node)] : []),
    ...(node.children ?? []).flatMap((child) => textsAboveBar(child as Node)),
  ];
};

/** Android reports its bars once the window is there. */
const measureBars = (insets: { top: number; bottom: number }) =>
  fireEvent(screen.getByTestId('system-bars'), 'insetsChange', { nativeEvent: { insets } });

const content = <Text>content</Text>;
const footer = <Text>footer</Text>;
const web = <WebScreen title="content" url="https://pay.example" />;
const dialog = { label: 'dialog', isVisible: true, withCustomHeader: null };

const pageAboveFooter = (
  <>
    <Page scrollable>{content}</Page>
    <PageFooter>{footer}</PageFooter>
  </>
);
const pageAboveBanner = <StepPage pageContent={{ title: 'content' }} preFooter={<Text>banner</Text>} />;
const pageInTabs = (
  <>
    <PaddedArea>{pageAboveFooter}</PaddedArea>
    <BottomBar>
      <Text>tabs</Text>
    </BottomBar>
  </>
);

test.each<{ frame: string; shown: ReactNode; clear: string }>([
  { frame: 'a page', shown: <Page>{content}</Page>, clear: 'content' },
  { frame: 'a scrolling page', shown: <Page scrollable>{content}</Page>, clear: 'content' },
  { frame: 'a page above a footer', shown: pageAboveFooter, clear: 'footer' },
  { frame: 'a page above a banner', shown: pageAboveBanner, clear: 'banner' },
  { frame: 'a page with a footer in the tabs', shown: pageInTabs, clear: 'tabs' },
  { frame: 'a web page', shown: web, clear: 'content' },
  { frame: 'a dialog', shown: <FullpageDialog {...dialog} content={content} />, clear: 'content' },
  {
    frame: 'a dialog above a footer',
    shown: <FullpageDialog {...dialog} content={content} pageFooter={footer} />,
    clear: 'footer',
  },
  { frame: 'a dialog around a web page', shown: <FullpageDialog {...dialog} content={web} />, clear: 'content' },
])("$frame keeps clear of the phone's navigation bar exactly once", async ({ shown, clear }) => {
  const { wrapper } = inStore();
  await render(
    <SystemBars>
      <DialogHost onModalVisible={jest.fn()}>
        <WebContainer>{shown}</WebContainer>
      </DialogHost>
    </SystemBars>,
    { wrapper },
  );
  await measureBars({ top: 0, bottom: INSET });
  expect(textsAboveBar(screen.toJSON())).toEqual([clear]);
});

test('the app moves down by what its headers lack of the status bar, never up', async () => {
  await render(<SystemBars>{content}</SystemBars>);
  for (const missing of [24, 0, -1]) {
    await measureBars({ top: constants.statusbarHeight + missing, bottom: 0 });
    expect(screen.getByTestId('system-bars')).toHaveStyle({ paddingTop: Math.max(0, missing) });
  }
});
