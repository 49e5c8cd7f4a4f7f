import { Switch } from 'react-native';
import { isWeb } from '@/platform/os';
import { runHandler } from './runHandler';
import { useTheme } from './theme';

type Props = {
  /** The accessible name. */
  label: string;
  enabled: boolean;
  disabled?: boolean;
  testID?: string;
  onChange: (enabled: boolean) => unknown;
};

/** The platform's switch in our colours. Controlled by `enabled`. */
export const ToggleSwitch = ({ label, enabled, disabled, testID, onChange }: Props) => {
  const { buttons, greyLight, white } = useTheme();
  const on = buttons.primary.background;
  return (
    <Switch
      aria-label={label}
      value={enabled}
      testID={testID}
      disabled={disabled}
      onValueChange={(isOn) => void runHandler(() => onChange(isOn))}
      trackColor={{ true: on, false: greyLight }}
      thumbColor={white}
      ios_backgroundColor={on}
      // The web switch is smaller, and has a separate colour for the active thumb.
      {...(isWeb && { activeThumbColor: white, style: { width: 48, height: 26 } })}
    />
  );
};
