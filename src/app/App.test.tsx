import { render, screen } from '@testing-library/react-native';
import { App } from './App';
test('starts', async () => {
  await render(<App />);
  expect(screen.getByText('Dovrel')).toBeTruthy();
});
