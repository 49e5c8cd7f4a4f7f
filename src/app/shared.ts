// The shared chunk: the routes beyond the tabs, and all that features share. It loads after the home screen.
export { Outlet as default } from './parts/Outlet';
export { signedInRoutes as routes } from './signedInRoutes';

// Nothing reads this. Exporting it puts the modules into this chunk.
export { sharedModules } from './sharedModules';
