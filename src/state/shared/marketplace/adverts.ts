import type { AdProduct } from './api';

/** The adverts sorted by priority, then title. Those without a partner are dropped. */
export const formatAdData = (adverts: readonly AdProduct[]) =>
  adverts
    .filter(({ logo }: Partial<AdProduct>) => logo?.id)
    .sort(
      (one, other) => Number(one.priority) - Number(other.priority) || one.text_header.localeCompare(other.text_header),
    );
