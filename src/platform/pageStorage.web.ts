// A browser may be told to keep nothing, or have no room left. Whoever wants to sign in can do so all the same: the page
// then remembers by itself, until it is closed.
const canKeep = () => {
  try {
    localStorage.setItem('canKeep', '');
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
  // What is forgotten or replaced here must not come back with the next page.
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
