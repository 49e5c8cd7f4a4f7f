import { View } from 'react-native';
import { openURL } from '@/core/navigation/openUrl';
import { CTA } from '@/core/texts/CTA';
import { Button } from '@/ui/Button';
import { FontIcon } from '@/ui/FontIcon';
import { PrimaryText } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';

const useStyles = createStyles(() => ({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 20 },
}));

/** A link to a document that opens outside the app. */
export const DocumentLink = ({ address, title }: { address: string; title: string }) => {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.middle}>
      <FontIcon name="file" size={64} color={theme.primary} />
      <PrimaryText>{title}</PrimaryText>
      <Button type="secondary" height="medium" shouldGrow={false} text={CTA.view} onPress={() => openURL(address)} />
    </View>
  );
};
