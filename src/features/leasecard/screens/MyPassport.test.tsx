import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { history } from '@/core/navigation/history';
import { Analytics } from '@/core/services/analytics';
import { fakeBackEnd } from '@/core/testing/backEnd';
import { dizLink } from '@/state/home';
import { initialState, passportStatuses, storedPassportStatuses } from '@/state/statuses';
import type { PassportStatuses } from '@/state/types/passportStatuses';
import { DialogHost } from '@/ui/dialogs/DialogHost';
import { inStore } from '@/ui/testing/inStore';
import { respond } from '@/ui/testing/respond';
import { rightToRentRequest } from '../texts';
import MyPassport from './MyPassport';

jest.mock('@/ui/userInactivity', () => ({ useBackgroundUpdate: jest.fn() }));
// Reduced motion, so that no animation outlives a test.
jest.spyOn(AccessibilityInfo, 'isReduceMotionEnabled').mockResolvedValue(true);
const logEvent = jest.spyOn(Analytics, 'logEvent');

const finished = {
  ...initialState.passport,
  leasecardCompleted: 'DONE',
  leasecardInstantState: { status: 'PASS' },
  rentAndIncomeState: { incomeStatus: 'DONE', rentStatus: 'NOT_RENT' },
  creditCheckState: { status: 'AUTO_VERIFIED' },
  rentalPreferences: { status: 'DONE' },
  rightToRentVerificationStatus: 'NOT_STARTED',
  identityVerificationStatus: 'NO',
} satisfies PassportStatuses;

let calls: ReturnType<typeof fakeBackEnd>;
beforeEach(() => {
  calls = fakeBackEnd();
  logEvent.mockClear();
});
afterEach(() => act(() => Promise.all(calls.map((call) => call.answer(0)))));

/** Opens the tab with the device's copy of the statuses. */
const open = async (passport: PassportStatuses) => {
  const { dispatch, wrapper } = inStore();
  dispatch(storedPassportStatuses.success({ passport }));
  await render(
    <DialogHost onModalVisible={jest.fn()}>
      <MyPassport />
    </DialogHost>,
    { wrapper },
  );
  return dispatch;
};

test('the sections unfold when the back end reports a new one to do', async () => {
  const dispatch = await open(finished);
  expect(await screen.findByRole('button', { name: /4\/4/ })).toBeCollapsed();
  await act(() => dispatch(passportStatuses.success({ passport: { ...finished, rightToRent: true } })));
  expect(screen.getByRole('button', { name: /4\/5/ })).toBeExpanded();
});

test('dialogs and events wait for the back end to confirm the cached statuses', async () => {
  const passport = { ...finished, rightToRentPendingRequests: [{ id: '1', companyName: 'Acme', isReviewed: false }] };
  const dispatch = await open(passport);
  await screen.findByRole('button', { name: /4\/4/ });
  expect(screen.queryByText(rightToRentRequest.title)).toBeNull();
  expect(logEvent).not.toHaveBeenCalledWith('lcDownloadReportButtonShown');

  await act(() => dispatch(passportStatuses.success({ passport })));
  expect(await screen.findByText(rightToRentRequest.title)).toBeTruthy();
  expect(logEvent).toHaveBeenCalledWith('lcDownloadReportButtonShown');
});

test('after a failed DIZ check an offer page is told null, not false', async () => {
  const dispatch = await open(finished);
  await act(() => dispatch(dizLink.failure('Broken')));
  await respond(calls, '/renter-moving/questionnaire/why-choose-dovrel', {});
  await respond(calls, '/marketing-partners/market-place', {
    tiles: [{ title: 'Vans', product_page: { offer_identifier: 'vans' } }],
  });
  await fireEvent.press(await screen.findByRole('button', { name: /^Vans/ }));
  expect(history.location.state).toEqual({ isLinkedWithDIZ: null });
});
