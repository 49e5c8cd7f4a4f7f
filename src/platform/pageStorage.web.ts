import { isInAppWebView } from './appWebView';

// No sign-out on the phone reaches the storage of its web view, so what a page there stores goes when the view closes.
if (isInAppWebView()) {
  localStorage.clear();
  Object.defineProperty(window, 'localStorage', { configurable: true, value: sessionStorage });
}

// Storage may be blocked or full. Values then fall back to memory, so that signing in works until the page closes.
const canKeep = () => {
  try {
    // A full storage still takes an empty value, so try more than the app stores. A stored session has fitted.
    localStorage.setItem('canKeep', localStorage.getItem('loginData') ? '' : 'x'.repeat(10_000));
    localStorage.removeItem('canKeep');
    return true;
  } catch {
    return false;
  }
};

const refusing = (): Storage | undefined => {
  try {
    return localStorage;
  } catch {
    return undefined;
  }
};

if (!canKeep()) {
  const old = refusing();
  const kept = new Map<string, string>(Object.entries(old ?? {}));
  // A stale stored value must not come back after a reload.
  const remove = (name: string) => {
    old?.removeItem(name);
    kept.delete(name);
  };
  const value: Storage = {
    get length() {
      return kept.size;
    },
    key: (index) => [...kept.keys()][index] ?? null,
    getItem: (name) => kept.get(name) ?? null,
    setItem: (name, text) => {
      remove(name);
      kept.set(name, text);
    },
    removeItem: remove,
    clear: () => [...kept.keys()].forEach(remove),
  };
  Object.defineProperty(window, 'localStorage', { configurable: true, value });
}
