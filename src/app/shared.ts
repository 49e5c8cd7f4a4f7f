// The shared chunk: the routes beyond the tabs, and all that features share. It loads after the home screen.
// scripts/groupChunks.cjs adds the modules that several features use.
export { Outlet as default } from './parts/Outlet';
export { signedInRoutes as routes } from './signedInRoutes';
