import type { AdProduct } from './api';

/** The adverts in the order of their places, then of their titles. One that can't say whose it is stays out. */
export const formatAdData = (adverts: readonly AdProduct[]) =>
  adverts
    .filter(({ logo }: Partial<AdProduct>) => logo?.id)
    .sort(
      (one, other) => Number(one.priority) - Number(other.priority) || one.text_header.localeCompare(other.text_header),
    );
