/*
 * Settles the port once, on import, then binds servers to it or to a port that the caller names. A
 * bad port or a failed bind ends the process, so callers handle neither.
 */
import type { Server } from 'node:http';

/** Where the app is served: `PORT`, or 4100. */
export const port = Number(process.env.PORT || 4100);
// An empty PORT falls back to 4100, but "0" is a non-empty string and is refused here.
if (!Number.isInteger(port) || port < 1 || port > 65_535) {
  console.error(`PORT must be a number up to 65535, such as 4200, not "${process.env.PORT}".`);
  process.exit(1);
}

/** Listens on localhost only, with advice if the port is taken. */
export const listen = async (server: Server, at = port) => {
  await new Promise<void>((done) => {
    server.on('error', (error: NodeJS.ErrnoException) => {
      const isTaken = error.code === 'EADDRINUSE';
      const advice = `Port ${at} is taken by another program. Stop that one, or choose another port: PORT=4200 npm start`;
      console.error(isTaken ? advice : `Port ${at} can not be opened: ${error.message}`);
      process.exit(1);
    });
    server.listen(at, '127.0.0.1', done);
  });
  // Exiting explicitly runs the 'exit' handlers, such as the one that saves the sandbox's state.
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.on(signal, () => process.exit(0));
  return `http://127.0.0.1:${at}`;
};
