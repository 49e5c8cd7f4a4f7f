import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LoadState } from '@/core/api/useLoad';
import { DialogHeader } from '@/ui/headers/DialogHeader';
import { nothingToLoad } from '@/ui/loading/Loadable';
import { LoadablePage } from '@/ui/page/LoadablePage';
import { pageTitle } from '../texts';

type Props = {
  title?: string;
  onBack?: () => unknown;
  onClose?: () => unknown;
  /** The `useLoad` result that the children wait for. */
  page?: LoadState;
  /** They bring their own `Page`. */
  children: ReactNode;
};

const styles = StyleSheet.create({ screen: { flex: 1 } });

/** A screen of the tracker. Its header stays while the data loads or fails. */
export const TrackerFrame = ({ title = pageTitle, onBack, onClose, page = nothingToLoad, children }: Props) => {
  const header = <DialogHeader title={title} options={{ goBack: onBack, onClose }} goBack={onBack} onClose={onClose} />;
  return (
    <View style={styles.screen}>
      <LoadablePage {...page} customHeader={header}>
        {header}
        {children}
      </LoadablePage>
    </View>
  );
};
