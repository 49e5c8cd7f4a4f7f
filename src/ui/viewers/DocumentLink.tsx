import { View } from 'react-native';
import { openURL } from '@/core/navigation/openUrl';
import { CTA } from '@/core/texts/CTA';
import { Button } from '@/ui/Button';
import { FontIcon } from '@/ui/FontIcon';
import { Heading } from '@/ui/Heading';
import { PrimaryText } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';

const useStyles = createStyles(() => ({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 20 },
  bar: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 12, paddingVertical: 4 },
  title: { flex: 1 },
}));

type Props = {
  url: string;
  title: string;
  /** A bar below the document, which is shown too. */
  isBar?: boolean;
};

/** A link to a document that opens outside the app. */
export const DocumentLink = ({ url, title, isBar }: Props) => {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={isBar ? styles.bar : styles.middle}>
      <FontIcon name="file" size={isBar ? 24 : 64} color={theme.primary} />
      <Heading level={2} as={PrimaryText} style={isBar && styles.title}>
        {title}
      </Heading>
      <Button type="secondary" height="medium" shouldGrow={false} text={CTA.view} onPress={() => openURL(url)} />
    </View>
  );
};
