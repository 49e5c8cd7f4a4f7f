import type { ReactNode } from 'react';
import { signedInSlices } from '@/state/root/signedInSlices';
import { addSlices } from '../store';

addSlices(signedInSlices);

/** Stands around pages that need no session but read what belongs to one: they are drawn once the state is whole. */
export default function WithSignedInSlices({ children }: { children?: ReactNode }) {
  return children;
}
