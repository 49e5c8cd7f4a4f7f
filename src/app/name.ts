/** The name under which the root component is registered on phones. */
export const name = 'DovrelVosta';
export const displayName = 'Dovrel';
