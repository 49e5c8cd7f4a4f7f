import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Component, use, useState } from 'react';
import type { ReactNode } from 'react';
import { BackHandler, Keyboard, Pressable, Text, TextInput } from 'react-native';
import { createSharedContext } from '@/core/context';
import { Dialog } from './Dialog';
import type { DialogProps } from './Dialog';
import { DialogHost } from './DialogHost';

// Closing animations finish only when a test advances them, however slow the machine.
jest.useFakeTimers();

const pressed = jest.spyOn(BackHandler, 'addEventListener');

/** Simulates the hardware back button: the newest handler that returns true consumes it. */
const pressBack = () =>
  act(() => {
    const living = pressed.mock.calls.filter((_, index) => !removed.has(pressed.mock.results[index].value));
    for (const [, handle] of living.toReversed()) if (handle({} as never)) return;
  });
const removed = new Set<unknown>();
pressed.mockImplementation(() => {
  const subscription = { remove: () => removed.add(subscription) };
  return subscription as never;
});

// Returns a value, as `dispatch` does.
const hearVisible = jest.fn(() => ({}));
const setup = (children: ReactNode) => render(<DialogHost onModalVisible={hearVisible}>{children}</DialogHost>);

const press = (text: string) => fireEvent.press(screen.getByText(text));
const gone = (text: string) => waitFor(() => expect(screen.queryByText(text)).toBeNull());

type SwitchedProps = Partial<DialogProps> & { name: string; startsOpen?: boolean };

/** A dialog with a button that opens it, and one inside that closes it. */
const Switched = ({ name, startsOpen = false, children, ...props }: SwitchedProps) => {
  const [isOpen, setOpen] = useState(startsOpen);
  return (
    <>
      <Text onPress={() => setOpen(true)}>{`open ${name}`}</Text>
      <Dialog label={name} isVisible={isOpen} {...props}>
        <Text>{isOpen ? `${name} is open` : `${name} is leaving`}</Text>
        <Text onPress={() => setOpen(false)}>{`close ${name}`}</Text>
        {children}
      </Dialog>
    </>
  );
};

test('a dialog covers the page, keeps its content while closing, then calls onModalHide', async () => {
  const onModalHide = jest.fn();
  await setup(<Switched name="rent" onModalHide={onModalHide} />);
  expect(hearVisible).toHaveBeenLastCalledWith(false);

  await press('open rent');
  expect(screen.getByLabelText('rent')).toBeVisible();
  expect(screen.queryByText('open rent')).toBeNull();
  expect(hearVisible).toHaveBeenLastCalledWith(true);

  await press('close rent');
  expect(screen.getByText('rent is open', { includeHiddenElements: true })).toBeTruthy();
  expect(screen.getByText('open rent')).toBeTruthy();
  expect(hearVisible).toHaveBeenLastCalledWith(false);
  expect(onModalHide).not.toHaveBeenCalled();
  await waitFor(() => expect(onModalHide).toHaveBeenCalledTimes(1));
  expect(screen.queryByText('rent is open', { includeHiddenElements: true })).toBeNull();
});

test('a nested dialog stacks on top, and only it receives the back button', async () => {
  const lower = jest.fn();
  const upper = jest.fn();
  await setup(
    <Switched name="form" onBackButtonPress={lower}>
      <Switched name="question" onRequestClose={upper} />
    </Switched>,
  );
  await press('open form');
  await press('open question');
  expect(screen.queryByText('close form')).toBeNull();
  await pressBack();
  expect(upper).toHaveBeenCalledTimes(1);
  expect(lower).not.toHaveBeenCalled();

  await press('close question');
  await pressBack();
  expect(lower).toHaveBeenCalledTimes(1);
  await press('close form');
  await gone('form is open');
});

test('a dialog without a back handler swallows the back button', async () => {
  const leave = jest.fn(() => true);
  BackHandler.addEventListener('hardwareBackPress', leave);
  await setup(<Switched name="decision" startsOpen />);
  await pressBack();
  expect(leave).not.toHaveBeenCalled();
  await press('close decision');
  await pressBack();
  expect(leave).toHaveBeenCalledTimes(1);
});

const Follower = () => {
  const [isNext, setNext] = useState(false);
  return (
    <>
      <Switched name="first" isQueued startsOpen onModalHide={() => setNext(true)} />
      {isNext && <Switched name="follower" startsOpen />}
    </>
  );
};

test('queued dialogs wait, and one opened from onModalHide goes first', async () => {
  await setup(
    <>
      <Follower />
      <Switched name="second" isQueued startsOpen />
      <Switched name="third" isQueued startsOpen />
    </>,
  );
  for (const [name, next] of [
    ['first', 'follower'],
    ['follower', 'second'],
    ['second', 'third'],
  ]) {
    expect(screen.getAllByText(/ is open$/)).toHaveLength(1);
    // oxlint-disable-next-line no-await-in-loop
    await press(`close ${name}`);
    // oxlint-disable-next-line no-await-in-loop
    await screen.findByText(`${next} is open`);
  }
});

