import { Form } from '@/core/forms/Form';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { FormPage } from '@/ui/page/FormPage';
import { editEmployment } from '../actions';
import { employmentValuesOf, forms, isDeclined, toEmployment, validateEmploymentEdit } from '../forms';
import { ChangedButton } from '../parts/ChangedButton';
import { BasisSelect, EmploymentFields } from '../parts/EmploymentFields';
import { TitledPage } from '../parts/TitledPage';
import { useReference } from '../parts/useReference';
import { employerForms as texts } from '../texts';

export default function EditEmploymentData() {
  const dispatch = useAppDispatch();
  const { id, page, reference, showDetail } = useReference();
  return (
    <TitledPage title={texts.yourEmployment} closeTo={LEASECARD_TAB} page={page}>
      <Form
        name={forms.editEmployment}
        initial={employmentValuesOf(reference)}
        validate={validateEmploymentEdit}
        onSubmit={(values) => dispatch(editEmployment(id, toEmployment(values)))}
        onSuccess={showDetail}
      >
        <FormPage
          title={texts.editYourEmployment}
          hasBorderBottom={false}
          pageFooter={
            <ChangedButton text={CTA.done} isDeclined={isDeclined(reference)} testID="employer-reference-next-button" />
          }
        >
          <EmploymentFields basis={<BasisSelect />} />
        </FormPage>
      </Form>
    </TitledPage>
  );
}
