import { fireEvent, render, screen } from '@testing-library/react-native';
import { setupAddress } from '@/state/rentTrackV3';
import WhenYouMoving from '@/features/address-changer/screens/WhenYouMoving';
import { BirthDateForm } from '@/features/personal-details/shared/BirthDateForm';
import { RtMoveIntoProperty } from '@/features/rent-setup/screens/guided/RtMoveIntoProperty';
import { MoveInMonth } from '@/ui/address/MoveInMonth';
import { DialogHost } from '@/ui/dialogs/DialogHost';
import { inStore } from '@/ui/testing/inStore';

const nextYear = new Date().getFullYear() + 1;

// The screens have been imported by now, as in an app that was started last year.
beforeEach(() => {
  jest.useFakeTimers({ now: new Date(nextYear, 0, 2, 12) });
  globalThis.fetch = jest.fn(async () => new Response('{"success":true,"data":[]}'));
});
afterEach(() => jest.useRealTimers());

const birthDate = <BirthDateForm buttonText="Save">{({ fields }) => fields}</BirthDateForm>;
const moveInMonth = <MoveInMonth title="Home" onSubmit={() => {}} onBack={() => {}} />;

test.each([
  ['the birth date', birthDate],
  ['the month of moving in', moveInMonth],
  ['the day of moving in', <RtMoveIntoProperty key="day" />],
  ['the day of a move to come', <WhenYouMoving key="move" />],
])('in an app that was started last year, %s offers this year first', async (_, page) => {
  const { dispatch, wrapper } = inStore();
  dispatch(setupAddress({ address: { postCode: 'LS1 4AP' } as never, addressId: null, movingDate: null }));
  await render(<DialogHost onModalVisible={() => {}}>{page}</DialogHost>, { wrapper });
  await fireEvent.press(await screen.findByLabelText(/^Year/));
  const [, newest] = screen.getAllByRole('radio');
  expect(newest.props['aria-label'] ?? newest.props.accessibilityLabel).toBe(`${nextYear}`);
});
