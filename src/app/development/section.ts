import type { ComponentType } from 'react';

/** A group of samples in the gallery. */
export type Section = {
  title: string;
  samples: Record<string, Sample | Sample['component']>;
};

type Sample = {
  component: ComponentType;
  /** A full-screen sample; it gets a fixed height when listed with others. */
  isPage: boolean;
};

export const page = (component: ComponentType): Sample => ({ component, isPage: true });
