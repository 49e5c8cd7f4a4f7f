import type { Page } from '../page.ts';
import { goTo, html, page } from '../page.ts';

// Shared by all worlds: the survey iframe is cross-origin and sends no cookie.
let isDue = false;

/** The survey SDK's stand-in: drains the command queue and shows a due survey once. */
const script = (isAsking: boolean) => `(() => {
  const listeners = {};
  const emit = (name) => (listeners[name] ?? []).forEach((listener) => listener());
  const ask = () => {
    document.body.innerHTML = \`<style>
      body{margin:0;display:grid;align-items:end;height:100vh;font:16px/1.5 system-ui,sans-serif;color:#1d1b3a}
      form{background:#fff;border-radius:16px;padding:20px;display:grid;gap:12px}
      span{display:flex;gap:8px} small{color:#5b5975}
      button{flex:1;padding:12px 0;border:0;border-radius:12px;background:#ecebfa;color:#352b9c;font:600 16px system-ui,sans-serif}
      </style><form><b>How easy was that?</b>
      <span>\${[1, 2, 3, 4, 5].map((mark) => \`<button>\${mark}</button>\`).join('')}</span>
      <small>1 is hard, 5 is easy</small><button>Not now</button></form>\`;
    document.forms[0].addEventListener('submit', (event) => {
      event.preventDefault();
      document.body.textContent = '';
      emit('survey.closed');
    });
    emit('survey.presented');
  };
  const commands = {
    addListener: (name, listener) => (listeners[name] ??= []).push(listener),
    track: () => ${isAsking} && ask(),
  };
  const take = ([command, ...args]) => commands[command]?.(...args);
  const { _queue: queue } = window.Sprig;
  window.Sprig = window.UserLeap = (...args) => take(args);
  queue.forEach(take);
})();`;

export const surveyScript: Page = () => {
  const body = script(isDue);
  isDue = false;
  return { headers: { 'content-type': 'text/javascript; charset=utf-8' }, body };
};

export const surveys: Page = () =>
  page('Surveys', [
    html`<p>
      The app says when a renter has taken the Standard plan or looks at a tracked rent. If a survey is due then, it
      shows.
    </p>`,
    isDue
      ? html`<p class="card">The next of these moments brings a survey.</p>`
      : html`<form method="post" action="/sandbox/surveys"><button class="button">Make a survey due</button></form>`,
  ]);

export const makeSurveyDue: Page = () => {
  isDue = true;
  return goTo('/sandbox/surveys');
};
