import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';
import type { ScrollViewInstance } from 'react-native';
import { watchServiceCalls } from '@/core/testing/outside';
import { history } from '@/core/navigation/history';
import { login } from '@/state/auth';
import { Page } from './Page';
import { StepPage } from './StepPage';
import type { StepPageProps } from './StepPage';
import { inStore } from '../testing/inStore';

const pageContent = { title: 'Your income' };
const setup = (props: Partial<StepPageProps>, store = inStore()) =>
  render(<StepPage pageContent={pageContent} {...props} />, { wrapper: store.wrapper });

const Broken = () => {
  throw new Error('no income');
};

test.each<[string, StepPageProps['header'], string[]]>([
  ['none', undefined, []],
  ['a logo alone', { image: <Text>logo</Text> }, []],
  ['close, with help unless told otherwise', { onCloseBtnPress: jest.fn() }, ['Help', 'Close']],
  ['close alone', { onCloseBtnPress: jest.fn(), withHelp: false }, ['Close']],
  ['back by its caption', { onLeftBtnPress: jest.fn(), leftBtnText: 'Address' }, ['Address', 'Help']],
])('the header shows %s', async (_name, header, names) => {
  await setup({ header });
  expect(screen.queryAllByRole('button').map((button) => button.props.accessibilityLabel as string)).toEqual(names);
});

test('a render error stays in the page, and is reported under the staff id in ghost mode', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const outside = watchServiceCalls();
  const store = inStore();
  const { user } = store.getState().auth;
  store.dispatch(login.success({ ghostId: 'staff-1', user: { ...user, id: 'renter-1' } }));
  const onCloseBtnPress = jest.fn();
  await setup({ children: <Broken />, header: { onCloseBtnPress }, pageFooter: <Text>Continue</Text> }, store);

  expect(screen.getByText('Something went wrong')).toBeVisible();
  expect(screen.getByText('Our team has been notified about this error')).toBeVisible();
  expect(screen.queryByText('Your income')).toBeNull();
  expect(screen.getByText('Continue')).toBeVisible();
  await fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(onCloseBtnPress).toHaveBeenCalledWith();
  await waitFor(() =>
    expect(outside.told('crash reports')).toEqual([
      ['setUserId', 'staff-1'],
      ['log', expect.stringContaining('Broken')],
      ['recordError', 'Error: no income'],
    ]),
  );
});

test('help is told which page opened it', async () => {
  history.push('/rent-tracking');
  await setup({ header: { onCloseBtnPress: jest.fn() } });
  await fireEvent.press(screen.getByRole('button', { name: 'Help' }));
  expect(history.location).toMatchObject({ pathname: '/help', state: { pathname: '/rent-tracking' } });
});

const view = () => screen.getByTestId('list');
const layOut = async (height: number) => {
  await fireEvent(view(), 'layout', { nativeEvent: { layout: { height: 500 } } });
  await fireEvent(view(), 'contentSizeChange', 390, height);
};

/** Comes back to a list that was left at 700. */
const returnToList = async () => {
  const { wrapper } = inStore();
  const scrollTo = jest.fn();
  const open = async () => {
    const ref = createRef<ScrollViewInstance>();
    const page = await render(<Page scrollable ref={ref} testID="list" />, { wrapper });
    Object.assign(ref.current!, { scrollTo });
    return page;
  };
  history.push('/list');
  const before = await open();
  await fireEvent.scroll(view(), { nativeEvent: { contentOffset: { y: 700 } } });
  history.push('/detail');
  await before.unmount();
  history.back();
  return { list: await open(), open, scrollTo };
};

test('going back restores the scroll position once the content is long enough', async () => {
  const { scrollTo } = await returnToList();
  await layOut(600);
  expect(scrollTo).not.toHaveBeenCalled();
  await layOut(2000);
  expect(scrollTo).toHaveBeenCalledWith({ y: 700, animated: false });
});

test('a position that was never reached is not passed on to the next page', async () => {
  const { list, open, scrollTo } = await returnToList();
  await layOut(600);
  history.push('/next');
  await list.unmount();
  await open();
  await layOut(2000);
  expect(scrollTo).not.toHaveBeenCalled();
});
