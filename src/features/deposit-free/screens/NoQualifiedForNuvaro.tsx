/*
 * Tells the renter that they don't qualify, with the reasons and what else they can do. One value,
 * the tenancy id from newTenancyAgreementSelector, decides what the footer button says and where
 * it leads. If the id is missing on arrival, it is fetched in the background while the page is
 * already shown.
 */
import { reportUnexpected } from '@/core/api/failures';
import { backTo, push } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useOnMount } from '@/core/useOnMount';
import { fetchTenancyAgreementWithQuote } from '@/state/shared/deposit/actions';
import { Button } from '@/ui/Button';
import { Divider } from '@/ui/Divider';
import { ConnectedDialogHeader } from '@/ui/headers/DialogHeader';
import { FormPage } from '@/ui/page/FormPage';
import { P } from '@/ui/Text';
import { Section, Sections } from '../parts/layout';
import { invitePath, SERVICES_PATH } from '../paths';
import { newTenancyAgreementSelector } from '../quote';
import { quotaDetails, noQualifiedForNuvaro as texts } from '../quoteTexts';
import { PRODUCT } from '../texts';

/**
 * Builds the action without dispatching it. Back and close share it, so both leave for the
 * services page.
 */
const toServices = () => backTo(SERVICES_PATH);

export default function NoQualifiedForNuvaro() {
  const dispatch = useAppDispatch();
  const tenancyId = useAppSelector(newTenancyAgreementSelector);
  // Skipped when the store already has an id. A failure is reported and leaves the page as it is,
  // with the button still leading to help.
  useOnMount(() => {
    if (!tenancyId) dispatch(fetchTenancyAgreementWithQuote()).catch(reportUnexpected);
  });
  // Label and target test the same id, so they change together: with an id the button opens that
  // tenancy's invitation, without one it opens /help. An id that arrives after the first render
  // switches both.
  const button = (
    <Button
      text={tenancyId ? quotaDetails.buttonText : texts.btnText}
      onPress={() => dispatch(push(tenancyId ? invitePath(tenancyId) : '/help'))}
    />
  );
  return (
    <>
      <ConnectedDialogHeader title={PRODUCT} options={{ goBack: toServices, onClose: toServices }} />
      <FormPage title={texts.pageTitle} text={texts.subTitle} hasBorderBottom={false} footer={button}>
        <Sections>
          <Divider />
          <Section title={texts.reasonTitle}>
            <P small>{texts.reasonText}</P>
          </Section>
          <Divider />
          <Section title={texts.opportunitiesTitle}>
            <P bold>{texts.opportunitiesSubTitle}</P>
            <P small>{texts.opportunitiesText}</P>
          </Section>
        </Sections>
      </FormPage>
    </>
  );
}
