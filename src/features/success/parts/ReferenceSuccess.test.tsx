import { fireEvent, render, screen } from '@testing-library/react-native';
import { history } from '@/core/navigation/history';
import { landlordReferenceCreation } from '@/state/landlordReference';
import { inStore } from '@/ui/testing/inStore';
import { ReferenceSuccess } from './ReferenceSuccess';

const referee = { firstName: 'Mo', lastName: 'Baker', email: 'mo@baker.test', phoneNumber: '' };

const open = async (sentTo: typeof referee) => {
  history.replace('/success/landlord?type=DONE');
  const store = inStore();
  store.dispatch(
    landlordReferenceCreation.success({
      id: 'a/b',
      rentReceiver: '',
      address: { line1: '', town: '', postCode: '' },
      referee: sentTo,
    }),
  );
  await render(<ReferenceSuccess kind="landlord" />, { wrapper: store.wrapper });
};

test('names the referee, and links to their details', async () => {
  await open(referee);
  expect(screen.getByText('We’ve sent a request for a landlord reference to Mo Baker')).toBeTruthy();
  await fireEvent.press(screen.getByText('Edit landlord reference details'));
  expect(history.location.pathname).toBe('/references/landlord/a%2Fb/edit-referee');
});

test('renders no confirmation without the referee’s e-mail', async () => {
  await open({ ...referee, email: '' });
  expect(history.location.pathname).toBe('/home/my-passport');
});
