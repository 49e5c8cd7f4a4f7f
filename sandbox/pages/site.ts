import type { Page } from '../page.ts';
import { html, page } from '../page.ts';

const documents: Record<string, { title: string; parts: [heading: string, text: string][] }> = {
  'privacy-policy': {
    title: 'Privacy policy',
    parts: [
      ['What we keep', 'Your name, your addresses, and what you tell us of your rent, income and references.'],
      ['Who sees it', 'You, and the agents with whom you share your Leasecard. You can stop sharing at any time.'],
      ['How long', 'Until you delete your account. Some records have to be kept longer by law.'],
      ['Your rights', 'Ask us for a copy of your data, correct it, or have it deleted.'],
    ],
  },
  'terms-of-service': {
    title: 'Terms and conditions',
    parts: [
      ['Who can use Dovrel', 'Anybody over 18 who rents, or wants to rent, a home in the UK.'],
      ['What you promise', 'That what you tell us is true, and that the documents you show us are yours.'],
      ['What we promise', 'That we check your details with care and share them only with your consent.'],
      ['Leaving', 'You can delete your account whenever you like.'],
    ],
  },
};

/** Dovrel's own website and help centre; under `partners/<name>`, a partner's. */
export const site: Page = ({ request }) => {
  const { pathname } = new URL(request.url ?? '', 'http://site');
  const partner = /\/partners\/([^/]+)/.exec(pathname)?.[1];
  const name = partner ?? pathname.split('/').at(-1) ?? '';
  const document = documents[name];
  if (!document) {
    const title = name.replaceAll('-', ' ').trim() || 'Help';
    const owner = partner ? 'a partner’s' : 'Dovrel’s own';
    return page(title, html`<p>This stands for a page of ${owner} website. Close it to go back to the app.</p>`, true);
  }
  return page(
    document.title,
    [
      html`<p class="quiet">A short text in place of the real one.</p>`,
      ...document.parts.map(
        ([heading, text]) =>
          html`<section class="card">
            <h2>${heading}</h2>
            <p>${text}</p>
          </section>`,
      ),
    ],
    true,
  );
};
