import { Image, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { FontIcon } from '@/ui/FontIcon';
import { UppercaseTitle } from '@/ui/Text';
import { WhiteContainer } from '@/ui/page/containers';
import { createStyles, useTheme } from '@/ui/theme';

type Props = { image?: string; name?: string; titleTestID?: string; style?: StyleProp<ViewStyle> };

const useStyles = createStyles((theme) => ({
  band: { minHeight: 168, alignItems: 'center', justifyContent: 'center', gap: 16, paddingVertical: 20 },
  logo: { width: 200, height: 65 },
  circle: {
    width: 55,
    height: 55,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 28,
    borderWidth: 1,
    borderColor: theme.divider,
  },
}));

const logoUri = (logo: string) => (logo.length > 100 ? `data:image/png;base64,${logo}` : logo);

/** A bank's logo and name, across the top of a page. */
export const CompanyHeader = ({ image, name, titleTestID, style }: Props) => {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <WhiteContainer hasPaddings style={[styles.band, style]}>
      {image ? (
        <Image source={{ uri: logoUri(image) }} resizeMode="contain" accessible={false} style={styles.logo} />
      ) : (
        <View style={styles.circle}>
          <FontIcon name="bank" size={28} color={theme.primary} />
        </View>
      )}
      {name ? (
        <UppercaseTitle align="center" testID={titleTestID || undefined}>
          {name}
        </UppercaseTitle>
      ) : null}
    </WhiteContainer>
  );
};
