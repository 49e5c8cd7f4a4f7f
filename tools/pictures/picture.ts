import type { Drawing } from './shapes.ts';

/** Size in points, the drawing, and an optional background colour. */
export type Picture = [width: number, height: number, draw: () => Drawing, ground?: string];
export type Pictures = Record<string, Picture>;
