/*
 * Lets the renter change the landlord referee: the hook supplies the page's load state and the
 * form's props, and the fields get the same form name the hook was given, so both work on one
 * form.
 */
import { Form } from '@/core/forms/Form';
import { forms } from '../forms';
import { LandlordReferenceData } from '../parts/LandlordSteps';
import { TitledPage } from '../parts/TitledPage';
import { useRefereeEdit } from '../parts/useReference';
import { landlordForms } from '../texts';

export default function EditLandlordDetails() {
  const { page, form } = useRefereeEdit(forms.editLandlordReferee);
  return (
    <TitledPage title={landlordForms.edit} closeTo="/home" page={page}>
      <Form {...form}>
        <LandlordReferenceData form={forms.editLandlordReferee} editMode />
      </Form>
    </TitledPage>
  );
}
