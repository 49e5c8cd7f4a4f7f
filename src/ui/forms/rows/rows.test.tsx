/*
 * Checks rows by what is on the screen and by what a press calls. One mock handler serves all
 * tests and is cleared before each, so the counts never carry over. The trailing part of a row is
 * reduced to a short string, which lets a table of statuses state the whole expected end at once.
 * The source card is rendered once and then updated, so its changes of state are tested on a
 * mounted component.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { defaultTheme } from '@/core/theme';
import { InviteItem } from './InviteItem';
import { PassportItem } from './PassportItem';
import { Section } from './Section';
import { SourceCard } from './SourceCard';
import { TrackingPaymentItem } from './TrackingPaymentItem';

const progressText = { begin: 'begin', inProgress: 'Continue', optional: 'optional' };
const hear = jest.fn();
beforeEach(() => hear.mockClear());

/** A row's trailing content: texts, icon names and chevrons. */
const endOf = (testID: string) => {
  // Searches only inside the element with this test ID, so the title and subtitle of the row stay
  // out of the result.
  const end = screen.getByTestId(testID);
  const signs = end.queryAll((part) => part.props.role === 'img').map((part) => part.props['aria-label']);
  const words = end.queryAll((part) => part.type === 'Text').map((part) => part.children.join(''));
  // Icon glyphs are characters from the private use range, far above ordinary letters, so each is
  // written as ">". Labels of images come before all texts, whatever their order on the screen.
  return [...signs, ...words.map((text) => (text.codePointAt(0)! >= 0xe900 ? '>' : text))].join(' ');
};

test.each([
  ['NO', 'begin >'],
  ['COMPLETE', 'Continue'],
  ['PENDING', 'pending > >'],
  ['OPTIONAL', 'optional >'],
  ['SUBMITTED', '>'],
  [undefined, '>'],
])('a section with status %s ends with %s', async (progress, expected) => {
  await render(
    <PassportItem
      title="Income"
      progress={progress}
      subTitles={{ PENDING: 'Being verified' }}
      progressText={progressText}
      statusTestID="end"
      onPress={hear}
    />,
  );
  expect(endOf('end')).toBe(expected);
  // `subTitles` has a text for "PENDING" only, so the other statuses must show none.
  // `queryAllByText` gives an empty list where `getByText` would throw.
  expect(screen.queryAllByText('Being verified')).toHaveLength(progress === 'PENDING' ? 1 : 0);
  // Pressed in all six cases, so a "COMPLETE" row must react too, although its end shows no
  // chevron.
  await fireEvent.press(screen.getByText('Income'));
  expect(hear).toHaveBeenCalledTimes(1);
});

test('only a paid month is pressable, and a late one shows the due date', async () => {
  // The index gives the paid payment January and the late one February. Both have the same
  // `paymentDate` in March, so a date in February can only come from the due day.
  const months = ['PAID', 'LATE'].map((status, index) => (
    <TrackingPaymentItem
      key={status}
      payment={{ month: index + 1, year: 2021, paymentDay: 28, paymentDate: '2021-03-05', status }}
      theme={defaultTheme}
      setSubtitle={({ date }) => new Date(date).toISOString().slice(0, 10)}
      onPress={hear}
    />
  ));
  await render(<Section>{months}</Section>);
  // Neither payment has an amount, and both rows must still show one.
  expect(screen.getAllByText('£0')).toHaveLength(2);
  expect(screen.getByText('2021-02-28')).toBeTruthy();
  await fireEvent.press(screen.getByRole('button', { name: /January 2021/ }));
  expect(hear).toHaveBeenCalledTimes(1);
  // The late row got the same `onPress`, but must not become a button.
  expect(screen.getAllByRole('button')).toHaveLength(1);
});

test('a person without a name still gets a row and its button', async () => {
  const add = jest.fn();
  await render(<InviteItem status="" onPress={hear} withAddButton onPressAddButton={add} />);
  await fireEvent.press(screen.getByLabelText('Add ...'));
  // The add button belongs to the row, yet pressing it must not count as a press on the row: no
  // calls of `hear`, one of `add`.
  expect([hear, add].map((fn) => fn.mock.calls.length)).toEqual([0, 1]);
  await fireEvent.press(screen.getByText('...'));
  expect(hear).toHaveBeenCalledTimes(1);
});

test('a source card starts with a button, adds rows, and is replaced by an error', async () => {
  const card = { title: 'Income', description: 'None yet', btnTextInitial: 'Add', btnText: 'Add another' };
  const { rerender } = await render(<SourceCard {...card} />);
  expect(screen.getByText('None yet')).toBeTruthy();
  // Without an `id`, so they are keyed by position. The draft must bring the "continue" button and
  // the rejected one a message.
  const sources = [
    { title: 'Gardener', status: 'DRAFT', onPress: hear },
    { title: 'Baker', status: 'REJECTED', onPress: hear },
  ];
  await rerender(<SourceCard {...card} sources={sources} />);
  expect(screen.queryByText('None yet')).toBeNull();
  expect(screen.getByText('Attention needed')).toBeTruthy();
  await fireEvent.press(screen.getByTestId('income_continue_source_button'));
  // The draft's row and its button share this handler, so a count of one also shows that a press
  // on the button doesn't reach the row as well.
  expect(hear).toHaveBeenCalledTimes(1);
  await rerender(<SourceCard {...card} sources={sources} component={({ title }) => <Text>{`my ${title}`}</Text>} />);
  expect(screen.getByText('my Baker')).toBeTruthy();
  // The same card goes from rows to an error, which also exercises the early return after the
  // hooks.
  await rerender(<SourceCard {...card} error="Try again" />);
  expect(screen.queryByText('Income')).toBeNull();
  expect(screen.getByText('Try again')).toBeTruthy();
});
