import { signedInSlices } from './root/signedInSlices';
import { makeRootReducer } from './root/makeRootReducer';

/** The full root reducer, including the signed-in slices. */
export const rootReducer = makeRootReducer(signedInSlices);
