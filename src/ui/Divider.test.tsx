import { render, screen } from '@testing-library/react-native';
import { Divider } from './Divider';

test('a divider stretches, so that it keeps its width in a parent that centres its children', async () => {
  await render(<Divider mt={8} />);
  expect(screen.root).toHaveStyle({ alignSelf: 'stretch', marginTop: 8 });
});
