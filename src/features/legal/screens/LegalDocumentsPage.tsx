import { goBack, push } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { AccountItem } from '@/ui/forms/rows/SectionItem';
import { ConnectedDialogHeader } from '@/ui/headers/DialogHeader';
import { Page } from '@/ui/page/Page';
import { ContentContainer } from '@/ui/page/containers';

const texts = { topBarText: 'Legal Documents', privacy: 'Privacy Policy', terms: 'Terms & Conditions' };

const headerOptions = { goBack: () => goBack(1, '/account/settings') };

export default function LegalDocumentsPage() {
  const dispatch = useAppDispatch();
  const open = (path: string) => () => dispatch(push(path));
  return (
    <>
      <ConnectedDialogHeader title={texts.topBarText} options={headerOptions} />
      <Page scrollable whiteBackground withPH={false}>
        <ContentContainer smallPadding>
          <AccountItem
            testID="settings-legal-privacy"
            title={texts.privacy}
            withBorder={false}
            onPress={open('/account/settings/legal/privacy')}
          />
          <AccountItem
            testID="settings-legal-terms"
            title={texts.terms}
            onPress={open('/account/settings/legal/terms')}
          />
        </ContentContainer>
      </Page>
    </>
  );
}
