import type { Me } from './api.ts';
import { runControl } from './controls.ts';
import type { Pages } from './page.ts';
import { json } from './page.ts';
import { signIn } from './features/account.ts';

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Puts changes into a record, at any depth; lists and plain values are replaced. */
const merge = (target: Record<string, unknown>, changes: Record<string, unknown>) => {
  for (const [name, value] of Object.entries(changes)) {
    // It would change the prototype, which every record shares.
    if (name === '__proto__') continue;
    const known = target[name];
    if (isRecord(known) && isRecord(value)) merge(known, value);
    else target[name] = value;
  }
};

/** What the journeys' fixture asks of the sandbox: see `e2e/fixture.ts`. */
export const testEndpoints: Pages = {
  'POST clock': async ({ world, read }) => {
    world.shift = Date.parse(JSON.parse((await read()).toString()).now) - Date.now();
    return json({});
  },
  'POST world': async ({ world, read }) => {
    Object.assign(world, JSON.parse((await read()).toString()));
    return json({});
  },
  // A page of the app's origin, on which a test can fill the storage before the app starts.
  'GET blank': () => ({ headers: { 'content-type': 'text/html' }, body: '<!doctype html>' }),
  'POST renter': async ({ world, read }) => {
    const { email, changes = {} } = JSON.parse((await read()).toString());
    const me = world.renter(email) as Me | undefined;
    if (!me) return json({ message: `Nobody here has the e-mail address ${email}.` }, 404);
    merge(me, changes);
    return json(me);
  },
  'POST session': async ({ world, read }) => {
    const me = world.renter(JSON.parse((await read()).toString()).email);
    return me ? json(signIn({ world, now: world.now() }, me).body) : json({}, 404);
  },
  'POST control': async ({ world, read }) => {
    const { email, name } = JSON.parse((await read()).toString());
    const problem = runControl(world, email, name);
    return problem ? json({ message: problem }, 409) : json({});
  },
  'POST trouble': async ({ world, read }) => {
    world.troubles.push(JSON.parse((await read()).toString()));
    return json({});
  },
  'GET seen': ({ world }) => json({ unknown: world.unknown, mails: world.mails, outside: world.outside }),
};
