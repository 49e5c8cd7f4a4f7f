/*
 * Renders DocumentViewer for three image names and checks that exactly one of the web view and the
 * View button appears. The HEIC name is in capitals to cover case.
 */
import { render, screen } from '@testing-library/react-native';
import { DocumentViewer } from './DocumentViewer';

test.each([
  ['scan.png', true],
  ['scan.HEIC', false],
  ['scan.heif', false],
])("on Android %s is previewed, or offered to the phone's other apps", async (name, isPreviewed) => {
  await render(<DocumentViewer name={name} url="https://files.example/1" />);
  expect(screen.queryByTestId('web-view') !== null).toBe(isPreviewed);
  expect(screen.queryByRole('button', { name: 'View' }) !== null).toBe(!isPreviewed);
});
