import { useState } from 'react';
import { View } from 'react-native';
import { backTo, replace } from '@/core/navigation/actions';
import { GROW_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { constants } from '@/core/theme';
import { Heading } from '@/ui/Heading';
import { InfoIcon } from '@/ui/InfoIcon';
import { Redirect } from '@/ui/Routes';
import { P } from '@/ui/Text';
import { ModalHeader } from '@/ui/headers/ModalHeader';
import { Loader } from '@/ui/loading/Loader';
import { Page } from '@/ui/page/Page';
import { createStyles } from '@/ui/theme';
import { GATE_PATH } from '../constants';
import { DiscoveryView } from '../parts/DiscoveryView';
import { RentCalculator } from '../parts/RentCalculator';
import { YourBills } from '../parts/YourBills';
import { useIsRecordMissing } from '../parts/useIsRecordMissing';
import { calculator as texts } from '../texts';

const useStyles = createStyles((theme) => ({
  top: { gap: 16, padding: constants.safeArea, paddingTop: 0, backgroundColor: theme.white },
  titles: { gap: 4 },
  bottom: { flexGrow: 1, justifyContent: 'space-between' },
}));

export default function AffordabilityHome() {
  const dispatch = useAppDispatch();
  const styles = useStyles();
  const hasIncome = useAppSelector((state) => state.rentAffordability.trackerInfo.incomeMonthly > 0);
  const [isDiscoverNowVisible, setDiscoverNowVisible] = useState(true);
  const isRecordMissing = useIsRecordMissing();
  if (isRecordMissing) return <Redirect to={GATE_PATH} />;

  return (
    <>
      <ModalHeader noBorder onClosePress={() => dispatch(backTo(GROW_TAB))} />
      <Page scrollable withPH={false}>
        <View style={styles.top}>
          <View style={styles.titles}>
            <InfoIcon label={texts.about} iconSize={18} onPress={() => dispatch(replace(GATE_PATH))}>
              <Heading level={1} bold>
                {texts.title}
              </Heading>
            </InfoIcon>
            <P small>{texts.instructions}</P>
          </View>
          {hasIncome ? <RentCalculator /> : <Loader />}
        </View>
        {hasIncome && (
          <View style={styles.bottom}>
            <DiscoveryView isDiscoverNowVisible={isDiscoverNowVisible} onClickHideOrShow={setDiscoverNowVisible} />
            {isDiscoverNowVisible && <YourBills />}
          </View>
        )}
      </Page>
    </>
  );
}
