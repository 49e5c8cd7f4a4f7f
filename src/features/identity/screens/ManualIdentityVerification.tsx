import picture from '@/assets/pictures/identity-verification/icon-more.png';
import { fieldOf, Form, trim } from '@/core/forms/Form';
import { formName } from '@/core/forms/forms';
import { replace } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { placeholders } from '@/core/texts/placeholders';
import { isRequired } from '@/core/validation/fieldValidators';
import { NoteInput } from '@/ui/forms/NoteInput';
import { VerifyCard } from '@/ui/forms/rows/AppCard';
import { Section } from '@/ui/forms/rows/Section';
import { SubmitButton } from '@/ui/forms/SubmitButton';
import { updateIdentityVerification } from '../api';
import type { NoPhotoId } from '../api';
import { CheckPage } from '../shared/CheckPage';
import { DetailRow } from '../shared/DetailRow';
import { StatusPanel } from '../shared/StatusPanel';
import { back, manual as texts, overview, title } from '../texts';

const form = formName<NoPhotoId>('manualIdentityVerification');
const Field = fieldOf<NoPhotoId>();
const initial: NoPhotoId = { noPhotoId: true, reason: '' };

/** The renter tells the agent why they have no photo ID. */
export default function ManualIdentityVerification() {
  const dispatch = useAppDispatch();
  return (
    <Form
      name={form}
      initial={initial}
      onSubmit={(values) => updateIdentityVerification(values)}
      onSuccess={() => dispatch(replace('/identity-verification/manual/success'))}
    >
      <CheckPage
        title={title}
        walkthrough="/education/identity-verification"
        backText={back}
        message={{ text: texts.message }}
        withPaddingBottom={false}
        pageFooter={<SubmitButton text={CTA.submit} />}
      >
        <StatusPanel picture={picture} />
        <Section>
          <DetailRow label={overview.evidence} value={overview.noPhotoId} />
          <DetailRow label={overview.status} value="-" />
        </Section>
        <VerifyCard title={texts.cardTitle} subTitle={texts.cardText}>
          <Field
            name="reason"
            control={NoteInput}
            label={texts.reason}
            placeholder={placeholders.input.typeHere}
            scrollEnabled={false}
            checks={[isRequired]}
            formatOnBlur={trim}
          />
        </VerifyCard>
      </CheckPage>
    </Form>
  );
}
