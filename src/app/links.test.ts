import { Alert, BackHandler } from 'react-native';
import { history } from '@/core/navigation/history';
import { returnTo } from '@/core/navigation/returnPath';
import { clearRenterState } from '@/state/shared/session/renterData';
import { listenToBackButton } from './links';
import { store } from './store';

const listen = jest.spyOn(BackHandler, 'addEventListener');
const ask = jest.spyOn(Alert, 'alert').mockReturnValue();

test.each<[string, () => void, string]>([
  ['goes back one page', () => history.push('/auth/login'), '/income'],
  [
    'goes back from the account to the tab that it names',
    () => history.push('/account', { from: '/income' }),
    '/income',
  ],
  [
    'asks before it closes the app once the pages before are another renter’s',
    () => {
      store.dispatch(clearRenterState());
      history.replace('/auth/login');
    },
    '',
  ],
  [
    'asks too where the page before would lead straight back to the sign-in page',
    () => history.push('/auth/login', returnTo(history.location)),
    '',
  ],
])('the back button %s', (_, open, expected) => {
  listenToBackButton();
  history.push('/account');
  history.push('/income?x=1');
  open();
  ask.mockClear();
  listen.mock.lastCall![1]({} as never);
  expect(ask.mock.calls.length ? '' : history.location.pathname).toBe(expected);
});
