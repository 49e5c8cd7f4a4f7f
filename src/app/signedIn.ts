// Everything that only a signed-in renter needs comes in this one late part, so that the first page of whoever isn't
// stays small, however many features there are.
import './screens/WithSignedInSlices';

export { default } from './screens/PrivateRoute';
export { signedInRoutes as routes } from './signedInRoutes';
