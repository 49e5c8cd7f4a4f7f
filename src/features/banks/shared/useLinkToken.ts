import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { failureMessage, isSilent, reportUnexpected } from '@/core/api/failures';
import { androidPackageName } from '@/core/config';
import { log } from '@/core/events/logs';
import { Analytics } from '@/core/services/analytics';
import { errors } from '@/core/texts/errors';
import { isAndroid } from '@/platform/os';
import { createLinkToken } from '@/state/shared/banks/api';

type Options = { connection: string; redirectUri: string; analyticsInstanceId?: string; immediate: boolean };

type State = { isLoading?: boolean; linkToken?: string; error?: string };

const fetchLinkToken = async ({ connection, redirectUri, analyticsInstanceId }: Options): Promise<State> => {
  log('plaidLinkTokenRequested');
  try {
    const { linkToken } = await createLinkToken({
      ...(isAndroid ? { androidPackageName } : { redirectUri }),
      connectionId: connection || undefined,
    });
    const params = { name: 'verifyWithOpenBankingClicked', customParameter1: analyticsInstanceId ?? '' };
    void Analytics.logEvent('nestedEvent', params);
    return { linkToken };
  } catch (failure) {
    reportUnexpected(failure);
    return isSilent(failure) ? {} : { error: failureMessage(failure) };
  }
};

/** The token that opens the widget. Each request drops the previous token and error. */
export const useLinkToken = (options: Options) => {
  const { connection, redirectUri, analyticsInstanceId, immediate } = options;
  const [state, setState] = useState<State>({ isLoading: immediate });
  const latestRequest = useRef(0);
  const canRenew = useRef(false);

  const load = async () => {
    latestRequest.current += 1;
    const id = latestRequest.current;
    setState({ isLoading: true });
    const result = await fetchLinkToken(options);
    if (id === latestRequest.current) setState(result);
  };

  const request = () => {
    canRenew.current = true;
    return load();
  };

  /** Replaces a token that the widget refused, once per request, so that bad tokens can't reopen it forever. */
  const renew = () => {
    if (canRenew.current) void load();
    else setState({ error: errors.errorBankConnecting });
    canRenew.current = false;
  };

  const requestOnChange = useEffectEvent(request);
  useEffect(() => {
    if (immediate) void requestOnChange();
  }, [immediate, connection, redirectUri, analyticsInstanceId]);

  return { ...state, request, renew };
};
