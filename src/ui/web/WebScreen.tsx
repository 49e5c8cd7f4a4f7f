import { StyleSheet, View } from 'react-native';
import { isIos } from '@/platform/os';
import { DialogHeader } from '../headers/DialogHeader';
import { StyledKeyboardAvoidingView } from '../page/StyledKeyboardAvoidingView';
import { useBottomInset } from '../page/bottomInset';
import { WebPage } from './WebPage';
import type { WebPageProps } from './WebPage';

type Props = Omit<WebPageProps, 'url'> & {
  /** Without one, the screen shows the failure view. */
  url?: string | null;
  /** Shows the back link. It leaves the screen, wherever the page has gone meanwhile. */
  onBack?: () => unknown;
  /** Shows the close link. */
  onClose?: () => unknown;
  testID?: string;
};

const styles = StyleSheet.create({ screen: { flex: 1 } });

/** A web page as a whole screen, under a header with its title. */
export const WebScreen = ({ url, onBack, onClose, testID, ...page }: Props) => (
  <View testID={testID} style={[styles.screen, { paddingBottom: useBottomInset() }]}>
    {/* The web view of iOS makes room for the keyboard by itself. */}
    <StyledKeyboardAvoidingView enabled={!isIos}>
      <DialogHeader title={page.title} options={{ goBack: onBack, onClose }} goBack={onBack} onClose={onClose} />
      <WebPage {...page} url={url ?? ''} />
    </StyledKeyboardAvoidingView>
  </View>
);
