/*
 * Shows the shared reference success page in its landlord variant.
 */
import { ReferenceSuccess } from '../parts/ReferenceSuccess';

export default function LandlordReferencesSuccessScreen() {
  return <ReferenceSuccess kind="landlord" />;
}
