import { useEffect, useEffectEvent, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { clearLookupAddresses, lookupUKAddressByPostcode } from '@/state/shared/addresses/actions';

const MIN_LENGTH = 5;

/** A postcode lookup, debounced by `pause` ms. The latest text wins, and results are cleared on unmount. */
export const usePostcodeLookup = (pause = 1000) => {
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

  const lookUp = useEffectEvent(() => {
    setWaiting(false);
    if (value.length >= MIN_LENGTH) void dispatch(lookupUKAddressByPostcode(value));
  });
  useEffect(() => {
    if (!isWaiting) return undefined;
    const timer = setTimeout(lookUp, pause);
    return () => clearTimeout(timer);
  }, [value, isWaiting, pause]);

  useEffect(() => () => void dispatch(clearLookupAddresses()), [dispatch]);

  return { value, onChange, addresses, isLoading: isWaiting || isLookingUp };
};
