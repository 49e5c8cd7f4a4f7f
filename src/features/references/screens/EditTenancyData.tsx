/*
 * Edits the tenancy behind a landlord reference. The loaded reference is turned into form values,
 * and on submit toTenancy turns the values back before updateTenancy saves them under the
 * reference's id. The detail page is shown only once that save has succeeded.
 */
import { Form } from '@/core/forms/Form';
import { useAppDispatch } from '@/core/store';
import { updateTenancy } from '../actions';
import { forms, isDeclined, tenancyValuesOf, toTenancy } from '../forms';
import { LandlordReferenceTenancy } from '../parts/LandlordSteps';
import { TitledPage } from '../parts/TitledPage';
import { useReference } from '../parts/useReference';
import { landlordForms } from '../texts';

export default function EditTenancyData() {
  const dispatch = useAppDispatch();
  const { id, page, reference, showDetail } = useReference();
  return (
    <TitledPage title={landlordForms.edit} closeTo="/home" page={page}>
      <Form
        name={forms.editTenancy}
        initial={tenancyValuesOf(reference)}
        onSubmit={(values) => dispatch(updateTenancy(id, toTenancy(values)))}
        onSuccess={showDetail}
      >
        <LandlordReferenceTenancy isDeclined={isDeclined(reference)} />
      </Form>
    </TitledPage>
  );
}
