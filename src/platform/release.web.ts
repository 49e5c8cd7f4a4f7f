import type { reloadIntoNewRelease as Native } from './release';

const renewedAt = 'renewedAt';
const pause = 10_000;

/** The script that names all others; a new release has another one. */
const ownScript = () => [...document.querySelectorAll('body > script[src]')].at(-1)?.getAttribute('src');

const readPage = async () => {
  const answer = await fetch('/', { cache: 'no-store', signal: AbortSignal.timeout(5000) });
  return answer.ok ? answer.text() : '';
};

export const reloadIntoNewRelease: typeof Native = async () => {
  const script = ownScript();
  const page = await readPage().catch(() => '');
  const isNewer = Boolean(script) && page.includes('<script') && !page.includes(script!);
  // While servers are changed one by one, old and new answer in turns.
  if (!isNewer) return false;
  try {
    if (Date.now() - Number(sessionStorage.getItem(renewedAt)) < pause) return false;
    sessionStorage.setItem(renewedAt, String(Date.now()));
  } catch {
    // A page that can't remember this might load itself for ever.
    return false;
  }
  window.location.reload();
  return true;
};
