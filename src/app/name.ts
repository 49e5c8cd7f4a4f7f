/** The name under which phones know the root component, and the one that people read. */
export const name = 'DovrelVosta';
export const displayName = 'Dovrel';
