import type { ReactNode } from 'react';
import { laterSlices } from '@/state/laterSlices';
import { addSlices } from '../store';

addSlices(laterSlices);

/** Stands around pages that need no session but read what belongs to one: they are drawn once the state is whole. */
export default function WholeState({ children }: { children?: ReactNode }) {
  return children;
}
