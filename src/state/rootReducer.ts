import { signedInSlices } from './root/signedInSlices';
import { makeRootReducer } from './root/makeRootReducer';

/** The reducer of the whole tree, as it is once a renter has signed in. */
export const rootReducer = makeRootReducer(signedInSlices);
