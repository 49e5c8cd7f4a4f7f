/** Reloads if a newer release has been deployed, and resolves to whether it does. A no-op on phones. */
export const reloadIntoNewRelease = async () => false;
