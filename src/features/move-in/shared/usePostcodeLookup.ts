/*
 * Turns typed text into lookup requests: `onChange` stores the text and starts a wait, a timer
 * ends the wait, and only then is the request dispatched. The text and the wait are local state,
 * while the addresses and the request flag live in the store.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { clearLookupAddresses, lookupUKAddressByPostcode } from '@/state/shared/addresses/actions';

const PAUSE = 1000;

const isLongEnough = (text: string) => text.length > 4;

/** A debounced postcode lookup. `canLookUp` filters the texts; the latest wins, and results are cleared on unmount. */
export const usePostcodeLookup = (canLookUp = isLongEnough) => {
  const dispatch = useAppDispatch();
  const [value, setValue] = useState('');
  const [isWaiting, setWaiting] = useState(false);
  const addresses = useAppSelector((state) => state.addressLookup.addresses);
  const isLookingUp = useAppSelector((state) => state.addressLookup.isLoading);

  const onChange = (text: string) => {
    setValue(text);
    setWaiting(text !== '');
    // The pending lookup is for an older text.
    if (text === '' || isLookingUp) void dispatch(clearLookupAddresses());
  };

  // Reads the latest text and `canLookUp` without being a dependency, so a new filter function
  // does not restart the timer.
  const lookUp = useEffectEvent(() => {
    // Ends the wait even when nothing is sent, or `isLoading` would stay true. By default four
    // characters send nothing and five do.
    setWaiting(false);
    if (canLookUp(value)) void dispatch(lookupUKAddressByPostcode(value));
  });
  useEffect(() => {
    if (!isWaiting) return undefined;
    const timer = setTimeout(lookUp, PAUSE);
    return () => clearTimeout(timer);
  }, [value, isWaiting]);

  useEffect(() => () => void dispatch(clearLookupAddresses()), [dispatch]);

  return { value, onChange, addresses, isLoading: isWaiting || isLookingUp };
};
