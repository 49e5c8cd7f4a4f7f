import type { ConfigContext, ExpoConfig } from 'expo/config';

/** What app.json can't say: a phone opens the web app's links in the app itself, and must know their host beforehand. */
export default ({ config }: ConfigContext) => {
  const { host } = new URL(process.env.EXPO_PUBLIC_WEB_APP || 'https://app.dovrel.example');
  return {
    ...config,
    ios: { ...config.ios, associatedDomains: [`applinks:${host}`] },
    android: {
      ...config.android,
      intentFilters: [
        {
          action: 'VIEW',
          autoVerify: true,
          data: [{ scheme: 'https', host }],
          category: ['BROWSABLE', 'DEFAULT'],
        },
      ],
    },
  } as ExpoConfig;
};
