/*
 * Tells the renter that the account can't be deleted and offers help instead of a way on.
 * `DeletionPage` supplies the frame; this screen gives it the texts, the settings page as the way
 * back and a button that opens `/help`.
 */
import picture from '@/assets/pictures/delete-user/unable-to-delete.png';
import { push } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { FootPicture } from '@/ui/page/FootPicture';
import { DeletionPage } from '../parts/DeletionPage';
import { cantDelete as texts } from '../texts';

export default function CantDelete() {
  const dispatch = useAppDispatch();
  return (
    <DeletionPage
      backPath="/account/settings"
      leaveText={CTA.close}
      pageContent={{ title: texts.title, smallText: texts.text, darkSmallText: true }}
      button={{ testID: 'go-to-help-btn', text: texts.btnText, onPress: () => dispatch(push('/help')) }}
      withPaddingBottom={false}
    >
      <FootPicture source={picture} height={240} />
    </DeletionPage>
  );
}
