/** Keeps the browser's title in step with the page's heading. Phones have no such title. */
export const useDocumentTitle = () => {};
