/*
 * Renders the walkthrough screens against a real history and store, then checks what they log,
 * where their buttons lead and which texts each kind of account sees. Every test goes through
 * `open`, which sets the account kind, resets the analytics spy and puts the screen's entry on top
 * of `/home`. The history and the spy are shared by all the tests, so each one relies on that
 * setup instead of on what an earlier test left.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Action } from 'history';
import { history } from '@/core/navigation/history';
import { Analytics } from '@/core/services/analytics';
import { fetchedUser } from '@/state/auth';
import { useIsGuarantor } from '@/state/shared/statuses/useIsGuarantor';
import { inStore } from '@/ui/testing/inStore';
import * as chunk from './screens';
import { creditCheck } from './texts/checks';
import { income, rent } from './texts/evidence';
import { landlordReferences } from './texts/references';

// Automocked, so the hook has no useful answer until `open` sets one.
jest.mock('@/state/shared/statuses/useIsGuarantor');
// The action becomes a thunk that does nothing, so no bank connection is started from these tests.
jest.mock('@/state/shared/statuses/actions', () => ({ getPushToConnectBankData: () => async () => {} }));

const screens = { ...chunk };
/**
 * Hidden elements count too, so text on a slide that is hidden from accessibility is still found.
 */
const has = (text: string) => screen.queryAllByText(text, { includeHiddenElements: true }).length > 0;

type Opening = { search?: string; state?: object; isGuarantor?: boolean };

const open = async (name: keyof typeof screens, { search = '', state, isGuarantor = false }: Opening = {}) => {
  jest.mocked(useIsGuarantor).mockReturnValue(isGuarantor);
  // The spy outlives a test, so its calls are cleared here; otherwise events from an earlier
  // screen would be counted.
  const log = jest.spyOn(Analytics, 'logEvent').mockImplementation().mockClear();
  const { wrapper, ...store } = inStore();
  // This entry lies under the walkthrough, so that going back has a known place to land.
  history.push('/home');
  history.push(`/education${search}`, state);
  const Screen = screens[name];
  await render(<Screen />, { wrapper });
  // Flattens the arguments of all the calls into one list, so one call with one name reads as
  // `[name]`.
  return { ...store, events: () => log.mock.calls.flat() };
};

// The two fields of the state work separately: `isRedirect` decides where closing leads, and
// `logEvent` replaces the event name only if it is a string. That is why 7 falls back to the
// default name.
test.each([
  [undefined, 'lcIncomeWalkthruShown', '/home/my-passport'],
  [{ isRedirect: true, logEvent: 'lcIncomeWalkthruStart' }, 'lcIncomeWalkthruStart', '/home'],
  [{ isRedirect: true, logEvent: 7 }, 'lcIncomeWalkthruShown', '/home'],
  [{ logEvent: 'lcIncomeWalkthruStart' }, 'lcIncomeWalkthruStart', '/home/my-passport'],
])('a page opened with %j logs %s once and closes to %s', async (state, event, path) => {
  const { events } = await open('IncomeEducation', { state });
  expect(screen.getByTestId('begin')).toBeTruthy();
  await fireEvent.press(screen.getByTestId('top-close-button'));
  await waitFor(() => expect(history.location.pathname).toBe(path));
  expect(events()).toEqual([event]);
});

// The action is compared as well as the location, because a replace and a push can end on the same
// path.
test.each([
  ['CreditCheckEducation', '', 'credit-check-begin', Action.Replace, { pathname: '/account-details/confirm' }],
  ['RentEducation', '', 'begin', Action.Push, { pathname: '/rent', state: { from: '/education/rent' } }],
  ['LeasecardEducation', '?url=home', 'begin', Action.Push, { pathname: '/home/my-passport' }],
] as const)('%s%s begins its section', async (name, search, testID, action, location) => {
  await open(name, { search });
  await fireEvent.press(screen.getByTestId(testID));
  expect(history).toMatchObject({ action, location });
});

test('a self-certified renter is not told how to prove their income', async () => {
  const { dispatch, getState } = await open('IncomeEducation');
  const { text, text2, selfCertificationText } = income.slides.third;
  const shown = () => [text, text2, selfCertificationText].filter((one) => screen.queryByText(one));
  expect(shown()).toHaveLength(3);
  // Spreading the current user changes the one flag only, and `act` lets the screen render again
  // before the texts are read.
  await act(() => void dispatch(fetchedUser.success({ ...getState().auth.user, selfCertified: true })));
  expect(shown()).toEqual([selfCertificationText]);
});

// Runs each row twice, so both texts are checked for presence and for absence: a renter expects
// `[true, false]`, a guarantor `[false, true]`.
describe.each([false, true])('isGuarantor: %s', (isGuarantor) => {
  test.each([
    ['CreditCheckEducation', creditCheck.slides.second.description, creditCheck.slides.first.guarantorDescription],
    ['IncomeEducation', income.slides.second.learnMore, income.slides.second.guarantorText],
    ['RentEducation', rent.slides.second.explanation, rent.slides.second.guarantor.text2],
    [
      'LandlordReferencesEducation',
      landlordReferences.slides.second.explanation,
      landlordReferences.slides.second.guarantorDescription,
    ],
  ] as const)('%s shows only the texts for this kind of account', async (name, forRenters, forGuarantors) => {
    await open(name, { isGuarantor });
    expect([has(forRenters), has(forGuarantors)]).toEqual([!isGuarantor, isGuarantor]);
  });
});
