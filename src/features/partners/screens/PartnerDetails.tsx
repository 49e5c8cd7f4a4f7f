import { useState } from 'react';
import { View } from 'react-native';
import { useAsync } from '@/core/api/useAsync';
import { formatDateDashToSlash } from '@/core/dates';
import { goBack } from '@/core/navigation/actions';
import { decode } from '@/core/navigation/match';
import { useAppDispatch } from '@/core/store';
import { Divider } from '@/ui/Divider';
import { Heading } from '@/ui/Heading';
import { useMatch } from '@/ui/Routes';
import { P } from '@/ui/Text';
import { ConnectionDetails, ConnectionPage, GoToLeasecard } from '@/ui/connections/ConnectionPage';
import { createStyles } from '@/ui/theme';
import { requestDeclinePermissionRequest } from '../actions';
import { getPartnerDetails } from '../api';
import type { PermissionDetails } from '../api';
import { PartnerLogo } from '../parts/PartnerLogo';
import { details as texts } from '../texts';

const useStyles = createStyles(() => ({
  header: { alignItems: 'center', gap: 12, paddingBottom: 32 },
  about: { gap: 4 },
}));

const Permission = ({ partnerName, permissionAcceptedDate, requestId }: PermissionDetails) => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  return (
    <ConnectionDetails
      header={
        <View style={styles.header}>
          <PartnerLogo />
          <P>{texts.accountConnection}</P>
        </View>
      }
      stopText={texts.stopConnect}
      disconnection={{
        text: texts.loses(partnerName),
        btnText: texts.disconnect,
        onConfirm: () => dispatch(requestDeclinePermissionRequest(requestId)),
      }}
    >
      <GoToLeasecard />
      <Divider />
      <View style={styles.about}>
        <Heading level={1} bold>
          {partnerName}
        </Heading>
        <P>{texts.accountConnection}</P>
        <P small>{`${texts.connected} ${formatDateDashToSlash(permissionAcceptedDate)}`}</P>
      </View>
    </ConnectionDetails>
  );
};

const Partner = ({ partnerId }: { partnerId: string }) => {
  const dispatch = useAppDispatch();
  // `useAsync` loads again whenever its function changes.
  const [loadDetails] = useState(() => () => getPartnerDetails(partnerId));
  const { value, isLoading, error = '', execute } = useAsync(loadDetails);
  return (
    <ConnectionPage
      isLoading={isLoading}
      error={error}
      onRetry={execute}
      onClose={() => dispatch(goBack(1, '/partners/list'))}
    >
      {value && <Permission {...value} />}
    </ConnectionPage>
  );
};

/** A connected partner firm, and the way to disconnect it. */
export default function PartnerDetails() {
  const partnerId = decode(useMatch().params.partnerId);
  return <Partner key={partnerId} partnerId={partnerId} />;
}
