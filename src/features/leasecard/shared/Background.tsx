import { Image, View, useWindowDimensions } from 'react-native';
import type { ImageSourcePropType } from 'react-native';
import { PictureSpace } from '@/ui/page/PictureSpace';
import { createStyles } from '@/ui/theme';

const useStyles = createStyles((theme) => ({
  // A tall window keeps the picture even if the page then scrolls, as it does with offers.
  reserved: { minHeight: 260 },
  ground: { position: 'absolute', bottom: 0, width: '100%', backgroundColor: theme.pictureGround },
  farGround: { backgroundColor: theme.primaryVeryLight },
}));

/** Where a scene's two hills meet its edges, as shares of its height. They continue beside a scaled-down picture. */
const FAR_GROUND = 44 / 390;
const NEAR_GROUND = 34 / 390;

/** The square picture of a success page, scaled to the space that the texts leave. */
export const Background = ({ source }: { source: ImageSourcePropType }) => {
  const styles = useStyles();
  const isTall = useWindowDimensions().height >= 740;
  return (
    <PictureSpace style={isTall && styles.reserved}>
      {({ width, height }) => {
        const side = Math.min(width, height);
        return (
          <>
            <View style={[styles.ground, styles.farGround, { height: side * FAR_GROUND }]} />
            <View style={[styles.ground, { height: side * NEAR_GROUND }]} />
            <Image source={source} accessible={false} style={{ width: side, height: side }} />
          </>
        );
      }}
    </PictureSpace>
  );
};
