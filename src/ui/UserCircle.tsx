import { Image, View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';
import { AlignedText } from './Text';
import { createStyles } from './theme';

const initial = (name?: string | null) => ([...(name ?? '')][0] ?? '').toUpperCase();

/** The initials of a name. What is missing adds nothing. */
export const formatLetters = (firstName?: string | null, lastName?: string | null) =>
  initial(firstName) + initial(lastName);

type Props = {
  firstName?: string | null;
  lastName?: string | null;
  /** In place of the initials. */
  image?: ImageSourcePropType;
  imageWidth?: number;
  imageHeight?: number;
  size?: number;
  /** Font size of the initials. */
  fs?: number;
  dark?: boolean;
  /** Also makes screen readers announce the name. */
  testID?: string;
};

const useStyles = createStyles((theme) => ({
  circle: { alignItems: 'center', justifyContent: 'center', borderRadius: 200, backgroundColor: theme.white },
  darkCircle: { backgroundColor: theme.primary },
  letters: { color: theme.primaryText },
  darkLetters: { color: theme.white },
}));

/** A round avatar for a person or company. */
export const UserCircle = (props: Props) => {
  const { firstName, lastName, image, imageWidth = 40, imageHeight = 18, size = 40, fs = 18, dark, testID } = props;
  const styles = useStyles();
  const name = testID && [firstName, lastName].filter(Boolean).join(' ');
  return (
    <View
      testID={testID}
      accessible={Boolean(testID)}
      role={name ? 'img' : undefined}
      aria-label={name || undefined}
      style={[styles.circle, dark && styles.darkCircle, { width: size, height: size }]}
    >
      {image ? (
        <Image source={image} resizeMode="contain" style={{ width: imageWidth, height: imageHeight }} />
      ) : (
        // The circle doesn't grow with the font scale.
        <AlignedText
          allowFontScaling={false}
          align="center"
          rules={[styles.letters, dark && styles.darkLetters, { fontSize: fs }]}
        >
          {formatLetters(firstName, lastName)}
        </AlignedText>
      )}
    </View>
  );
};
