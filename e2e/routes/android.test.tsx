import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, cleanup, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { allPages } from '@/app/allRoutes';
import { App } from '@/app/App';
import { store } from '@/app/store';
import { history } from '@/core/navigation/history';
import { watchServiceCalls } from '@/core/testing/outside';
import { checkAuthentication, requestLogout } from '@/state/shared/session/actions';
import { writeLoginData } from '@/state/shared/session/loginData';
import type { LoginData } from '@/state/shared/session/loginData';
import { TODAY } from '../today.ts';
import { arrange, FAILURE_VIEWS, sampleFiles, visitsOf } from './sample.ts';
import { fetchFrom } from './sandboxFetch.ts';

// Native modules that the preset's mocks leave without behaviour.
jest.mock('@/platform/splashScreen', () => ({ hideSplashScreen: async () => {} }));
jest.mock('@/platform/network', () => ({ checkIsDeviceConnected: async () => true }));
jest.mock('expo-secure-store', () => {
  const items = new Map<string, string>();
  return {
    getItemAsync: async (key: string) => items.get(key) ?? null,
    setItemAsync: async (key: string, value: string) => void items.set(key, value),
    deleteItemAsync: async (key: string) => void items.delete(key),
  };
});

jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined as never);

/** Fake time passes in steps, since React renders only between them. In all it is less than a toast lasts. */
const STEP_MS = 100;
const STEPS = 25;

const visits = sampleFiles().flatMap((file) => visitsOf(file, jest.requireActual(file)));
const services = watchServiceCalls();
/** Dialogs that open by themselves hide the page from screen readers. */
const EVEN_HIDDEN = { includeHiddenElements: true };

const letTimePass = async () => {
  for (let step = 0; step < STEPS; step += 1) await act(() => jest.advanceTimersByTimeAsync(STEP_MS));
};

test('every route has a sample in e2e/samples, and every sample a route', () => {
  const screens = allPages.map(({ pattern }) => pattern);
  const sampled = visits.map(({ pattern }) => pattern);
  const titles = visits.map(({ title }) => title);
  expect({
    routesWithoutSample: screens.filter((pattern) => !sampled.includes(pattern)),
    samplesWithoutRoute: sampled.filter((pattern) => !screens.includes(pattern)),
    sampledTwice: titles.filter((title, index) => titles.indexOf(title) !== index),
  }).toEqual({ routesWithoutSample: [], samplesWithoutRoute: [], sampledTwice: [] });
});

// With a cold cache the first route compiles most of the app.
jest.setTimeout(180_000);

describe('on Android', () => {
  beforeAll(() => jest.useFakeTimers({ now: TODAY }));
  beforeEach(() => {
    jest.setSystemTime(TODAY);
    services.clear();
  });

  // Loading the app anew for each route would be slow, so it is reset the way a shared phone is.
  afterEach(async () => {
    await cleanup();
    await Promise.all([store.dispatch(requestLogout()), jest.runOnlyPendingTimersAsync()]);
    await AsyncStorage.clear();
  });

  const onAndroid = visits.filter(({ only }) => only !== 'web');
  test.each(onAndroid.map((visit) => [visit.title, visit] as const))('%s renders', async (_, visit) => {
    const { world, session, url, endsAt, state, storage } = arrange(visit);
    globalThis.fetch = fetchFrom(world);
    if (session) await writeLoginData(session as LoginData);
    await store.dispatch(checkAuthentication());
    for (const [key, value] of storage) await AsyncStorage.setItem(key, value);
    history.replace(url, state);
    // The renderer throws on text outside `Text`, as a phone does.
    await render(<App />);
    await letTimePass();

    const failureViews = visit.isErrorPage ? [] : FAILURE_VIEWS;
    expect({
      crashReports: services
        .told('crash reports')
        .filter(
          ([operation, value]) =>
            operation !== 'setUserId' && !visit.expectedCrashes?.test(JSON.stringify([String(value), value])),
        ),
      unknownRequests: world.unknown,
      failureViews: failureViews.filter((id) => screen.queryAllByTestId(id, EVEN_HIDDEN).length > 0),
    }).toEqual({ crashReports: [], unknownRequests: [], failureViews: [] });
    expect(history.location.pathname).toMatch(endsAt);
    expect(screen.getAllByText(visit.shows, { ...EVEN_HIDDEN, exact: false })).not.toHaveLength(0);
  });
});
