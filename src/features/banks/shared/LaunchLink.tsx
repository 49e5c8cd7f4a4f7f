import { useRef, useState } from 'react';
import { showFailure } from '@/core/api/failures';
import { bankLinkUrl } from '@/core/config';
import { log } from '@/core/events/logs';
import { reportCrash } from '@/core/services/reportCrash';
import { useAppSelector } from '@/core/store';
import { useOnMount } from '@/core/useOnMount';
import { bankLink } from '@/platform/bankLink';
import type { LinkError, LinkMetadata } from '@/platform/bankLink';
import { isWeb } from '@/platform/os';
import { logOpenBankingEvent } from '@/state/shared/banks/eventLog';
import { FullpageDialog } from '@/ui/dialogs/FullpageDialog';
import { WebPage } from '@/ui/web/WebPage';

export type LinkHandlers = {
  onSuccess?: (publicToken: string, metadata: LinkMetadata) => void;
  /** The widget closed without success. There is no error when the renter cancelled. */
  onExit?: (error: LinkError | undefined, metadata: LinkMetadata) => void;
  onEvent?: (eventName: string, metadata: LinkMetadata) => void;
};

type Props = LinkHandlers & {
  /** Good for one opening: give it as the key too. */
  linkToken: string;
  /** The URL by which a bank sent the renter back, to resume an OAuth link. */
  receivedRedirectUri?: string;
  /** Awaited before the browser leaves for a bank's site. */
  onRedirect?: () => Promise<void>;
};

const TITLE = 'Connect bank';

/** Reports the widget's events and its one outcome, to the logs and then to the caller. */
const useLinkReports = ({ onSuccess, onExit, onEvent }: LinkHandlers, oauthStateId: string) => {
  const userId = useAppSelector((state) => state.auth.user.id);
  const [isOpen, setOpen] = useState(true);
  const hasEnded = useRef(false);

  const record = (eventName: string, metadata: LinkMetadata) =>
    void logOpenBankingEvent({ eventName, metadata, oauthStateId });
  // The page can still post while the dialog slides out.
  const end = (report: () => void) => {
    if (hasEnded.current) return;
    hasEnded.current = true;
    setOpen(false);
    report();
  };

  return {
    isOpen,
    event: (eventName: string, metadata: LinkMetadata) => {
      record(eventName, metadata);
      onEvent?.(eventName, metadata);
    },
    succeed: (publicToken: string, metadata: LinkMetadata) =>
      end(() => {
        record('ON_SUCCESS', metadata);
        log('plaidLinkFlowSucceeded');
        onSuccess?.(publicToken, metadata);
      }),
    exit: (error: LinkError | undefined, metadata: LinkMetadata) =>
      end(() => {
        record('ON_EXIT', { ...metadata, _error: error ?? null });
        log('plaidLinkFlowExited');
        if (error) {
          const text = `[LaunchLink]: handleExit - error: ${JSON.stringify(error)}, metadata: ${JSON.stringify(metadata)}`;
          void reportCrash({ error: text, errorInfo: text, userId });
        }
        onExit?.(error, metadata);
      }),
  };
};

/** Opens the bank-link widget over the page, until it succeeds or exits. */
export const LaunchLink = ({ linkToken, receivedRedirectUri, onRedirect, ...handlers }: Props) => {
  // Phones stay in the app: the web view visits the bank's site, then resumes the widget.
  const [bankUrl, setBankUrl] = useState('');
  const [returnUrl, setReturnUrl] = useState(receivedRedirectUri);
  const reports = useLinkReports(handlers, bankLink.oauthStateIdOf(returnUrl ?? ''));

  useOnMount(() => {
    if (bankLinkUrl) return;
    void reportCrash({ error: new Error('No widget URL is configured'), errorInfo: '[Plaid]: Failed to open Link' });
  });

  const leaveForBank = async (url: string) => {
    await onRedirect?.();
    window.location.assign(url);
  };

  const handleMessage = (text: string) => {
    const message = bankLink.readMessage(text);
    if (!message || !reports.isOpen) return;
    if (message.name === 'EVENT') reports.event(message.eventName, message.metadata);
    else if (message.name === 'SUCCESS') reports.succeed(message.publicToken, message.metadata);
    else if (message.name === 'EXIT') reports.exit(message.error, message.metadata);
    else if (isWeb) leaveForBank(message.url).catch(showFailure);
    else setBankUrl(message.url);
  };

  const interceptReturn = (url: string) => {
    if (!bankLink.oauthStateIdOf(url)) return true;
    setReturnUrl(url);
    setBankUrl('');
    return false;
  };

  return (
    <FullpageDialog
      isVisible={reports.isOpen}
      pageTitle={TITLE}
      onClose={() => reports.exit(undefined, {})}
      scrollEnabled={false}
      withoutPaddingTop
      withoutBottomPadding
      withoutHorizontalPadding
      content={
        bankUrl ? (
          <WebPage url={bankUrl} title={TITLE} onNavigate={interceptReturn} />
        ) : (
          <WebPage url={bankLink.url(bankLinkUrl, linkToken, returnUrl)} title={TITLE} onMessage={handleMessage} />
        )
      }
    />
  );
};
