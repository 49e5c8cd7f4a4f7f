// `npm start`: the built web app and the sandbox on one port.
import { PASSWORD, people } from '../sandbox/people.ts';
import { createSandbox } from '../sandbox/server.ts';
import { buildWebApp } from './app.ts';
import { listen } from './listen.ts';
import { serveWebApp } from './serveWebApp.ts';

// Listen first, so that a taken port fails early. Requests wait for the build.
const app = Promise.withResolvers<Awaited<ReturnType<typeof buildWebApp>>>();
app.promise.catch(() => undefined);
const server = createSandbox(async (url, request, response) => serveWebApp(await app.promise, url, request, response));
const url = await listen(server);

// Enables the gallery at /development, which production builds omit.
process.env.EXPO_PUBLIC_GALLERY ??= '1';
console.info('Building the web app: a minute or two …');
try {
  app.resolve(await buildWebApp());
} catch (error) {
  console.error((error as Error).message);
  process.exit(1);
}

const ready = Object.entries(people).map(([email, { about }]) => `  ${email.padEnd(24)} ${about}`);
console.info(`
Dovrel runs at ${url}

Sign in with the password ${PASSWORD} as
${ready.join('\n')}

E-mails, outside services and more: ${url}/sandbox
All of it is made up, stays on this machine and is gone when you stop it with Ctrl+C.`);
