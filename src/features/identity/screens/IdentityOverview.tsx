import { useAsync } from '@/core/api/useAsync';
import { VERIFICATION_STATUSES } from '@/core/domain/statuses';
import { backTo } from '@/core/navigation/actions';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { Button } from '@/ui/Button';
import { Divider } from '@/ui/Divider';
import { Loadable } from '@/ui/loading/Loadable';
import { Redirect } from '@/ui/Routes';
import { getIdentityVerification } from '../api';
import { IdentityDetails } from '../parts/IdentityDetails';
import { IdentityStatusPanel } from '../parts/IdentityStatusPanel';
import { CheckPage } from '../shared/CheckPage';
import { RetryFooter } from '../shared/RetryFooter';
import { title } from '../texts';

/** The back end's message for a renter who hasn't started. */
const NOT_FOUND = 'Identity verification not found';

export default function IdentityOverview() {
  const dispatch = useAppDispatch();
  const { value: record, isLoading, error = '', execute } = useAsync(getIdentityVerification);
  if (error === NOT_FOUND || record?.status === 'IN_PROGRESS') {
    // The vendor may have passed the renter, though the way back here was lost. Without such a check it leads on.
    return <Redirect to="/identity-verification/choose-id-verification" />;
  }
  // The back end may have statuses that are newer than this app.
  const needsNewCheck = record && (record.status === 'ERROR' || !(record.status in VERIFICATION_STATUSES));
  return (
    <CheckPage
      title={title}
      pageFooter={
        needsNewCheck ? (
          <RetryFooter redirect="IDENTITY_VERIFICATION" manualPath="/identity-verification/manual" />
        ) : (
          <Button text={CTA.close} onPress={() => dispatch(backTo(LEASECARD_TAB))} />
        )
      }
    >
      <Divider mt={16} />
      <Loadable isLoading={isLoading} error={error} onRetry={execute}>
        {record && <IdentityStatusPanel status={record.status} />}
        {record && <IdentityDetails {...record} />}
      </Loadable>
    </CheckPage>
  );
}
