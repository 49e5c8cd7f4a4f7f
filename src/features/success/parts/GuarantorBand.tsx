import { Image, View, useWindowDimensions } from 'react-native';
import picture from '@/assets/pictures/connect/connect-footer.png';
import { createStyles } from '@/ui/theme';

const useStyles = createStyles(() => ({
  band: { width: '100%', marginTop: 'auto' },
  picture: { width: '100%', height: '100%' },
}));

/** The picture at the foot of the pages about the guarantor service, lower on small screens. */
export const GuarantorBand = () => {
  const styles = useStyles();
  const { width } = useWindowDimensions();
  return (
    <View style={[styles.band, { height: width <= 450 ? 270 : 360 }]}>
      <Image source={picture} resizeMode="cover" accessible={false} style={styles.picture} />
    </View>
  );
};
