import { backTo, push } from '@/core/navigation/actions';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { Button } from '@/ui/Button';
import { ConnectedDialogHeader } from '@/ui/headers/DialogHeader';
import { FormPage } from '@/ui/page/FormPage';
import { TextBlocks } from '../parts/TextBlocks';
import { learnMorePage as texts, startPage } from '../texts';

/** Why a renter may need a guarantor, and who can be one. */
export default function GuarantorLearnMore() {
  const dispatch = useAppDispatch();
  return (
    <>
      <ConnectedDialogHeader title={startPage.title} options={{ onClose: () => backTo(LEASECARD_TAB) }} />
      <FormPage
        title={texts.title}
        text={texts.description}
        pageFooter={<Button text={CTA.next} onPress={() => dispatch(push('/connections/guarantor/invite'))} />}
      >
        <TextBlocks level={2} blocks={texts.blocks} />
      </FormPage>
    </>
  );
}
