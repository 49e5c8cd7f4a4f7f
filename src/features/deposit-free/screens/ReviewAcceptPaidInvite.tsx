/*
 * Reviews an agreement together with the renter's payment for it and offers a refund where the
 * rules allow one. Two loads for the same id are joined into one page state, and Summary then
 * reads both results from state.reviewAcceptPaidInvite rather than through props. Choosing the
 * refund replaces the whole screen with CancelDfiPayForm until that form is hidden again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { joinLoads, useLoad } from '@/core/api/useLoad';
import { formatValue } from '@/core/formatters';
import { backTo } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import type { TenantUser } from '@/state/types/tenancyRecords';
import { Button } from '@/ui/Button';
import { Divider } from '@/ui/Divider';
import { ConnectedDialogHeader } from '@/ui/headers/DialogHeader';
import { Loadable } from '@/ui/loading/Loadable';
import { FormFooter } from '@/ui/page/FormFooter';
import { Page } from '@/ui/page/Page';
import { Caption } from '@/ui/Text';
import { formatLetters } from '@/ui/UserCircle';
import { fetchGetTenantUserData, fetchTenancyAgreement } from '../actions';
import { CancelDfiPayForm } from '../parts/CancelDfiPayForm';
import { CoverageHeader } from '../parts/CoverageHeader';
import { DepositDetails } from '../parts/DepositDetails';
import { InitialsCircle, StatusPill } from '../parts/InitialsCircle';
import { Fact, Sections } from '../parts/layout';
import { TenancySpan } from '../parts/TenancySpan';
import { useAgreementId } from '../parts/useAgreementId';
import { SERVICES_PATH } from '../paths';
import { countAccepted, formatDates, isPaid, isRefundable, paymentFrequencyFormatter, reviewAddressOf } from '../rules';
import { PRODUCT, review as texts, tenancy } from '../texts';

/**
 * Both rows wrap, so facts or circles that don't fit side by side move to the next line.
 */
const styles = StyleSheet.create({
  pair: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 16 },
  people: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});

/**
 * Used for the renter, the other tenants and the agent, who have different fields filled in.
 * Missing parts are dropped from the label: "Ann" without a last name or status reads as "Ann",
 * with no stray spaces.
 */
const Person = ({ firstName, lastName, depositStatus, isRenter }: TenantUser & { isRenter?: boolean }) => (
  <InitialsCircle
    text={formatLetters(firstName, lastName)}
    label={[firstName, lastName, depositStatus].filter(Boolean).join(' ')}
    status={depositStatus}
    isRenter={isRenter}
  />
);

/**
 * Takes no props: it expects the agreement and the payment to be in the store, which is why it is
 * rendered inside Loadable. The payer shown under paidBy is the signed-in user.
 */
const Summary = () => {
  const { tenancyAgreementData: agreement, tenantUser: payment } = useAppSelector(
    (state) => state.reviewAcceptPaidInvite,
  );
  const user = useAppSelector((state) => state.auth.user);
  // The results are matched by position, so the arguments must stay in the order start, end,
  // payment date.
  const [start, end, paidOn] = formatDates(agreement.startDate, agreement.endDate, payment.paymentDate);
  // An agreement without a list counts as having no tenants. The section needs at least two, since
  // with one there is no one else to wait for; with two tenants of whom one has accepted, its
  // label ends in "1/2".
  const tenants = agreement.tenantUsers ?? [];
  // One string holds the agent's name, while Person wants two parts: "Ann Lee" gives "Ann" and
  // "Lee". A missing or empty name leaves agentFirstName undefined or empty, and no circle is
  // drawn.
  const [agentFirstName, agentLastName] = agreement.landlordName?.split(' ') ?? [];
  const rent = `${formatValue(agreement.rentAmount)} ${paymentFrequencyFormatter(agreement.paymentFrequency)}`;
  // The payer and amount appear once isPaid accepts the payment status, whereas the pill shows the
  // separate deposit status. The two can differ, so neither should be derived from the other.
  return (
    <Sections>
      <CoverageHeader payment={payment} />
      <Fact label={texts.propertyAddress} value={reviewAddressOf(agreement)} />
      <Divider />
      <TenancySpan start={start} end={end} />
      <View style={styles.pair}>
        <Fact label={tenancy.totalRent} value={rent} />
        <Fact label={texts.status} isAtEnd>
          <StatusPill status={payment.depositStatus} />
        </Fact>
      </View>
      {isPaid(payment.paymentStatus) && (
        <View style={styles.pair}>
          <Fact label={texts.paidBy}>
            <Person firstName={user.firstName} lastName={user.lastName} isRenter />
          </Fact>
          <Fact label={texts.amount} value={formatValue(payment.paymentAmount)} isAtEnd>
            <Caption>{paidOn}</Caption>
          </Fact>
        </View>
      )}
      {tenants.length > 1 && (
        <Fact label={`${tenancy.acceptedInvites} ${countAccepted(tenants)}/${tenants.length}`}>
          <View style={styles.people}>
            {tenants.map((tenant, index) => (
              <Person key={index} {...tenant} />
            ))}
          </View>
        </Fact>
      )}
      <Fact label={texts.agent}>
        {agentFirstName ? <Person firstName={agentFirstName} lastName={agentLastName} /> : null}
      </Fact>
      <DepositDetails payment={payment} />
    </Sections>
  );
};

/** The paid agreement, and the way to a refund. */
export default function ReviewAcceptPaidInvite() {
  const dispatch = useAppDispatch();
  const id = useAgreementId();
  // Summary needs both records, so the two loads are shown as one: a single loading state and a
  // single error for the page.
  const page = joinLoads(useLoad(fetchTenancyAgreement, id), useLoad(fetchGetTenantUserData, id));
  const canRefund = useAppSelector((state) => isRefundable(state.reviewAcceptPaidInvite.tenantUser));
  // An id, not a flag, so that the form doesn't stay open for another agreement.
  const [refundedId, setRefundedId] = useState<string>();

  // Placed after all the hooks, so that opening or closing the form doesn't change which of them
  // run. Hiding the form clears the id and brings the review back.
  if (refundedId === id) return <CancelDfiPayForm id={id} hideForm={() => setRefundedId(undefined)} />;
  // On success the heading comes from CoverageHeader inside Summary. This separate header is added
  // for an error, so that the renter can still close the page.
  return (
    <>
      {page.error ? <ConnectedDialogHeader title={PRODUCT} options={{ onClose: () => backTo(SERVICES_PATH) }} /> : null}
      <Page scrollable whiteBackground>
        <Loadable {...page}>
          <Summary />
          <FormFooter>
            <Button text={CTA.done} onPress={() => dispatch(backTo(SERVICES_PATH))} />
            {canRefund && <Button type="tertiary" text={texts.refund} onPress={() => setRefundedId(id)} />}
          </FormFooter>
        </Loadable>
      </Page>
    </>
  );
}
