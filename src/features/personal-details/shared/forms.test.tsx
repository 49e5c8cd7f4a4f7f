import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AccessibilityInfo } from 'react-native';
import { submitForm } from '@/core/forms/forms';
import type { FormName } from '@/core/forms/forms';
import { writeRecord } from '@/core/storage';
import { fakeBackEnd } from '@/core/testing/backEnd';
import { fetchedUser } from '@/state/auth';
import { formatAccountDetails } from '@/state/shared/session/profile';
import { DialogHost } from '@/ui/dialogs/DialogHost';
import { inStore } from '@/ui/testing/inStore';
import { respond } from '@/ui/testing/respond';
import { BirthDateForm } from './BirthDateForm';
import type { DetailFormProps } from './DetailForm';
import { NameForm } from './NameForm';
import { PhoneForm } from './PhoneForm';

jest.spyOn(AccessibilityInfo, 'isReduceMotionEnabled').mockResolvedValue(true);

const user = { firstName: 'Ann', middleName: 'Jo', lastName: 'Lee', dob: '1990-03-05T00:00:00.000Z' };

const open = async (Subject: (props: DetailFormProps) => ReactNode, status?: string) => {
  const calls = fakeBackEnd();
  const store = inStore();
  const onDone = jest.fn();
  await writeRecord('leasecardData', { creditCheckState: { status } });
  store.dispatch(fetchedUser.success(formatAccountDetails(user)));
  await render(
    <DialogHost onModalVisible={() => {}}>
      <Subject buttonText="Save" warning="Careful" isGuarded onDone={onDone}>
        {({ fields, button }) => (
          <>
            {fields}
            {button}
          </>
        )}
      </Subject>
    </DialogHost>,
    { wrapper: store.wrapper },
  );
  return { calls, onDone, ...store };
};
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
const dialogCloses = () => waitFor(() => expect(screen.queryByText('Are you sure?')).toBeNull());

test('a name is saved trimmed, and the form leaves only after the response', async () => {
  const { calls, onDone } = await open(NameForm, 'SUBMITTED');
  await fireEvent.changeText(screen.getByLabelText('First name'), 'Anna Maria ');
  await fireEvent.changeText(screen.getByLabelText('Middle names'), '');
  await press('Save');
  expect(onDone).not.toHaveBeenCalled();
  const { body } = await respond(calls, '/user', user);
  expect(body).toEqual({ firstName: 'Anna Maria', middleName: '', lastName: 'Lee' });
  await waitFor(() => expect(onDone).toHaveBeenCalledTimes(1));
});

test('after a passed check any submit asks first, and a failed save closes the dialog and shows', async () => {
  const { calls, onDone, dispatch } = await open(BirthDateForm, 'AUTO_VERIFIED');
  await screen.findByText('Careful');
  // As Enter does, without the button.
  await act(() => void dispatch(submitForm('EditDOB' as FormName)));
  await press('Discard changes');
  await dialogCloses();
  expect(calls).toEqual([]);

  await press('Save');
  void press('Go ahead');
  const { body } = await respond(calls, '/user', null, 500);
  expect(body).toEqual({ dob: user.dob });
  await dialogCloses();
  expect(await screen.findByText('Broken')).toBeTruthy();
  expect(onDone).not.toHaveBeenCalled();
});

test('a check in review warns on arrival, and discarding leaves', async () => {
  const { onDone } = await open(NameForm, 'MANUAL_REVIEW');
  await press('Discard changes');
  expect(onDone).toHaveBeenCalledTimes(1);
  await dialogCloses();
});

test('after going ahead on arrival, the save asks nothing more', async () => {
  const { calls, onDone } = await open(NameForm, 'MANUAL_REVIEW');
  await press('Go ahead');
  await dialogCloses();
  await press('Save');
  await respond(calls, '/user', user);
  await waitFor(() => expect(onDone).toHaveBeenCalledTimes(1));
});

test("prefills the agent's number, and shows the back end's refusal under the field", async () => {
  const { calls, onDone } = await open((props) => <PhoneForm {...props} suggestsAgentPhone />);
  await respond(calls, '/invites/phone', { phone: '07700900123' });
  await screen.findByDisplayValue('07700900123');
  await press('Save');
  await respond(calls, '/user/validate-phone?number=07700900123', null, 409);
  expect(await screen.findByText(/Number validation failed/)).toBeTruthy();
  expect(calls).toEqual([]);
  expect(onDone).not.toHaveBeenCalled();
});
