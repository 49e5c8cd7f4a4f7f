import { act, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { goBack, push, replace } from '@/core/navigation/actions';
import { history } from '@/core/navigation/history';
import type { FeatureRoute } from '@/core/navigation/match';
import type { Thunk } from '@/core/store';
import { Routes, useMatch } from '@/ui/Routes';
import { inStore } from '@/ui/testing/inStore';

const Frame = ({ children }: { children?: ReactNode }) => children;
const Item = () => <Text>item {useMatch().params.id}</Text>;
const Lost = () => <Text>lost</Text>;
const of = (component: () => ReactNode) => async () => ({ default: component });

const inside: FeatureRoute[] = [{ path: '/items/:id', screen: of(Item) }, { screen: of(Lost) }];
const table: FeatureRoute[] = [{ screen: async () => ({ default: Frame, routes: inside }), routes: 'lazy' }];

test('a lazy route table resolves its screens, and going back from a deep link opens home', async () => {
  history.replace('/items/7');
  const { dispatch, wrapper } = inStore();
  const go = (action: Thunk) => act(async () => void dispatch(action));
  await render(<Routes routes={table} />, { wrapper });
  expect(await screen.findByText('item 7')).toBeTruthy();
  await go(push('/items/8'));
  await go(goBack());
  expect(await screen.findByText('item 7')).toBeTruthy();
  await go(goBack());
  expect(history.location.pathname).toBe('/home');
  await go(replace('/nothing'));
  expect(await screen.findByText('lost')).toBeTruthy();
});
