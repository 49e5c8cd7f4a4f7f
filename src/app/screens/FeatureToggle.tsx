import { View } from 'react-native';
import { goBack } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { settingsMenu } from '@/core/texts/staff';
import { constants } from '@/core/theme';
import { toggleExperimentalFeature } from '@/state/featureToggle';
import { Page } from '@/ui/page/Page';
import { Checkbox } from '@/ui/forms/Checkbox';
import { ConnectedDialogHeader } from '@/ui/headers/DialogHeader';
import { createStyles } from '@/ui/theme';

const useStyles = createStyles((theme) => ({
  block: {
    marginHorizontal: -constants.safeArea,
    paddingTop: 10,
    paddingHorizontal: 20,
    paddingBottom: 40,
    backgroundColor: theme.white,
  },
}));

/** Toggles features until the app restarts. */
export default function FeatureToggle() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const features = useAppSelector((state) => state.featureToggle.features);
  return (
    <>
      <ConnectedDialogHeader title={settingsMenu.featureToggle} options={{ goBack }} />
      <Page scrollable>
        <View style={styles.block}>
          {Object.entries(features).map(([key, { name, isEnabled }]) => (
            <Checkbox
              key={key}
              label={name}
              input={{ value: isEnabled, onChange: () => dispatch(toggleExperimentalFeature(key)) }}
            />
          ))}
        </View>
      </Page>
    </>
  );
}
