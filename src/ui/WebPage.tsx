import { useEffect } from 'react';
import { View } from 'react-native';
import { openURL } from '@/core/navigation/openUrl';
import { CTA } from '@/core/texts/CTA';
import { Heading } from '@/ui/Heading';
import { Button } from './Button';
import { PrimaryText } from './Text';
import { createStyles } from './theme';

export type WebPageProps = { address: string; title: string };

const useStyles = createStyles((theme) => ({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 20, backgroundColor: theme.white },
}));

/** A page of the web. Phones show it in their own browser; the button brings it back. */
export const WebPage = ({ address, title }: WebPageProps) => {
  const styles = useStyles();
  useEffect(() => openURL(address), [address]);
  return (
    <View style={styles.page}>
      <Heading level={2} as={PrimaryText}>
        {title}
      </Heading>
      <Button type="secondary" height="medium" shouldGrow={false} text={CTA.view} onPress={() => openURL(address)} />
    </View>
  );
};
