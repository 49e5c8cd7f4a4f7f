// The signed-in chunk: the slices, the tabs' frame and the home screen, in one round trip after the first download.
import { signedInSlices } from '@/state/root/signedInSlices';
import { addSlices } from './store';

// A call, not a bare import, which the release build would drop.
addSlices(signedInSlices);

export { lazyRoutes as routes } from './lazyRoutes';
export { UploadGuard as default } from './parts/UploadGuard';

// Nothing reads these. Exporting them puts them into this chunk, so their routes' `import()` needs no request.
export { HomeScreen, MainTabs } from '@/features/home/screens';
export { default as PrivateRoute } from './screens/PrivateRoute';
