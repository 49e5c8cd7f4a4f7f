import type { ReactNode } from 'react';
import { signedInSlices } from '@/state/root/signedInSlices';
import { addSlices } from '../store';

addSlices(signedInSlices);

/** Wraps public pages that read signed-in slices, so that those are in the store before they render. */
export default function WithSignedInSlices({ children }: { children?: ReactNode }) {
  return children;
}
