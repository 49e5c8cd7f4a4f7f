import { useEffect } from 'react';
import { View } from 'react-native';
import { openURL } from '@/core/addresses';
import { CTA } from '@/core/texts/CTA';
import { Button } from '@/ui/Button';
import { FontIcon } from '@/ui/FontIcon';
import { createStyles, useTheme } from '@/ui/theme';

export type PDFViewerProps = {
  address: string;
  title: string;
  /** The document can be read. */
  onShown: () => void;
};

const useStyles = createStyles(() => ({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 20 },
}));

/** Phones read documents better than an app does: theirs opens at once, and again by the button. */
export const PDFViewer = ({ address, onShown }: PDFViewerProps) => {
  const styles = useStyles();
  const theme = useTheme();
  useEffect(() => {
    openURL(address);
    onShown();
  }, [address]);
  return (
    <View style={styles.middle}>
      <FontIcon name="file" size={64} color={theme.primary} />
      <Button type="secondary" height="medium" shouldGrow={false} text={CTA.view} onPress={() => openURL(address)} />
    </View>
  );
};
