import type { Drawing } from './shapes.ts';

/** Size in points, what is drawn on it, and the colour of its ground if it has one. */
export type Picture = [width: number, height: number, draw: () => Drawing, ground?: string];
export type Pictures = Record<string, Picture>;
