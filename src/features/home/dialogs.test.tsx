import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { history } from '@/core/navigation/history';
import { fakeBackEnd } from '@/core/testing/backEnd';
import { formatAdData } from '@/state/shared/marketplace/adverts';
import type { AdProduct } from '@/state/shared/marketplace/api';
import { updatePartnerIDCodeData } from '@/state/referralProgram';
import { DialogHost } from '@/ui/dialogs/DialogHost';
import { inStore } from '@/ui/testing/inStore';
import { respond } from '@/ui/testing/respond';
import { accountStatusOf } from './bankWarning';
import ReminderDialog, { productsIn } from './parts/ReminderDialog';
import { verifyCodeAndPartnerAPI } from './partnerCode';

const nothing = () => {};
let calls: ReturnType<typeof fakeBackEnd>;
beforeEach(() => {
  calls = fakeBackEnd();
});

const setup = (children: ReactNode) =>
  render(<DialogHost onModalVisible={nothing}>{children}</DialogHost>, { wrapper: inStore().wrapper });

const advert = (text_header: string, priority: number, logo: object | null = { id: '1' }) =>
  ({ text_header, priority, logo }) as AdProduct;

test('adverts are sorted by priority, then title, and one without a logo is dropped', () => {
  const sorted = formatAdData([advert('B', 2), advert('C', 1), advert('A', 1), advert('D', 0, null)]);
  expect(sorted.map(({ text_header }) => text_header)).toEqual(['A', 'C', 'B']);
});

test.each([
  [[], undefined],
  [[{ status: 'ACTIVE' }], undefined],
  [
    [
      { status: 'ACTIVE', warning: 'WARNING_7' },
      { status: 'ACTIVE', warning: 'WARNING_1' },
    ],
    'WARNING_1',
  ],
  [[{ status: 'ACTIVE', warning: 'WARNING_1' }, { status: 'EXPIRED' }], 'EXPIRED'],
] as const)('the banks %j call for the warning %s', (connections, warning) => {
  expect(accountStatusOf(connections)).toBe(warning);
});

test.each([
  ['RENT_TRACKING', ['RENT_TRACKING']],
  ['CONTENTS_INSURANCE-toString-ADDRESS_CHANGER', ['CONTENTS_INSURANCE', 'ADDRESS_CHANGER']],
  ['rent_tracking', []],
])('the link %s reminds of %j', (slugs, products) => {
  expect(productsIn(slugs)).toEqual(products);
});

const followLink = () => act(() => history.replace('/home/product-reminder/RENT_TRACKING'));

test('a reminder link opens its dialog again after it was closed', async () => {
  await setup(<ReminderDialog />);
  await followLink();
  await fireEvent.press(await screen.findByLabelText('Close'));
  await waitFor(() => expect(screen.queryByLabelText('Close')).toBeNull());
  await followLink();
  expect(await screen.findByLabelText('Close')).toBeTruthy();
});

test('an offer code is redeemed once, kept when the response is lost, and forgotten when it is refused', async () => {
  const { dispatch, getState } = inStore();
  const code = { partner: 'bunch', code: 'GROW-1' };
  dispatch(updatePartnerIDCodeData(code));
  const lost = dispatch(verifyCodeAndPartnerAPI(code));
  await respond(calls, '/dovrel-plus/partner/embed', null, 0);
  await lost;
  const both = [dispatch(verifyCodeAndPartnerAPI(code)), dispatch(verifyCodeAndPartnerAPI(code))];
  await both[1];
  expect(getState().referralProgram.partnerIdAndCode).toEqual(code);
  await respond(calls, '/dovrel-plus/partner/embed', null, 500);
  await Promise.all(both);
  expect(calls).toEqual([]);
  expect(getState().referralProgram.partnerIdAndCode).toBeNull();
});
