import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { Loader } from '@/ui/loading/Loader';
import { finishVendorSession } from '../actions';

/** Where the renter returns from the identity vendor. */
export default function RedirectFromIdnow() {
  const dispatch = useAppDispatch();
  const userId = useAppSelector((state) => state.auth.user.id);
  useEffect(() => void dispatch(finishVendorSession(userId)), [dispatch, userId]);
  return <Loader isAbsolute />;
}
