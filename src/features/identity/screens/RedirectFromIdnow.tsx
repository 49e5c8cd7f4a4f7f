import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { Loader } from '@/ui/loading/Loader';
import { finishVendorSession } from '../actions';

const styles = StyleSheet.create({ middle: { flex: 1, alignItems: 'center', justifyContent: 'center' } });

/** Where the renter returns from the identity vendor. */
export default function RedirectFromIdnow() {
  const dispatch = useAppDispatch();
  const userId = useAppSelector((state) => state.auth.user.id);
  useEffect(() => void dispatch(finishVendorSession(userId)), [dispatch, userId]);
  return (
    <View style={styles.middle}>
      <Loader />
    </View>
  );
}
