import { laterSlices } from './laterSlices';
import { makeRootReducer } from './tree';

/** The reducer of the whole tree, as it is once a renter has signed in. */
export const rootReducer = makeRootReducer(laterSlices);
