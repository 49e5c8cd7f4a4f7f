import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { reportUnexpected } from '@/core/api/failures';
import { openGenericURL } from '@/core/navigation/openUrl';
import { goBack, push } from '@/core/navigation/actions';
import { CIO } from '@/core/services/customerMessaging';
import { InAppReview } from '@/core/services/inAppReview';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { testSettings as texts } from '@/core/texts/staff';
import { isNative } from '@/platform/os';
import { disconnectConnection } from '@/state/shared/banks/connections';
import { useIsStaff } from '@/state/shared/session/useIsStaff';
import { DIALOGS_TO_DEBUG } from '@/state/testSettings';
import type { TestSettings as Settings } from '@/state/testSettings';
import { changeTestSetting } from '@/state/shared/testSettings/actions';
import { Button } from '@/ui/Button';
import { Loader } from '@/ui/loading/Loader';
import { Page } from '@/ui/page/Page';
import { PrimaryText } from '@/ui/Text';
import { Checkbox } from '@/ui/forms/Checkbox';
import { Input } from '@/ui/forms/Input';
import { Select } from '@/ui/forms/Select';
import { ConnectedDialogHeader } from '@/ui/headers/DialogHeader';
import { createStyles } from '@/ui/theme';
import NotFound from './NotFound';

const useStyles = createStyles((theme) => ({
  cover: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: theme.lightWhiteBg },
  content: { gap: 12, paddingVertical: 20 },
  indented: { paddingLeft: 20 },
  box: {
    gap: 16,
    padding: 15,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: theme.border,
    backgroundColor: theme.white,
  },
}));

type Flag = 'useExpDB' | 'sandboxMode' | 'idnow' | 'disconnectedBank';

const flags: readonly [key: Flag, label: string, testID: string][] = [
  ['useExpDB', 'Use Test Experian', 'test-settings-use-test-experian'],
  ['sandboxMode', 'Use Test Services (Experian, Plaid, etc.)', 'test-settings-use-test-experian-plaid'],
  ['idnow', 'Use Test IDNow', 'test-settings-test-IDNow'],
  ['disconnectedBank', 'Disconnected Bank connections?', 'test-settings-disconnect-bank'],
];

const dialogs = [
  { value: DIALOGS_TO_DEBUG.none, label: 'None' },
  { value: DIALOGS_TO_DEBUG.offersDialog, label: 'Offers Dialog' },
  { value: DIALOGS_TO_DEBUG.smartPopupDialog, label: 'Smart Popup Dialog' },
];

const urlOf = (dialog: string) => (dialog === DIALOGS_TO_DEBUG.none ? '' : `/home?debugDialogName=${dialog}`);

/** Disconnects individual bank connections. */
const Connections = () => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const connections = useAppSelector((state) => state.plaidConnections.data);
  return (
    <View style={styles.indented}>
      {connections.map(({ id, name, status }, index) => (
        <Checkbox
          key={id}
          label={name}
          testID={`test-settings-disconnect-connected-bank-${index}`}
          input={{
            value: status !== 'ACTIVE',
            onChange: () => void (status === 'ACTIVE' && dispatch(disconnectConnection([id])).catch(reportUnexpected)),
          }}
        />
      ))}
    </View>
  );
};

/** Opens any page, or one of the dialogs that normally open automatically. */
const Destination = ({ debugDialog }: Pick<Settings, 'debugDialog'>) => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const [url, setUrl] = useState(urlOf(debugDialog));
  const choose = (value: unknown) => {
    const dialog = value as Settings['debugDialog'];
    setUrl(urlOf(dialog));
    void dispatch(changeTestSetting({ key: 'debugDialog', value: dialog }));
  };
  return (
    <View style={styles.box}>
      <PrimaryText bold>Enter URL where to go</PrimaryText>
      <Input
        label="URL"
        isRequired
        placeholder="relative or absolute URL"
        autoCapitalize="none"
        input={{ value: url, onChange: setUrl }}
      />
      <Select
        label="Choose a dialog what you want to see and press Go button."
        items={dialogs}
        input={{ value: debugDialog, onChange: choose }}
      />
      <Button text="Go" disabled={!url} onPress={() => openGenericURL(url, (path) => dispatch(push(path)))} />
    </View>
  );
};

const Settings = () => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const settings = useAppSelector((state) => state.testSettings);
  const isLoading = useAppSelector((state) => state.plaidConnections.isLoading || state.connections.isLoading);
  useEffect(() => () => void dispatch(changeTestSetting({ key: 'debugDialog', value: 'none' })), [dispatch]);
  if (isLoading) {
    return (
      <View style={styles.cover}>
        <Loader />
      </View>
    );
  }
  return (
    <>
      <ConnectedDialogHeader title={texts.topBarText} options={{ goBack }} />
      <Page scrollable>
        <View style={styles.content}>
          {flags.map(([key, label, testID]) => (
            <Checkbox
              key={key}
              label={label}
              testID={testID}
              input={{
                value: Boolean(settings[key]),
                onChange: (value) => dispatch(changeTestSetting({ key, value })),
              }}
            />
          ))}
          {settings.disconnectedBank && <Connections />}
          <Button
            text="Trigger CIO In-App message"
            onPress={() => void CIO.track('show_in_app_message', { messageId: 'test-message' })}
          />
          <Destination debugDialog={settings.debugDialog} />
          {isNative && (
            <Button
              type="tertiary"
              text="Show in app review dialog"
              onPress={() => void InAppReview.requestInAppReview()}
            />
          )}
        </View>
      </Page>
    </>
  );
};

/** Switches and tools for staff. Everyone else gets the not-found page. */
export default function TestSettings() {
  return useIsStaff() ? <Settings /> : <NotFound />;
}
