import { Image, View } from 'react-native';
import picture from '@/assets/pictures/connect/connect-footer.png';
import { PictureSpace } from '@/ui/page/PictureSpace';
import { createStyles } from '@/ui/theme';

const useStyles = createStyles((theme) => ({
  ground: { position: 'absolute', bottom: 0, width: '100%', backgroundColor: theme.pictureGround },
}));

/** The scene's height for its width, the least of it that shows the people whole, and its ground at the edges. */
const SCENE = { height: 360 / 390, subject: 260 / 390, ground: 48 / 390 };

/** The picture at the bottom of the pages about agents and guarantors. */
export const ConnectBand = () => {
  const styles = useStyles();
  return (
    <PictureSpace>
      {(space) => {
        const width = Math.min(space.width, space.height / SCENE.subject);
        return (
          <>
            <View style={[styles.ground, { height: width * SCENE.ground }]} />
            <Image source={picture} accessible={false} style={{ width, height: width * SCENE.height }} />
          </>
        );
      }}
    </PictureSpace>
  );
};
