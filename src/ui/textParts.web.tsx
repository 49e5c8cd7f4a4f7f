import { Children } from 'react';
import type { ReactNode } from 'react';

const isText = (part: unknown) => typeof part === 'string' || typeof part === 'number';

/**
 * Gives a text that stands beside other children an element of its own. A browser's translation replaces text nodes,
 * and React can't update or remove one that has gone. An element's only text it sets anew, whatever is there by then.
 */
export const textParts = (children: ReactNode) =>
  Children.count(children) > 1
    ? Children.map(children, (part) => (isText(part) ? <span>{part}</span> : part))
    : children;
