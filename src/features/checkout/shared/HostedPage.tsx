import { matchPath } from '@/core/navigation/match';
import { inAppPartOf } from '@/core/navigation/openUrl';
import type { WebPageProps } from '@/ui/web/WebPage';
import { WebScreen } from '@/ui/web/WebScreen';
import { texts } from '../texts';
import { postedPathOf } from './handOff';

type Props = Pick<WebPageProps, 'allowsAutoplay'> & {
  url: string;
  /** Defaults to "Secure payment". */
  title?: string;
  /** Route patterns of our web app that end the visit. Each must match the whole pathname. */
  returnPaths?: readonly string[];
  /** Called with the pathname in place of loading it, or with a path that our own web app posts. */
  onReturn: (path: string) => unknown;
  onClose: () => unknown;
  testID?: string;
};

/** The pathname of a URL on our own web app, without a trailing slash. */
const ownPathnameOf = (url: string) => inAppPartOf(url)?.replace(/\/?([?#].*)?$/, '');

/** A provider's page on phones, followed until it returns to us. The browser leaves for such a page instead. */
export const HostedPage = ({ url, title = texts.securePayment, returnPaths = [], onReturn, ...screen }: Props) => {
  const handleNavigate = (next: string) => {
    const pathname = ownPathnameOf(next);
    if (!pathname || !returnPaths.some((pattern) => matchPath(pattern, pathname))) return true;
    onReturn(pathname);
    return false;
  };
  const handleMessage = (message: string) => {
    const path = postedPathOf(message);
    if (path && inAppPartOf(url)) onReturn(path);
  };
  return <WebScreen {...screen} url={url} title={title} onNavigate={handleNavigate} onMessage={handleMessage} />;
};
