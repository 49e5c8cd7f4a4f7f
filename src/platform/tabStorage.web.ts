import type * as native from './tabStorage';

const prefix = 'tab ';

/** Storage may be blocked or full, and then a reload loses what is typed. */
const attempt = <Result>(work: () => Result) => {
  try {
    return work();
  } catch {
    return undefined;
  }
};

export const readFromTab: typeof native.readFromTab = (key) =>
  attempt(() => JSON.parse(sessionStorage.getItem(prefix + key) ?? 'null') as unknown) ?? undefined;

export const keepInTab: typeof native.keepInTab = (key, value) =>
  attempt(() => sessionStorage.setItem(prefix + key, JSON.stringify(value)));

export const removeFromTab: typeof native.removeFromTab = (key) =>
  attempt(() => sessionStorage.removeItem(prefix + key));

export const clearTab: typeof native.clearTab = () =>
  attempt(() => {
    for (const key of Object.keys(sessionStorage)) if (key.startsWith(prefix)) sessionStorage.removeItem(key);
  });
