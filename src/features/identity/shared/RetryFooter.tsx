import { StyleSheet, View } from 'react-native';
import { push } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { Button } from '@/ui/Button';
import type { StartOptions } from '../actions';
import { overview as texts } from '../texts';
import { IdnowVerification } from './IdnowVerification';

const styles = StyleSheet.create({ column: { flex: 1 } });

/** After a failed check: the vendor again, or the way without a photo ID. */
export const RetryFooter = ({ manualPath, ...start }: StartOptions & { manualPath: string }) => {
  const dispatch = useAppDispatch();
  return (
    <View style={styles.column}>
      <IdnowVerification {...start} buttonText={texts.verifyPhotoId} />
      <Button type="tertiary" text={texts.noPhotoIdButton} onPress={() => dispatch(push(manualPath))} />
    </View>
  );
};
