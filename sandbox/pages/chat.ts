import type { Page } from '../page.ts';
import { goTo, html, notFound, page, readForm } from '../page.ts';

// Shared by all worlds: the app's sandboxed iframe sends no cookie.
const conversations = new Map<string, string[]>();

/** The help desk's chat page. Reopening a conversation shows what was said. */
export const chat: Page = async (context) => {
  const id = context.query.get('conversation');
  if (!id) return notFound();
  const said = conversations.get(id) ?? [];
  if (context.request.method === 'POST') {
    const text = (await readForm(context)).get('text') ?? '';
    conversations.set(id, [...said, text]);
    return goTo(`?conversation=${id}`);
  }
  return page(
    'Chat with us',
    html`<p class="quiet">This stands for the help desk's chat. Nobody reads it.</p>
      ${said.map((text) => html`<p class="card">${text}</p>`)}
      ${said.length > 0 && html`<p class="quiet">Thank you. Somebody from the support team would answer here.</p>`}
      <form method="post" class="row" style="align-items:end">
        <label style="flex:1"
          >Your message <input name="text" required style="width:100%;padding:10px;font:inherit"
        /></label>
        <button class="button">Send</button>
      </form>`,
    true,
  );
};
