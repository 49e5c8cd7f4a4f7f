import { useEffect, useEffectEvent, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { clearLookupAddresses, lookupUKAddressByPostcode } from '@/state/shared/addresses/actions';

const MIN_LENGTH = 5;

/** A phone's suggestion ends with a blank, and pasted text can hold several. */
export const withoutSpareBlanks = (text: string) => text.trim().replace(/\s+/g, ' ');

/** A postcode lookup, debounced by `pause` ms. The latest text wins, and results are cleared on unmount. */
export const usePostcodeLookup = (pause = 1000) => {
  const dispatch = useAppDispatch();
  const [value, setValue] = useState('');
  const [isWaiting, setWaiting] = useState(false);
  const addresses = useAppSelector((state) => state.addressLookup.addresses);
  const isLookingUp = useAppSelector((state) => state.addressLookup.isLoading);
  const error = useAppSelector((state) => state.addressLookup.error);

  const onChange = (text: string) => {
    setValue(text);
    setWaiting(text !== '');
    // The pending or failed lookup is for an older text.
    if (text === '' || isLookingUp || error) void dispatch(clearLookupAddresses());
  };

  const lookUp = () => {
    setWaiting(false);
    const postcode = withoutSpareBlanks(value);
    return postcode.length >= MIN_LENGTH ? dispatch(lookupUKAddressByPostcode(postcode)) : undefined;
  };
  const lookUpNow = useEffectEvent(lookUp);
  useEffect(() => {
    if (!isWaiting) return undefined;
    const timer = setTimeout(() => void lookUpNow(), pause);
    return () => clearTimeout(timer);
  }, [value, isWaiting, pause]);

  useEffect(() => () => void dispatch(clearLookupAddresses()), [dispatch]);

  return { value, onChange, addresses, isLoading: isWaiting || isLookingUp, error, onRetry: lookUp };
};
