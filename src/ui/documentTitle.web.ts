import { useEffect } from 'react';

const APP_NAME = 'Dovrel';

// Dialogs are rendered outside `main`: one names the page only if that has no heading. A web page's frame comes last.
const sources = ['main h1', 'main h2', '[role="dialog"]', 'main iframe'];

const nameOf = (selector: string) => {
  const element = document.querySelector<HTMLElement>(selector);
  const given = element?.dataset.title ?? element?.getAttribute('aria-label') ?? element?.getAttribute('title');
  return (given ?? element?.textContent)?.trim();
};

const updateTitle = () => {
  let text: string | undefined;
  for (const source of sources) text ||= nameOf(source);
  document.title = text && text !== APP_NAME ? `${text} – ${APP_NAME}` : APP_NAME;
};

export const useDocumentTitle = () => {
  useEffect(() => {
    updateTitle();
    return updateTitle;
  });
};