test('a dialog reopened while closing goes on top, or waits if it is queued', async () => {
  await setup(
    <>
      <Switched name="lower" startsOpen>
        <Switched name="upper" />
      </Switched>
      <Switched name="due" isQueued />
    </>,
  );
  await press('open upper');
  await press('close upper');
  await press('open upper');
  expect(screen.getByText('upper is open')).toBeTruthy();
  await press('close upper');
  await press('close lower');
  await press('open due');
  expect(screen.queryByText('due is open')).toBeNull();
  await screen.findByText('due is open');
});

test('a field in a dialog gets the contexts of where the dialog is declared', async () => {
  const Form = createSharedContext('none');
  const Field = () => {
    const [value, setValue] = useState('');
    return <TextInput aria-label={`field of ${use(Form)}`} value={value} onChangeText={setValue} />;
  };
  await setup(
    <Form value="outer">
      <Dialog label="address" isVisible>
        <Form value="address">
          <Dialog label="flat" isVisible>
            <Field />
          </Dialog>
        </Form>
      </Dialog>
    </Form>,
  );
  const field = screen.getByLabelText('field of address');
  await fireEvent.changeText(field, 'Flat 4');
  expect(field).toHaveDisplayValue('Flat 4');
});

const isFieldThere = () => screen.queryByLabelText('Amount') !== null;

test('a dialog closes the keyboard of the page, but not that of its own field', async () => {
  const wasFieldThere: boolean[] = [];
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => void wasFieldThere.push(isFieldThere()));
  await setup(
    <Switched name="rent">
      <TextInput autoFocus aria-label="Amount" />
    </Switched>,
  );
  await press('open rent');
  expect(isFieldThere()).toBe(true);
  expect(wasFieldThere).toEqual([false]);
  dismiss.mockRestore();
});

const amountAsked = () => (
  <DialogHost onModalVisible={hearVisible}>
    <Dialog label="rent" isVisible>
      <TextInput aria-label="Amount" />
    </Dialog>
  </DialogHost>
);

test('a shared context registered later does not remount the field of an open dialog', async () => {
  const { rerender } = await render(amountAsked());
  const field = screen.getByLabelText('Amount');
  createSharedContext('of a later screen');
  await rerender(amountAsked());
  expect(screen.getByLabelText('Amount')).toBe(field);
});

test('a dialog unmounts with its page, without callbacks, and the next queued one opens', async () => {
  const onModalHide = jest.fn();
  const Pages = () => {
    const [page, setPage] = useState(1);
    return (
      <>
        {page === 1 && (
          <Dialog label="menu" isVisible onModalHide={onModalHide}>
            <Text onPress={() => setPage(2)}>next page</Text>
          </Dialog>
        )}
        <Switched name="offer" isQueued startsOpen />
      </>
    );
  };
  await setup(<Pages />);
  await press('next page');
  expect(screen.queryByText('next page', { includeHiddenElements: true })).toBeNull();
  await screen.findByText('offer is open');
  expect(onModalHide).not.toHaveBeenCalled();
});

class Boundary extends Component<{ children: ReactNode }> {
  state = { words: '' };
  static getDerivedStateFromError = (error: Error) => ({ words: `caught: ${error.message}` });
  render() {
    return this.state.words ? <Text>{this.state.words}</Text> : this.props.children;
  }
}

const Broken = () => {
  throw new Error('no rent');
};

test('a render error in a dialog reaches the boundary of the page that opened it', async () => {
  const complaint = jest.spyOn(console, 'error').mockImplementation();
  await setup(
    <>
      <Boundary>
        <Dialog label="rent" isVisible>
          <Broken />
        </Dialog>
      </Boundary>
      <Text>the rest</Text>
    </>,
  );
  expect(screen.getByText('caught: no rent')).toBeTruthy();
  expect(screen.getByText('the rest')).toBeTruthy();
  expect(screen.queryByLabelText('rent')).toBeNull();
  complaint.mockRestore();
});

const backdrop = () => screen.getByTestId('backdrop', { includeHiddenElements: true });

test('the backdrop has the given or the default colour, and reacts only with a handler', async () => {
  const onBackdropPress = jest.fn();
  const result = await setup(
    <Dialog label="rent" isVisible backdropColor="" onBackdropPress={onBackdropPress}>
      <Pressable />
    </Dialog>,
  );
  expect(backdrop()).toHaveStyle({ backgroundColor: '#49526e', opacity: 0.6 });
  await fireEvent.press(backdrop());
  expect(onBackdropPress).toHaveBeenCalledTimes(1);
  await result.unmount();

  await setup(
    <Dialog label="rent" isVisible hasBackdrop={false}>
      <Text>bare</Text>
    </Dialog>,
  );
  expect(screen.queryByTestId('backdrop', { includeHiddenElements: true })).toBeNull();
});
