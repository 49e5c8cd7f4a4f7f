import type { ConfigContext, ExpoConfig } from 'expo/config';
import { withAndroidManifest } from 'expo/config-plugins';

/** Android hides the apps for these schemes from an app that doesn't name them, so `canOpenURL` would deny them. */
const contactSchemes = ['mailto', 'tel'];

const withContactLinks = (config: ExpoConfig) =>
  withAndroidManifest(config, (change) => {
    const { queries } = change.modResults.manifest;
    const known = JSON.stringify(queries);
    const intent = contactSchemes
      .map((scheme) => ({
        action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
        data: [{ $: { 'android:scheme': scheme } }],
      }))
      // A project that was generated before has them already.
      .filter(({ data }) => !known.includes(JSON.stringify(data)));
    if (intent.length) queries.push({ intent });
    return change;
  });

/** What app.json can't say: a phone opens the web app's links in the app itself, and must know their host beforehand. */
export default ({ config }: ConfigContext) => {
  const { protocol, hostname, port } = new URL(process.env.EXPO_PUBLIC_WEB_APP || 'https://app.dovrel.example');
  return withContactLinks({
    ...config,
    ios: {
      ...config.ios,
      associatedDomains: [`applinks:${hostname}`],
      infoPlist: { LSApplicationQueriesSchemes: contactSchemes },
    },
    android: {
      ...config.android,
      intentFilters: [
        {
          action: 'VIEW',
          autoVerify: true,
          data: [{ scheme: protocol.slice(0, -1), host: hostname, ...(port && { port }) }],
          category: ['BROWSABLE', 'DEFAULT'],
        },
      ],
    },
  } as ExpoConfig);
};
