import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Text, View } from 'react-native';
import { StyledKeyboardAvoidingView } from './StyledKeyboardAvoidingView';

const KEYBOARD_TOP = 500;
const HEADER = 100;

test('a form under a header ends where the keyboard begins', async () => {
  const place = jest.mocked(View.prototype as unknown as { measureInWindow: jest.Mock }).measureInWindow;
  place.mockImplementation((report: (x: number, y: number) => void) => report(0, HEADER));
  await render(
    <StyledKeyboardAvoidingView>
      <Text>form</Text>
    </StyledKeyboardAvoidingView>,
  );
  const form = screen.getByText('form').parent!;
  const layout = { x: 0, y: 0, width: 390, height: 844 - HEADER };
  await fireEvent(form, 'layout', { nativeEvent: { layout }, persist: () => {} });
  await act(async () => void DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: KEYBOARD_TOP } }));
  expect(screen.getByText('form').parent).toHaveStyle({ height: KEYBOARD_TOP - HEADER });
});
