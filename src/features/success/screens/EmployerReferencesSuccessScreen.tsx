/*
 * Shows the shared reference success page in its employer variant.
 */
import { ReferenceSuccess } from '../parts/ReferenceSuccess';

export default function EmployerReferencesSuccessScreen() {
  return <ReferenceSuccess kind="employer" />;
}
