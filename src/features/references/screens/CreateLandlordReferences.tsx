import { backTo, replace } from '@/core/navigation/actions';
import { useQuery } from '@/core/navigation/query';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch } from '@/core/store';
import { MultiStepForm } from '@/ui/forms/wizard/MultiStepForm';
import { Redirect } from '@/ui/Routes';
import { createReference } from '../actions';
import { forms, toLandlordRequest, validateReferee } from '../forms';
import { LandlordReferenceData, LandlordReferenceTenancy } from '../parts/LandlordSteps';
import { PickAddress } from '../parts/PickAddress';
import { useOwnEmail } from '../parts/useReference';
import { pathsOf, successPath } from '../paths';
import { landlordForms as texts } from '../texts';

const form = forms.createLandlord;

/** With an `id` in the query, that reference is requested again, for the address that it has. */
export default function CreateLandlordReferences() {
  const dispatch = useAppDispatch();
  const { id } = useQuery();
  const ownEmail = useOwnEmail();
  return (
    <MultiStepForm
      key={id}
      form={form}
      pageTitle={id ? texts.edit : texts.create}
      initialStep={id ? 2 : 1}
      onClosePress={() => dispatch(backTo(LEASECARD_TAB))}
      steps={[
        { progress: 25, content: id ? <Redirect to={pathsOf('landlord', id).detail} /> : <PickAddress /> },
        { progress: 47, content: <LandlordReferenceTenancy /> },
        {
          progress: 90,
          content: <LandlordReferenceData form={form} />,
          validate: (values) => validateReferee(values, ownEmail),
          onSubmit: (values) => dispatch(createReference('landlord', toLandlordRequest(values, id))),
          onSuccess: () => dispatch(replace(successPath('landlord', 'DONE'))),
        },
      ]}
    />
  );
}
