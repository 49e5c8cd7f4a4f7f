import type { IncomingMessage } from 'node:http';
import type { World } from './world.ts';

export type PageContext = {
  world: World;
  /** The path segment after the page's name. */
  id: string;
  query: URLSearchParams;
  request: IncomingMessage;
  read: () => Promise<Buffer>;
};

export type Result = { status?: number; headers?: Record<string, string>; body?: string | Buffer };

/** Handles a request under `/sandbox`. */
export type Page = (context: PageContext) => Result | Promise<Result>;

/** Pages by method and name: "GET bank" serves `/sandbox/bank` and `/sandbox/bank/<id>`. */
export type Pages = Record<string, Page>;

/** Trusted HTML, which is not escaped again. */
class Html {
  readonly text: string;
  constructor(text: string) {
    this.text = text;
  }
}

type Value = Html | string | number | false | undefined | null | Value[];

const entities: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' };

const escape = (value: Value): string => {
  if (value instanceof Html) return value.text;
  if (Array.isArray(value)) return value.map(escape).join('');
  return String(value || value === 0 ? value : '').replace(/[&<>"']/g, (char) => entities[char]);
};

/** A template tag that escapes every value. */
export const html = (parts: TemplateStringsArray, ...values: Value[]) =>
  new Html(parts.map((part, index) => part + escape(values[index])).join(''));

const style = `
  *{box-sizing:border-box}
  body{margin:0;background:#f4f5fa;color:#1d1b3a;font:16px/1.5 system-ui,sans-serif}
  main{max-width:640px;margin:0 auto;padding:32px 20px 64px}
  h1{font-size:26px;line-height:1.25;margin:0 0 8px} h2{font-size:18px;margin:0}
  p{margin:8px 0} small,.quiet{color:#5b5975}
  nav{display:flex;flex-wrap:wrap;gap:4px 18px;padding:12px 20px;background:#1d1b3a;font-size:14px}
  nav a{color:#fff;padding:4px 0} nav b{color:#b9b6e0;font-weight:500;padding:4px 0}
  .card{background:#fff;border:1px solid #e2e2ef;border-radius:14px;padding:18px 20px;margin:14px 0;overflow-wrap:anywhere}
  .row{display:flex;flex-wrap:wrap;gap:10px;margin-top:14px}
  a{color:#4b3fc4} a:focus-visible,button:focus-visible{outline:3px solid #8b80f0;outline-offset:2px}
  .button{display:inline-block;border:0;border-radius:24px;padding:12px 22px;background:#4b3fc4;color:#fff;
    font:600 15px/1.4 inherit;font-family:inherit;text-decoration:none;cursor:pointer}
  .plain{background:#ecebfa;color:#352b9c} .button:disabled{opacity:.5;cursor:not-allowed}
  code{background:#ecebfa;border-radius:6px;padding:2px 6px;font-size:14px}
  pre{white-space:pre-wrap;margin:6px 0 0;font-size:13px;color:#3d3b57}
  form{display:inline} label{display:block} select{display:block;width:100%;margin-top:4px;padding:10px;
    border:1px solid #c9c7dc;border-radius:10px;background:#fff;font:inherit}`;

const links = [
  ['People', 'people'],
  ['Controls', 'controls'],
  ['Agents', 'agents'],
  ['Mailbox', 'mail'],
  ['Outside services', 'outside'],
  ['Remote configuration', 'config'],
  ['Surveys', 'surveys'],
] as const;

/** Renters go on in another tab, which changes what these pages show and allow. */
const refresh = "document.addEventListener('visibilitychange', () => document.hidden || location.reload())";

/** A full HTML page. Third-party pages (`isOutside`) omit the sandbox's navigation. */
export const page = (title: string, body: Html | Html[], isOutside = false): Result => ({
  headers: { 'content-type': 'text/html; charset=utf-8' },
  body: html`<!doctype html>
    <html lang="en-GB">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width,initial-scale=1" />
        <title>${title}</title>
        <style>
          ${new Html(style)}
        </style>
      </head>
      <body>
        ${
          !isOutside &&
          html`<nav aria-label="Sandbox">
            <b>Dovrel sandbox</b><a href="/">The app</a>${links.map(
              ([text, name]) => html`<a href="/sandbox/${name}">${text}</a>`,
            )}
          </nav>`
        }
        <main>
          <h1>${title}</h1>
          ${body}
        </main>
        ${!isOutside && new Html(`<script>${refresh}</script>`)}
      </body>
    </html>`.text,
});

export const json = (value: unknown, status = 200): Result => ({
  status,
  headers: { 'content-type': 'application/json; charset=utf-8' },
  body: JSON.stringify(value),
});

/** Redirects with 303, so that a POST is followed by a GET. */
export const goTo = (url: string): Result => ({ status: 303, headers: { location: url } });

export const notFound = (): Result => ({
  ...page('Not found', html`<p>This link is unknown here or has been used.</p>`),
  status: 404,
});

export const readForm = async ({ read }: PageContext) => new URLSearchParams((await read()).toString());

export const formatTime = (at: string | Date) =>
  new Date(at).toLocaleString('en-GB', { dateStyle: 'medium', timeStyle: 'short' });
