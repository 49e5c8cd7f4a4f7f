import { Provider } from 'react-redux';
import { reportUnexpected } from '@/core/api/failures';
import { baseUrl } from '@/core/api/http';
import { history } from '@/core/navigation/history';
import { logServiceCalls } from '@/core/services/outsideLog';
import { forgetOldSteps } from '@/core/storage';
import { defaultTheme } from '@/core/theme';
import { isNative, isWeb } from '@/platform/os';
import { setIsModalVisible } from '@/state/app';
import { SystemBars } from '@/ui/page/SystemBars';
import { WebContainer } from '@/ui/page/WebContainer';
import { DialogHost } from '@/ui/dialogs/DialogHost';
import { ThemeProvider } from '@/ui/theme';
import { prepareScreen } from '@/ui/Routes';
import { UserInactivityProvider } from '@/ui/userInactivity';
import { AppRouter } from './AppRouter';
import { guardDoubleTaps } from './doubleTaps';
import { enableLinkEnterKey } from './linkKeys';
import { listenToBackButton } from './links';
import { GhostModeContainer } from './parts/GhostModeContainer';
import { PhoneContext } from './phone';
import { routes } from './routes';
import { reactToServer } from './serverReactions';
import { store } from './store';
import { useStart } from './useStart';

console.info(`Connecting to server: ${baseUrl}`);
logServiceCalls();
reactToServer();
// Before the first page, whose link may bring an intention of its own.
forgetOldSteps().catch(reportUnexpected);
if (isNative) listenToBackButton();
if (isWeb) {
  enableLinkEnterKey();
  guardDoubleTaps();
}
// Preload the first screen while the rest of the app starts.
void prepareScreen(routes, history.location.pathname, store.getState);

const hearOfModal = (isVisible: boolean) => store.dispatch(setIsModalVisible(isVisible));

/** The root component: the providers around the router. */
export const App = () => {
  const { isReady, ...phone } = useStart();
  if (!isReady) return null;
  return (
    <Provider store={store}>
      <PhoneContext value={phone}>
        <UserInactivityProvider>
          <ThemeProvider theme={defaultTheme}>
            <SystemBars>
              <DialogHost onModalVisible={hearOfModal}>
                <GhostModeContainer>
                  <WebContainer>
                    <AppRouter />
                  </WebContainer>
                </GhostModeContainer>
              </DialogHost>
            </SystemBars>
          </ThemeProvider>
        </UserInactivityProvider>
      </PhoneContext>
    </Provider>
  );
};

type Props = { isHeadless?: boolean };

/** Phones also launch the app headless, to deliver a push message. */
export const HeadlessCheck = ({ isHeadless = false }: Props) => (isHeadless ? null : <App />);
