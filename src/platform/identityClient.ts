import { leaveApp } from './leaveApp';
import { isWeb } from './os';

/** Shows the vendor's page over the app, and resolves once it has closed. */
type Presenter = (url: string) => Promise<void>;
const presenters = new Set<Presenter>();

/** Stands in for the identity vendor's native module, with the vendor's hosted page. */
export const identityClient = {
  /** The browser leaves the app. Phones show the page and resolve when it closes, whatever the check found. */
  start: async (url: string) => {
    if (isWeb) return leaveApp(url);
    const present = [...presenters].pop();
    if (!present) throw new Error('No IdentityVendorDialog is mounted');
    return present(url);
  },
  addPresenter: (presenter: Presenter) => {
    presenters.add(presenter);
    return () => void presenters.delete(presenter);
  },
};
