import type { ComponentType } from 'react';

/** Some parts of the app, each drawn by itself. */
export type Section = {
  title: string;
  samples: Record<string, Sample | Sample['draw']>;
};

type Sample = {
  draw: ComponentType;
  /** It fills a screen; shown with a height of its own beside others. */
  isPage: boolean;
};

export const page = (draw: ComponentType): Sample => ({ draw, isPage: true });
