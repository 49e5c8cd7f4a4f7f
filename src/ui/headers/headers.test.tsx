/*
 * Tests the dialog, modal and tab headers by rendering them inside a store and looking at the
 * screen. `history` is shared by the whole file, so the dialog and tab tests push their own start
 * path before rendering and then check where a press leads. The modal test needs no path, as it
 * only compares which parts are drawn.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { push } from '@/core/navigation/actions';
import { history } from '@/core/navigation/history';
import { login } from '@/state/auth';
import { inStore } from '@/ui/testing/inStore';
import { withDialogHeader } from './DialogHeader';
import { ModalHeader } from './ModalHeader';
import type { ModalHeaderProps } from './ModalHeader';
import { TabHeader } from './TabHeader';

/**
 * The account control is found as a link because it gets its role from `linkProps`; the others are
 * buttons.
 */
const press = (name: string) =>
  fireEvent.press(screen.getByRole(name === 'Your account' ? 'link' : 'button', { name }));
/**
 * Returns the path at the moment of the call. The test starts on '/rent', so a returned '/home'
 * proves that the event is logged after `onClose` has navigated.
 */
const onCloseLogEvent = jest.fn(() => history.location.pathname);
const Rent = ({ amount }: { amount: number }) => <Text>{`£${amount}`}</Text>;
const RentScreen = withDialogHeader(Rent, { title: 'Rent', onClose: () => push('/home'), onCloseLogEvent });

test('a dialog header shows the links given in its options', async () => {
  history.push('/rent');
  const { wrapper } = inStore();
  const { rerender } = await render(<RentScreen pageTitle="Your rent" amount={900} />, { wrapper });
  expect(screen.getByTestId('header-title')).toHaveTextContent('Your rent');
  expect(screen.getByText('£900')).toBeVisible();
  expect(screen.queryByTestId('header-back-button')).toBeNull();
  await press('Close');
  expect(onCloseLogEvent).toHaveReturnedWith('/home');

  await rerender(<RentScreen pageTitle="" amount={900} />);
  expect(screen.getByTestId('header-title')).toHaveTextContent('Rent');
});

const act = jest.fn();
// In the third row both handlers are given, yet the `without…` flags win. The last row passes a
// string as a handler, which must not produce a button.
test.each<[ModalHeaderProps, string[]]>([
  [{}, []],
  [{ title: 'Bank', onBackPress: act, onClosePress: act }, ['top-back-button', 'top-title', 'top-close-button']],
  [{ onBackPress: act, withoutBackButton: true, onClosePress: act, withoutCloseButton: true }, []],
  [{ onBackPress: 'no function' as never }, []],
])('a modal header with %j contains %j', async (props, ids) => {
  await render(<ModalHeader {...props} />, { wrapper: inStore().wrapper });
  // The ids come in the order of the tree, so this checks the order of the parts as well as their
  // presence.
  expect(screen.queryAllByTestId(/^top-/).map((part) => part.props.testID as string)).toEqual(ids);
});

test('the tab header links to the account and, on one tab, to its info page', async () => {
  const store = inStore();
  const { user } = store.getState().auth;
  // The names are in lower case, so finding 'AS' also shows that the initials are capitalised.
  store.dispatch(login.success({ user: { ...user, firstName: 'anna', lastName: 'smith' } }));
  history.push('/home/services');
  const { unmount } = await render(<TabHeader />, { wrapper: store.wrapper });
  expect(screen.getByRole('heading', { name: 'Marketplace' })).toBeVisible();
  expect(screen.getByText('AS')).toBeVisible();
  expect(screen.queryByTestId('tab-header-education')).toBeNull();
  await press('Your account');
  expect(history.location).toMatchObject({ pathname: '/account', state: { from: '/home/services' } });
  // The first header goes before the path changes, so only a freshly rendered one meets
  // '/home/my-passport'.
  await unmount();

  history.push('/home/my-passport');
  await render(<TabHeader />, { wrapper: store.wrapper });
  await press('About Leasecard');
  expect(history.location).toMatchObject({
    pathname: '/education/leasecard',
    state: { logEvent: 'lcWalkthruStart', isRedirect: true },
  });
});
