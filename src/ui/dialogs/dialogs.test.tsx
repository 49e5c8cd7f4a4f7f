import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { BackHandler, Text } from 'react-native';
import { history } from '@/core/navigation/history';
import { CentrallyLocatedDialog } from './CentrallyLocatedDialog';
import { ConfirmationDialog } from './ConfirmationDialog';
import { FullpageDialog } from './FullpageDialog';
import { DialogHost } from './DialogHost';
import { OnShown } from './OnShown';
import { confirm } from './confirm';

const nothing = () => {};
const setup = (dialog: React.ReactNode) => render(<DialogHost onModalVisible={nothing}>{dialog}</DialogHost>);
const press = (text: string) => fireEvent.press(screen.getByText(text));

/** Calls the newest back button handler. */
const listen = jest.spyOn(BackHandler, 'addEventListener');
const pressBack = () => act(() => void listen.mock.lastCall![1]({} as never));

describe('a full-page dialog', () => {
  test('has a title and a close button, and closes on the back button', async () => {
    const onClose = jest.fn();
    await setup(
      <FullpageDialog
        isVisible
        onClose={onClose}
        pageTitle="Connect bank"
        content={<Text>content</Text>}
        actions={<Text>actions</Text>}
        pageFooter={<Text>footer</Text>}
      />,
    );
    expect(screen.getByTestId('top-title')).toHaveTextContent('Connect bank');
    for (const text of ['content', 'actions', 'footer']) expect(screen.getByText(text)).toBeTruthy();
    await fireEvent.press(screen.getByTestId('top-close-button'));
    await pressBack();
    expect(onClose).toHaveBeenCalledTimes(2);
  });

  test('has no header when the custom one is null, and no close button without a handler', async () => {
    await setup(
      <>
        <FullpageDialog isVisible onClose={nothing} label="verify" withCustomHeader={null} />
        <FullpageDialog isVisible pageTitle="Employee reference" />
      </>,
    );
    expect(screen.getAllByTestId('top-title', { includeHiddenElements: true })).toHaveLength(1);
    expect(screen.queryByTestId('top-close-button', { includeHiddenElements: true })).toBeNull();
  });
});

describe('a centred dialog', () => {
  const card = {
    isVisible: true,
    title: 'Reference Request',
    onClosePress: nothing,
    primaryBtnText: 'Connect',
    secondaryBtnText: 'Not now',
  };

  test('shows its card with two buttons', async () => {
    const onPrimaryBtnPress = jest.fn();
    const onSecondaryBtnPress = jest.fn();
    await setup(<CentrallyLocatedDialog {...card} {...{ onPrimaryBtnPress, onSecondaryBtnPress }} />);
    await press('Connect');
    await press('Not now');
    expect(onPrimaryBtnPress).toHaveBeenCalledTimes(1);
    expect(onSecondaryBtnPress).toHaveBeenCalledTimes(1);
  });

  test('shows only a loader while loading', async () => {
    await setup(<CentrallyLocatedDialog {...card} isLoading />);
    expect(screen.getByTestId('spinner')).toBeTruthy();
    expect(screen.queryByText('Connect')).toBeNull();
    expect(screen.queryByTestId('top-close-button')).toBeNull();
  });

  test('accepts a custom button and header', async () => {
    await setup(<CentrallyLocatedDialog {...card} customBtn={<Text>own</Text>} withCustomHeader={<Text>head</Text>} />);
    expect(screen.getByText('own')).toBeTruthy();
    expect(screen.queryByText('Connect')).toBeNull();
    expect(screen.queryByText('Reference Request')).toBeNull();
  });
});

test('a confirmation sheet keeps its button order, and shows a link only with a text', async () => {
  const onPress = jest.fn();
  await setup(
    <ConfirmationDialog
      isVisible
      title="Are you sure?"
      linkText="Learn more"
      buttons={[{ text: 'Yes', onPress }, { component: <Text>or</Text> }, { text: 'No', onPress }]}
    />,
  );
  expect(screen.queryByText('Learn more')).toBeNull();
  expect(screen.getAllByText(/^(Yes|or|No)$/).map(({ props }) => props.children)).toEqual(['Yes', 'or', 'No']);
  await press('Yes');
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Are you sure?')).toBeTruthy();
});

const ask = async (title: string) => {
  let answer!: Promise<boolean>;
  await act(() => {
    answer = confirm({ title, yes: 'Remove' });
  });
  return { answer };
};

describe('confirm', () => {
  test.each([
    ['yes', () => press('Remove'), true],
    ['no by its button', () => press('Cancel'), false],
    [
      'no by a tap beside it',
      () => fireEvent.press(screen.getByTestId('backdrop', { includeHiddenElements: true })),
      false,
    ],
    ['no by the back button', pressBack, false],
    ['no when the page changes', () => act(() => history.push(`/elsewhere/${Math.random()}`)), false],
    ['no when another question comes', () => ask('Another one?'), false],
  ])('%s', async (_, end, expected) => {
    await setup(<Text>page</Text>);
    const { answer } = await ask('Remove this rent?');
    expect(screen.getByText('Remove this rent?')).toBeTruthy();
    await end();
    await expect(answer).resolves.toBe(expected);
  });
});

// Not fireEvent, which would fall back on the `onPress` prop of a parent component.
const tryToLeave = async () => {
  await userEvent.press(screen.getByText('Not now'));
  await userEvent.press(screen.getByRole('button', { name: 'Close' }));
  await pressBack();
};

test('while one button of a dialog is busy, there is no other way out, but not for long', async () => {
  jest.useFakeTimers();
  const requests = [Promise.withResolvers<void>(), Promise.withResolvers<void>()];
  const connect = jest.fn().mockReturnValueOnce(requests[0].promise).mockReturnValueOnce(requests[1].promise);
  const leave = jest.fn();
  await setup(
    <CentrallyLocatedDialog
      isVisible
      title="Connect?"
      onClosePress={leave}
      onRequestClose={leave}
      primaryBtnText="Connect"
      onPrimaryBtnPress={connect}
      secondaryBtnText="Not now"
      onSecondaryBtnPress={leave}
    />,
  );
  await press('Connect');
  await tryToLeave();
  expect(leave).not.toHaveBeenCalled();
  await act(async () => requests[0].resolve());
  await tryToLeave();
  expect(leave).toHaveBeenCalledTimes(3);

  await press('Connect');
  await tryToLeave();
  expect(leave).toHaveBeenCalledTimes(3);
  await act(async () => jest.advanceTimersByTime(10_000));
  await tryToLeave();
  expect(leave).toHaveBeenCalledTimes(6);
  jest.useRealTimers();
});

test('OnShown runs once, and ignores what its callback returns', async () => {
  const run = jest.fn(() => ({ type: 'an action' }));
  const { rerender, unmount } = await render(<OnShown run={run} />);
  await rerender(<OnShown run={() => run()} />);
  await unmount();
  expect(run).toHaveBeenCalledTimes(1);
});
