import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { hostErrors } from '@/core/errorToasts';
import { fakeBackEnd } from '@/core/testing/backEnd';
import { inStore } from '@/ui/testing/inStore';
import { respond } from '@/ui/testing/respond';
import { asHistory } from './AddressChoice';
import { ManualAddress } from './ManualAddress';
import { PostcodeSearch } from './PostcodeSearch';

const place = { street: 'High St', town: 'Leeds', postCode: 'LS1 4AP' };
const whole = { ...place, flat: '2', houseNumber: '10', houseName: '', county: 'Yorkshire', countryCode: 'GB' };

test('a failed lookup can be repeated; a result replaces the manual link and is handed out as the eight fields', async () => {
  const calls = fakeBackEnd();
  const [onSelect, hideErrors] = [jest.fn(), jest.fn()];
  hostErrors(hideErrors);
  await render(<PostcodeSearch title="Where?" onSelect={onSelect} onEnterManually={jest.fn()} />, {
    wrapper: inStore().wrapper,
  });
  expect(screen.getByText('Enter address manually')).toBeTruthy();
  await fireEvent.changeText(screen.getByLabelText('Search for your postcode'), 'LS1 \u00a04AP ');
  await respond(calls, '/lookup-address', undefined, 500);
  await fireEvent.press(screen.getByText('Try Again'));
  const found = { ...place, id: 'a', line1: '10 High St', flatNumber: '2', houseNumber: '10', countyName: 'Yorkshire' };
  const { body } = await respond(calls, '/lookup-address', [found]);
  expect(body).toMatchObject({ address: { postCode: 'LS1 4AP' } });
  expect(await screen.findByText('1 address found')).toBeTruthy();
  await fireEvent.press(screen.getByText('10 High St, Leeds, LS1 4AP'));
  expect(hideErrors).toHaveBeenCalled();
  expect(onSelect).toHaveBeenCalledWith(whole);
  expect(screen.queryByText('Enter address manually')).toBeNull();
});

test('an incomplete address says what is missing, and is submitted trimmed once it is whole', async () => {
  const onSubmit = jest.fn();
  const address = { ...place, flat: '2', district: 'Yorkshire' };
  await render(<ManualAddress title="Where?" address={address} onSubmit={onSubmit} />, { wrapper: inStore().wrapper });
  expect(await screen.findAllByText(/At least one house name/)).toHaveLength(2);
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await fireEvent.changeText(screen.getByLabelText('House number'), ' 10 ');
  await fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  await waitFor(() => expect(onSubmit).toHaveBeenCalledWith(whole));
});

test('a history is titled by position, and an unknown date stays empty', () => {
  const options = ['mar 2021', 'jan 2019', ''].map((addressDate) => ({
    id: addressDate,
    addressLine: '',
    addressDate,
  }));
  expect(asHistory(options).map(({ title, addressDate }) => [title, addressDate])).toEqual([
    ['Current Address', 'mar 2021 - Present'],
    ['Previous Address 1', 'Since jan 2019'],
    ['Previous Address 2', ''],
  ]);
  expect(asHistory(options.slice(0, 2), { isNumbered: false })[1].title).toBe('Previous Address');
});
