import { useState } from 'react';
import { Image, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { FontIcon } from './FontIcon';
import { createStyles, useTheme } from './theme';

type Props = {
  /** A Base64 PNG, as the back end sends it. */
  logo?: string | null;
  size?: number;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

const useStyles = createStyles((theme) => ({
  circle: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden', backgroundColor: theme.white },
  empty: { backgroundColor: theme.primaryVeryLight },
  logo: { width: '100%', height: '100%' },
}));

/** A bank's logo in a circle; the bank glyph if it is missing or unreadable. Decorative: put the name beside it. */
export const BankLogo = ({ logo, size = 40, testID, style }: Props) => {
  const styles = useStyles();
  const theme = useTheme();
  const [brokenLogo, setBrokenLogo] = useState<string>();
  const hasLogo = !!logo && logo !== brokenLogo;
  return (
    <View
      testID={testID}
      style={[styles.circle, !hasLogo && styles.empty, { width: size, height: size, borderRadius: size / 2 }, style]}
    >
      {hasLogo ? (
        <Image
          source={{ uri: `data:image/png;base64,${logo}` }}
          resizeMode="contain"
          accessible={false}
          onError={() => setBrokenLogo(logo)}
          style={styles.logo}
        />
      ) : (
        <FontIcon name="bank" size={Math.round(size / 2)} color={theme.primary} />
      )}
    </View>
  );
};
