import { Image, View } from 'react-native';
import car from '@/assets/pictures/move-in-dialog/car.png';
import footer from '@/assets/pictures/move-in-dialog/footer.png';
import ruler from '@/assets/pictures/move-in-dialog/ruler.png';
import { useLoad } from '@/core/api/useLoad';
import { OPTIONS } from '@/core/domain/whyJoined';
import { replace } from '@/core/navigation/actions';
import { makeQuery, useQuery } from '@/core/navigation/query';
import { GROW_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch } from '@/core/store';
import type { AsyncAction } from '@/core/store';
import { constants } from '@/core/theme';
import { OfferCard } from '@/features/home/shared/OfferCard';
import { saveWhyJoined } from '@/state/shared/home/actions';
import { Heading } from '@/ui/Heading';
import { P, Subtitle } from '@/ui/Text';
import { CloseIcon } from '@/ui/TouchableIcon';
import { CentredCard } from '@/ui/dialogs/CentredCard';
import { Dialog } from '@/ui/dialogs/Dialog';
import { LoadablePage } from '@/ui/page/LoadablePage';
import { createStyles } from '@/ui/theme';
import { moveInDialog } from '../texts';

/** The marketplace's category for movers. */
const SERVICES_PATH = `/home/services${makeQuery({ categoryId: 'ed193337-10fd-478f-869a-ccd9f07e31d1' })}`;

const variants = {
  alreadyMovedIn: { ...moveInDialog.alreadyMovedIn, picture: ruler, target: GROW_TAB },
  notMovedIn: { ...moveInDialog.notMovedIn, picture: car, target: SERVICES_PATH },
};

const useStyles = createStyles(() => ({
  close: { alignSelf: 'flex-end' },
  content: { gap: 16, paddingHorizontal: constants.safeArea },
  picture: { width: 45, height: 45 },
  footer: { width: '100%', height: 115, marginTop: 12 },
}));

const saveAnswer =
  (hasMoved: boolean): AsyncAction =>
  async (dispatch) => {
    if (hasMoved) await dispatch(saveWhyJoined({ answer: OPTIONS.ALREADY_MOVED }));
  };

/** Answers the link with which a renter tells us whether they have moved in. */
export default function MoveInDialogPage() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const hasMoved = useQuery().alreadyMovedIn === 'true';
  const { title, subtitle, card, picture, target } = variants[hasMoved ? 'alreadyMovedIn' : 'notMovedIn'];
  const close = () => dispatch(replace('/home'));
  // The title says that the status is updated, so the dialog waits for that.
  const saving = useLoad(saveAnswer, hasMoved);

  return (
    <LoadablePage {...saving} header={{ whiteHeader: true, withHelp: false, onCloseBtnPress: close }}>
      <Dialog isVisible label={title} withCustomContainer onRequestClose={close}>
        <CentredCard header={<CloseIcon onPress={close} style={styles.close} />}>
          <View style={styles.content}>
            <Heading level={1} as={Subtitle} bold>
              {title}
            </Heading>
            <P>{subtitle}</P>
            <OfferCard
              {...card}
              picture={<Image source={picture} alt="" style={styles.picture} />}
              order={1}
              productId="move-in-dialog"
              promoId="move-in-dialog-page"
              targetUrl={SERVICES_PATH}
              logsSeen={false}
              onPress={() => dispatch(replace(target))}
            />
          </View>
          <Image source={footer} alt="" resizeMode="cover" style={styles.footer} />
        </CentredCard>
      </Dialog>
    </LoadablePage>
  );
}
