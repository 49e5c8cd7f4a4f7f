import { View } from 'react-native';
import { backTo } from '@/core/navigation/actions';
import { useQuery } from '@/core/navigation/query';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { errors } from '@/core/texts/errors';
import { useLoad } from '@/core/api/useLoad';
import { getPublicLeasecardStatus, updatePublicLeasecardStatus } from '@/state/shared/publicLeasecard/actions';
import { Loadable } from '@/ui/loading/Loadable';
import { Message } from '@/ui/Message';
import { Page } from '@/ui/page/Page';
import { SimpleHeader } from '@/ui/headers/SimpleHeader';
import { createStyles } from '@/ui/theme';
import { ShareCodeToggle } from '../shared/ShareCodeToggle';
import { publicUrlSettings as texts } from '../texts';

const useStyles = createStyles((theme) => ({
  panel: { marginTop: 20, paddingVertical: 20, paddingHorizontal: 20, backgroundColor: theme.white },
}));

/** Where the renter decides whether others can see the Leasecard by a link. */
export default function PublicLeasecard() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { from = '/account' } = useQuery();
  const { error, ...page } = useLoad(getPublicLeasecardStatus);
  const { enabled, publicLeasecardUrl, hasError, isUpdating } = useAppSelector((state) => state.publicLeasecard);
  return (
    <>
      <SimpleHeader title={texts.title} options={{ goBack: () => dispatch(backTo(from)) }} />
      <Page scrollable withPH={false}>
        <Loadable {...page} error={error && errors.unknownError}>
          <Message text={texts.infoText} bold={false} mt={0} />
          {hasError && <Message type="error" text={errors.unknownError} />}
          <View style={styles.panel}>
            <ShareCodeToggle
              title={texts.yourPublicUrl}
              enabled={enabled}
              loading={isUpdating}
              shareCodeURL={publicLeasecardUrl}
              copyNotificationText={texts.copyNotificationText}
              onChange={(isOn) => dispatch(updatePublicLeasecardStatus(isOn))}
            />
          </View>
        </Loadable>
      </Page>
    </>
  );
}
