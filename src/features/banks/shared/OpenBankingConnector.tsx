import { useEffect, useEffectEvent } from 'react';
import { reportUnexpected } from '@/core/api/failures';
import { webAppUrl } from '@/core/config';
import { useAppDispatch, useAppStore } from '@/core/store';
import { storeOpenBankingFlowData } from '@/state/shared/banks/flowData';
import type { RefreshFlow } from '@/state/shared/banks/flowData';
import { Error } from '@/ui/Error';
import { ConnectorButton } from './ConnectorButton';
import type { ConnectorAppearance } from './ConnectorButton';
import { LaunchLink } from './LaunchLink';
import type { LinkHandlers } from './LaunchLink';
import { pendingLink, savePlaidToken } from './handOff';
import { useLinkToken } from './useLinkToken';

export type OpenBankingConnectorProps = ConnectorAppearance &
  LinkHandlers & {
    /** Where the renter goes once the bank is ready. "[ID]" is replaced with the connection's id. */
    successUrl?: string;
    shouldSetActiveConnection?: boolean;
    /** The id of a connection to reauthorise. Without it a new bank is linked. */
    connection?: string;
    flow?: RefreshFlow | '';
    /** Where "Start again" leads. Defaults to the current path and query. */
    initUrl?: string;
    /** Where a bank's OAuth redirect returns to, except on Android. */
    redirectUri?: string;
    /** Opens the widget without a tap. */
    immediate?: boolean;
    analyticsInstanceId?: string;
    /** Called on each tap of the button. */
    onPress?: () => void;
  };

const OAUTH_RETURN_URL = `${webAppUrl}/bank-auth`;

/**
 * The button that links or reauthorises a bank: it opens the widget and hands its result to the connecting screen.
 * Keep it mounted while the widget is open. `onSuccess` isn't called when a bank's redirect has reloaded the web app.
 */
export const OpenBankingConnector = (props: OpenBankingConnectorProps) => {
  const { successUrl = '/home', shouldSetActiveConnection = false, connection = '', flow = '', initUrl } = props;
  const { redirectUri = OAUTH_RETURN_URL, immediate = false, analyticsInstanceId } = props;
  const { onPress, onSuccess, onExit, onEvent } = props;
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const token = useLinkToken({ connection, redirectUri, analyticsInstanceId, immediate });
  const { linkToken } = token;
  const handOff = { successUrl, shouldSetActiveConnection, connection };

  const storeFlowData = () => {
    // Read, not subscribed to: the hand-off's own navigation must not become the start.
    const { pathname, search } = store.getState().router.location;
    storeOpenBankingFlowData({ ...handOff, flow, initialUrl: initUrl || pathname + search }).catch(reportUnexpected);
  };
  const storeOnChange = useEffectEvent(storeFlowData);
  useEffect(() => storeOnChange(), [successUrl, shouldSetActiveConnection, connection, flow, initUrl]);

  const start = () => {
    onPress?.();
    // Another connector may have been rendered since.
    storeFlowData();
    return token.request();
  };

  const isVisible = props.type !== 'hidden';
  return (
    <>
      {isVisible && <ConnectorButton {...props} loading={token.isLoading} onPress={start} />}
      {isVisible && token.error ? <Error text={token.error} mb={10} /> : null}
      {linkToken ? (
        <LaunchLink
          key={linkToken}
          linkToken={linkToken}
          onRedirect={() => pendingLink.save({ linkToken, handOff })}
          onEvent={onEvent}
          onSuccess={(publicToken, metadata) => {
            dispatch(savePlaidToken(publicToken, handOff));
            onSuccess?.(publicToken, metadata);
          }}
          onExit={(error, metadata) => {
            if (error?.error_code === 'INVALID_LINK_TOKEN') token.renew();
            onExit?.(error, metadata);
          }}
        />
      ) : null}
    </>
  );
};
