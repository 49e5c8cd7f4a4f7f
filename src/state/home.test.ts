/*
 * Runs the `home` reducer directly on single actions, without a store.
 */
import { dizLink, home, moveSubmission } from './home';

test('the last visit’s move check does not count while it is asked again, nor after that fails', () => {
  const submitted = home(undefined, moveSubmission.success({ isMoveInSubmittedToJMI: true }));
  expect(home(submitted, moveSubmission.request()).isMoveSubmitted).toBeNull();
  expect(home(submitted, moveSubmission.failure('Broken')).isMoveSubmitted).toBe(false);
});

// No earlier answer exists here; after a successful check, a failure would keep that check's true
// or false.
test('a failed DIZ check is neither true nor false', () => {
  expect(home(undefined, dizLink.failure('Broken')).isDizLinked).toBeNull();
});
