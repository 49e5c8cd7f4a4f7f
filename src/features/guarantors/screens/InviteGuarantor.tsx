import { useState } from 'react';
import { useLoad } from '@/core/api/useLoad';
import { backTo } from '@/core/navigation/actions';
import { history } from '@/core/navigation/history';
import { useNavigationState } from '@/core/navigation/query';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { CTA } from '@/core/texts/CTA';
import { Button } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { Subtitle } from '@/ui/Text';
import { RadioButtonsGroup } from '@/ui/forms/RadioButtonGroup';
import { ConnectedDialogHeader } from '@/ui/headers/DialogHeader';
import { Loadable } from '@/ui/loading/Loadable';
import { Page } from '@/ui/page/Page';
import { PageFooter } from '@/ui/page/PageFooter';
import { getHousingHandAvailability } from '../actions';
import { InviteGuarantorForm } from '../parts/InviteGuarantorForm';
import { InviteGuarantorSuccess } from '../parts/InviteGuarantorSuccess';
import { TextBlocks } from '../parts/TextBlocks';
import { HousingHandCard } from '../parts/cards';
import { useGuarantorsList } from '../parts/guarantorsList';
import { invite as texts } from '../texts';

const answers = [
  { value: true, label: CTA.yes, testID: 'have-guarantor-yes' },
  { value: false, label: CTA.no, testID: 'have-guarantor-no' },
];

const InviteGuarantorStub = () => (
  <>
    <Heading level={2} as={Subtitle} bold>
      {texts.stub.title}
    </Heading>
    <TextBlocks level={3} blocks={texts.stub.blocks} />
  </>
);

/** Invites the renter's own guarantor, or offers the guarantor service to a renter who has none. */
export default function InviteGuarantor() {
  const { load } = useGuarantorsList();
  const availability = useLoad(getHousingHandAvailability);
  const [hasGuarantor, setHasGuarantor] = useState<boolean>();
  const [isFormOpen, setFormOpen] = useState(false);
  const { invitedEmail } = useNavigationState<{ invitedEmail: string }>();

  const finish = (email: string) => {
    setFormOpen(false);
    // Not in the component's state, which an outage during the reload would clear.
    history.replace('/connections/guarantor/invite', { invitedEmail: email });
    void load.onRetry();
  };
  return (
    <>
      <ConnectedDialogHeader title={texts.title} options={{ onClose: () => backTo(LEASECARD_TAB) }} />
      <Page scrollable>
        <Heading level={2} bold style={{ marginVertical: 24 }}>
          {texts.title}
        </Heading>
        <RadioButtonsGroup
          title={texts.question}
          options={answers}
          input={{ value: hasGuarantor, onChange: (answer) => setHasGuarantor(answer === true) }}
          mb={24}
        />
        {hasGuarantor === false && (
          // Without the guarantors, the card would offer a second application.
          <Loadable {...(load.isLoading || load.error ? load : availability)}>
            <HousingHandCard stub={<InviteGuarantorStub />} />
          </Loadable>
        )}
      </Page>
      <PageFooter>
        <Button
          text={CTA.continue}
          testID="open-guarantor-form"
          disabled={!hasGuarantor}
          onPress={() => setFormOpen(true)}
        />
      </PageFooter>
      <InviteGuarantorForm isVisible={isFormOpen} onClose={() => setFormOpen(false)} onInvited={finish} />
      <InviteGuarantorSuccess email={invitedEmail} />
    </>
  );
}
