import type { Links } from './api.ts';
import { collect } from './registry.ts';
import type { World } from './world.ts';

/** The remote config of all features. Every value is a JSON string, as in the real service. */
export const settingsFor = (host: string, world: World): Record<string, string> => {
  const links: Links = {
    url: (path) => `http://${host}${path}`,
    picture: (name) => `http://${host}/content/${name}.svg`,
  };
  const settings = collect('remote setting', (feature) => feature.settings?.(links, world));
  return Object.fromEntries(Object.entries(settings).map(([key, value]) => [key, JSON.stringify(value)]));
};
