import type { ConfigContext, ExpoConfig } from 'expo/config';
import { CodeGenerator, withAndroidManifest, withMainActivity } from 'expo/config-plugins';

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

/** Kotlin for Android's activity, each piece with the line of Expo's template that it goes above. */
const linkSteps = [
  {
    // Android repeats the link that once opened the app: from the recent apps, after ending the app in the background,
    // and after a change of the font size.
    tag: 'forget-old-link',
    anchor: /super\.onCreate\(null\)/,
    newSrc: `\
    if (savedInstanceState != null || (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0) {
      intent.data = null
    }`,
  },
  {
    // A link that starts an ended app again arrives before anything listens, so `getInitialURL` has to find it.
    tag: 'keep-new-link',
    anchor: /override fun onCreate\(/,
    newSrc: `\
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`,
  },
];

/** Each link that opens the app is followed once. */
const withLinksOnce = (config: ExpoConfig) =>
  withMainActivity(config, (change) => {
    const activity = change.modResults;
    for (const step of linkSteps) {
      const merged = CodeGenerator.mergeContents({ ...step, src: activity.contents, offset: 0, comment: '//' });
      activity.contents = merged.contents;
    }
    return change;
  });

const readWebApp = () => {
  const url = process.env.EXPO_PUBLIC_WEB_APP || 'https://app.dovrel.example';
  if (/^https?:\/\//i.test(url) && URL.canParse(url)) return new URL(url);
  const message = `EXPO_PUBLIC_WEB_APP has to start with https:// or http://, as in https://app.example.com. It is "${url}".`;
  // Expo prints an error of this name without its stack trace.
  throw Object.assign(new Error(message), { name: 'ConfigError' });
};

/** What app.json can't say: a phone opens the web app's links in the app itself, and must know their host beforehand. */
export default ({ config }: ConfigContext) => {
  const { protocol, hostname, port } = readWebApp();
  const app = {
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
  } as ExpoConfig;
  return withLinksOnce(withContactLinks(app));
};
