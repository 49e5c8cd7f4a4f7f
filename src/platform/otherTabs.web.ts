import type * as Native from './otherTabs';

export const listenToOtherTabs: typeof Native.listenToOtherTabs = (key, listener) => {
  // A null key means that storage was cleared.
  const hear = (event: StorageEvent) => {
    if (event.key === key || event.key === null) listener();
  };
  window.addEventListener('storage', hear);
  return () => window.removeEventListener('storage', hear);
};

export const reloadApp = () => window.location.reload();
