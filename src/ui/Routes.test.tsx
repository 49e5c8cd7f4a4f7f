/*
 * Runs `Routes` against a real history and a store, with a small route table that covers layouts,
 * feature flags, redirects, failures and a catch-all. The last group leaves rendering out and
 * checks which history entries `backTo` keeps.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { backTo } from '@/core/navigation/actions';
import type { FeatureRoute, Screen } from '@/core/navigation/match';
import { history } from '@/core/navigation/history';
import { toggleExperimentalFeature } from '@/state/featureToggle';
import { Routes, useMatch } from './Routes';
import { inStore } from './testing/inStore';

/**
 * Imitates a dynamic import: an async function that resolves to a module with a default export.
 */
const page = (renderScreen: () => ReactNode) => async () => ({ default: renderScreen as Screen });
const text = (words: string) => page(() => <Text>{words}</Text>);

/**
 * Counts the mounts of `Frame`, whose state initialiser runs once per mount. The number on screen
 * thus stays the same until the layout is mounted anew. The count is shared by the whole file, so
 * the test that expects "frame 1" must be the first to mount it.
 */
let frames = 0;
const Frame = ({ children }: { children?: ReactNode }) => {
  const { path } = useMatch();
  const [number] = useState(() => (frames += 1));
  return (
    <>
      <Text>{`frame ${number} at ${path}`}</Text>
      {children}
    </>
  );
};
const Rent = () => <Text>{`rent ${useMatch().params.id}`}</Text>;
const Broken = () => {
  throw new Error('No such rent');
};
/**
 * Only the first load fails, so a retry succeeds.
 */
let tries = 0;
const lost = async () => {
  tries += 1;
  if (tries === 1) throw new Error('No network');
  return text('found')();
};

const routes: FeatureRoute[] = [
  {
    path: '/rent/*',
    screen: async () => ({ default: Frame }),
    routes: [
      { path: '/rent/broken', screen: page(Broken) },
      { path: '/rent/:id', screen: async () => ({ default: Rent }) },
    ],
  },
  { path: '/rent-tracking', screen: text('tracking'), featureName: 'rentTracking' },
  { path: '/home/rent-tracking', redirect: '/rent-tracking', featureName: 'rentTracking' },
  { path: '/home', screen: text('home') },
  { path: '/lost', screen: lost },
  { screen: text('nothing here') },
];

const open = async (path: string) => {
  history.replace(path);
  const { dispatch, wrapper } = inStore();
  await render(<Routes routes={routes} />, { wrapper });
  return dispatch;
};
const go = (path: string) => act(async () => history.push(path));

test('a layout stays mounted while its screen changes, and an unknown path falls through', async () => {
  // The encoded slash keeps "a%2Fb" a single segment, and the parameter arrives still encoded.
  await open('/rent/a%2Fb');
  expect(await screen.findByText('rent a%2Fb')).toBeVisible();
  await go('/rent/7');
  expect(screen.getByText('rent 7')).toBeVisible();
  expect(screen.getByText('frame 1 at /rent/*')).toBeVisible();
  // The layout's pattern fits this path but neither of its children does, so the entry without a
  // path is shown.
  await go('/rent/7/more');
  expect(await screen.findByText('nothing here')).toBeVisible();
});

test('a disabled feature redirects home, also when its redirect path points at itself', async () => {
  const dispatch = await open('/home/rent-tracking');
  expect(await screen.findByText('tracking')).toBeVisible();
  // Switches the feature off while its screen is open. The `/home/rent-tracking` entry has the
  // same `featureName`, so it is closed too and can't lead back.
  await act(async () => void dispatch(toggleExperimentalFeature('rentTracking')));
  expect(await screen.findByText('home')).toBeVisible();
  await act(async () => void dispatch(toggleExperimentalFeature('rentTracking')));
  await go('/rent-tracking');
  expect(await screen.findByText('tracking')).toBeVisible();
});

test('a screen that fails to load or render shows an error, which clears on navigation', async () => {
  // React logs the errors that boundaries catch, which would clutter the test output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await open('/lost');
  await act(async () => void fireEvent.press(await screen.findByRole('button', { name: 'Try Again' })));
  expect(await screen.findByText('found')).toBeVisible();
  await go('/rent/broken');
  expect(await screen.findByRole('alert')).toBeVisible();
  // The layout's own boundary never caught anything; the one around the broken screen did, and the
  // new path shows a working screen again.
  await go('/rent/7');
  expect(await screen.findByText('rent 7')).toBeVisible();
});

// Each row gives a name, the pages visited in order, the target, and the paths that should remain.
// Paths are compared without their queries: going from `/b?q=1` and `/b/1` back to `/b?q=2` leaves
// `/b` twice, as the second takes the place of `/b/1`.
test.each([
  ['the tab, past all that was opened from it', ['/home', '/home/a', '/b', '/b/1'], '/home/a', ['/home', '/home/a']],
  ['a page on the way from the tab', ['/home', '/b', '/b/1', '/b/2'], '/b', ['/home', '/b']],
  ['the current page', ['/home/a', '/b', '/home/a'], '/home/a', ['/home/a', '/b', '/home/a']],
  ['another tab than the last', ['/home/a', '/home', '/b'], '/home/a', ['/home/a', '/home', '/home/a']],
  ['a page with any query', ['/home', '/b?q=1', '/b/1'], '/b', ['/home', '/b']],
  ['a page with the same query', ['/home', '/b?q=1', '/b/1'], '/b?q=1', ['/home', '/b']],
  ['a page with another query', ['/home', '/b?q=1', '/b/1'], '/b?q=2', ['/home', '/b', '/b']],
  ['a tab whose path ends with a slash', ['/home/a', '/b'], '/home/a/', ['/home/a']],
])('the way back to %s', (_name, visited, target, left) => {
  const { dispatch, getState } = inStore();
  // The store may already hold paths at the start, so only those added after this point are
  // compared.
  const { length } = getState().router.paths;
  for (const path of visited) history.push(path);
  dispatch(backTo(target));
  expect(getState().router.paths.slice(length)).toEqual(left);
});
