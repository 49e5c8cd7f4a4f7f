import type { reloadIntoNewRelease as Native } from './release';
import { stopAsking } from './unload.web';

const renewedAt = 'renewedAt';
const pause = 10_000;

/** The entry script, whose name changes with each release. */
const ownScript = () => [...document.querySelectorAll('body > script[src]')].at(-1)?.getAttribute('src');

const readPage = async () => {
  const response = await fetch('/', { cache: 'no-store', signal: AbortSignal.timeout(5000) });
  return response.ok ? response.text() : '';
};

export const reloadIntoNewRelease: typeof Native = async () => {
  const script = ownScript();
  const page = await readPage().catch(() => '');
  const isNewer = Boolean(script) && page.includes('<script') && !page.includes(script!);
  // During a rolling deployment, old and new servers respond in turn.
  if (!isNewer) return false;
  try {
    if (Date.now() - Number(sessionStorage.getItem(renewedAt)) < pause) return false;
    sessionStorage.setItem(renewedAt, String(Date.now()));
  } catch {
    // Without storage, the page could reload in a loop.
    return false;
  }
  stopAsking();
  window.location.reload();
  return true;
};
