import { Form } from '@/core/forms/Form';
import { backTo } from '@/core/navigation/actions';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { SubmitButton } from '@/ui/forms/SubmitButton';
import { LoadablePage } from '@/ui/page/LoadablePage';
import { StepPage } from '@/ui/page/StepPage';
import { forms } from '../forms';
import { RefereeFields } from '../parts/RefereeFields';
import { useRefereeEdit } from '../parts/useReference';
import { referee as texts } from '../texts';

export default function EditEmployerDetails() {
  const dispatch = useAppDispatch();
  const { page, form } = useRefereeEdit(forms.editEmployerReferee);
  const header = { withHelp: false, onCloseBtnPress: () => dispatch(backTo(LEASECARD_TAB)) };
  return (
    <LoadablePage {...page} header={header}>
      <Form {...form}>
        <StepPage
          header={header}
          pageContent={{ title: texts.editTitle, text: texts.editText }}
          message={{ text: texts.message }}
          pageFooter={<SubmitButton text={CTA.submit} testID="employer-reference-reference-invite" />}
        >
          <RefereeFields form={forms.editEmployerReferee} variant="employerEdit" editMode />
        </StepPage>
      </Form>
    </LoadablePage>
  );
}
