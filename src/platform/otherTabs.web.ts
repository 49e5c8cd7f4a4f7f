import type * as Native from './otherTabs';
import { stopAsking } from './unload.web';

export const listenToOtherTabs: typeof Native.listenToOtherTabs = (key, listener) => {
  // A null key means that storage was cleared.
  const onStorage = (event: StorageEvent) => {
    if (event.key === key || event.key === null) listener();
  };
  window.addEventListener('storage', onStorage);
  return () => window.removeEventListener('storage', onStorage);
};

export const restartApp: typeof Native.restartApp = (path) => {
  // The page stays until the new one has been downloaded, and may be somebody else's by now.
  document.documentElement.style.display = 'none';
  stopAsking();
  window.location.replace(path);
};
