// The main tabs that flows return to.
export const LEASECARD_TAB = '/home/my-passport';
export const GROW_TAB = '/home/dovrel-grow';
