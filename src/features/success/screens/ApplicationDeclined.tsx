import { Image, View } from 'react-native';
import picture from '@/assets/pictures/connect/man-trees-bird.png';
import { backTo } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { SuccessImageScreen } from '@/features/leasecard/shared/SuccessImageScreen';
import { Button } from '@/ui/Button';
import { createStyles } from '@/ui/theme';
import { PictureSpace } from '@/ui/page/PictureSpace';
import { Outcome } from '../parts/Outcome';
import { useGuarantorService } from '../parts/useGuarantorService';
import { housingHand } from '../texts';

const useStyles = createStyles((theme) => ({
  // The picture's ground is only a patch; the page's bar continues below it.
  ground: { position: 'absolute', bottom: 0, width: '100%', height: 22, backgroundColor: theme.pictureGround },
}));

const Scene = () => {
  const styles = useStyles();
  return (
    <PictureSpace>
      {({ width, height }) => (
        <>
          <View style={styles.ground} />
          <Image
            source={picture}
            resizeMode="contain"
            accessible={false}
            style={{ width: Math.min(width, 340), height: Math.min(height, 276, (width * 276) / 340) }}
          />
        </>
      )}
    </PictureSpace>
  );
};

/** The guarantor service won't vouch for the renter, who can try again. */
export default function ApplicationDeclined() {
  const dispatch = useAppDispatch();
  const { isBusy, applyAgain, withdraw } = useGuarantorService();
  return (
    <SuccessImageScreen
      background={<Scene />}
      buttonProps={{ text: housingHand.declined.button }}
      goNextCustom={applyAgain}
      goCloseCustom={() => dispatch(backTo('/connections/guarantor/list'))}
      isBtnLoading={isBusy}
      additionalButtons={<Button type="tertiary" text={housingHand.cancel} loading={isBusy} onPress={withdraw} />}
    >
      <Outcome title={housingHand.declined.title} body={housingHand.declined.body} />
    </SuccessImageScreen>
  );
}
