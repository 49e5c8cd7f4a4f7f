import { useEffect, useEffectEvent, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { clearLookupAddresses, lookupUKAddressByPostcode } from '@/state/shared/addresses/actions';

const PAUSE = 1000;

const isLongEnough = (text: string) => text.length > 4;

/**
 * Looks up a postcode once the renter pauses in typing. `canLookUp` decides which texts are worth it. Only the last
 * text counts, and what was found goes with the screen.
 */
export const usePostcodeLookup = (canLookUp = isLongEnough) => {
  const dispatch = useAppDispatch();
  const [value, setValue] = useState('');
  const [isWaiting, setWaiting] = useState(false);
  const addresses = useAppSelector((state) => state.addressLookup.addresses);
  const isLookingUp = useAppSelector((state) => state.addressLookup.isLoading);

  const onChange = (text: string) => {
    setValue(text);
    setWaiting(text !== '');
    // What is being looked up was for another text.
    if (text === '' || isLookingUp) void dispatch(clearLookupAddresses());
  };

  const lookUp = useEffectEvent(() => {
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
