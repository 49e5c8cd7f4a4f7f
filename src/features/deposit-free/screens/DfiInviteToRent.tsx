/*
 * Shows an invitation to rent and lets the renter accept and pay, or decline. The outer screen
 * takes the id from the route and loads the invitation; the inner one reads the agreement from the
 * store. Accepting leads to `startPayment`, directly for a cash deposit and through a dialog for
 * the insurance. Closing a dialog calls off a payment that is still starting.
 */
import { useRef, useState } from 'react';
import { useLoad } from '@/core/api/useLoad';
import { backTo, push } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { Button } from '@/ui/Button';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';
import { ConnectedDialogHeader } from '@/ui/headers/DialogHeader';
import { Loadable } from '@/ui/loading/Loadable';
import { FormFooter } from '@/ui/page/FormFooter';
import { Page } from '@/ui/page/Page';
import { P } from '@/ui/Text';
import { declineInvite, openInvitation } from '../actions';
import { AcceptAndPay } from '../parts/AcceptAndPay';
import { DepositInfoSection } from '../parts/DepositInfoSection';
import { InvitationHeader, MultipleTenantSection } from '../parts/InvitationHeader';
import { InviteToRentProgressBar } from '../parts/InviteToRentProgressBar';
import { Section, Sections } from '../parts/layout';
import { PaymentCardsSection } from '../parts/PaymentCardsSection';
import { useAgreementId } from '../parts/useAgreementId';
import { SERVICES_PATH } from '../paths';
import { startPayment } from '../payment';
import { inviteAddressOf, isInsurance } from '../rules';
import { dfiInviteToRent as texts } from '../texts';

const Invitation = ({ id }: { id: string }) => {
  const dispatch = useAppDispatch();
  const data = useAppSelector((state) => state.dfiInviteToRent.agreementData);
  // One state for both dialogs, so they can't be open together; undefined means that neither is.
  const [dialog, setDialog] = useState<'accept' | 'decline'>();
  // The empty fallbacks let the page render without an agreement or tenants. The section on
  // several tenants appears only from the second one on.
  const agreement = data.tenancyAgreement ?? {};
  const tenants = agreement.tenantUsers ?? [];
  // Decides the label of the main button, what pressing it does, and whether the link about
  // accepting is shown.
  const isInsured = isInsurance(agreement.depositType);
  // A ref, because a new controller needs no render, and `close` must reach the latest one.
  const payment = useRef<AbortController>(undefined);
  const pay = () => {
    // Each attempt needs its own controller. An aborted signal stays aborted, so reusing it after
    // a closed dialog would make the next attempt end without opening the checkout.
    payment.current = new AbortController();
    // The id goes along so that the payment is refused if the back end's current agreement is a
    // different one.
    return dispatch(startPayment(id, agreement.depositType, payment.current.signal));
  };
  const close = () => {
    // `startPayment` checks the signal once it has the agreement, so a renter who has closed the
    // dialog isn't taken to the payment afterwards. Both dialogs close through here; if no payment
    // was started, there is nothing to abort.
    payment.current?.abort();
    setDialog(undefined);
  };

  return (
    <>
      <Sections>
        <InviteToRentProgressBar progress={25} />
        <InvitationHeader agreement={agreement} />
        {tenants.length > 1 && <MultipleTenantSection tenants={tenants} />}
        <PaymentCardsSection data={data} />
        <DepositInfoSection id={id} data={data} />
        <Section title={texts.additionalSubTitle}>
          <P small>{texts.additionalDescription}</P>
          <P small bold>
            {texts.importantText1}
          </P>
        </Section>
      </Sections>
      <FormFooter>
        <Button
          text={isInsured ? texts.acceptRedavavEvad : texts.acceptCashDeposit}
          onPress={isInsured ? () => setDialog('accept') : pay}
        />
        <Button type="secondary" text={texts.decline} onPress={() => setDialog('decline')} />
        {isInsured && (
          <Button
            type="tertiary"
            ph={0}
            text={texts.whatHappensText}
            onPress={() => dispatch(push('/deposit-free/what-happens-accept-invite'))}
          />
        )}
      </FormFooter>
      <AcceptAndPay isVisible={dialog === 'accept'} onSubmit={pay} onClose={close} />
      <ConfirmationDialog
        isVisible={dialog === 'decline'}
        onRequestClose={close}
        title={texts.decline}
        text={texts.modalText(inviteAddressOf(agreement))}
        buttons={[
          { text: texts.declineInvite, onPress: () => dispatch(declineInvite(id)) },
          { text: CTA.cancel, type: 'tertiary', onPress: close },
        ]}
      />
    </>
  );
};

/** An agent's invitation to pay a cash deposit, or for the insurance that replaces it. */
export default function DfiInviteToRent() {
  const id = useAgreementId();
  // The id is the argument of the load, and the same id goes to `Invitation`, so what is loaded,
  // paid and declined is the agreement named in the path.
  const page = useLoad(openInvitation, id);
  return (
    <>
      <ConnectedDialogHeader title={texts.header} options={{ goBack: () => backTo(SERVICES_PATH) }} />
      <Page scrollable whiteBackground>
        <Loadable {...page}>
          <Invitation id={id} />
        </Loadable>
      </Page>
    </>
  );
}
