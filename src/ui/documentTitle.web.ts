import { useEffect } from 'react';

const APP_NAME = 'Dovrel';

// Dialogs are rendered outside `main`, so they never rename the page.
const updateTitle = () => {
  const heading = document.querySelector('main h1') ?? document.querySelector('main h2');
  const text = (heading?.getAttribute('aria-label') ?? heading?.textContent)?.trim();
  document.title = text && text !== APP_NAME ? `${text} – ${APP_NAME}` : APP_NAME;
};

export const useDocumentTitle = () => {
  useEffect(() => {
    updateTitle();
    return updateTitle;
  });
};
