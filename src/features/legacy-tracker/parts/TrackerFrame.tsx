import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DialogHeader } from '@/ui/headers/DialogHeader';
import { Loadable } from '@/ui/loading/Loadable';
import { Page } from '@/ui/page/Page';
import { pageTitle } from '../texts';

type Props = {
  title?: string;
  onBack?: () => unknown;
  onClose?: () => unknown;
  /** The `useLoad` result that the children wait for. */
  page?: { isLoading: boolean; error: string; onRetry: () => unknown };
  /** They bring their own `Page`. */
  children: ReactNode;
};

const styles = StyleSheet.create({ screen: { flex: 1 } });

/** A screen of the tracker. Its header stays while the data loads or fails. */
export const TrackerFrame = ({ title = pageTitle, onBack, onClose, page, children }: Props) => (
  <View style={styles.screen}>
    <DialogHeader title={title} options={{ goBack: onBack, onClose }} goBack={onBack} onClose={onClose} />
    {page && (page.isLoading || page.error) ? (
      <Page scrollable>
        <Loadable {...page}>{null}</Loadable>
      </Page>
    ) : (
      children
    )}
  </View>
);
