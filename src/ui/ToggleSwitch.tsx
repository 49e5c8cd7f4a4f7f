import { Switch } from 'react-native';
import { isWeb } from '@/platform/os';
import { useTheme } from './theme';

type Props = {
  /** What a screen reader calls it. */
  label: string;
  enabled: boolean;
  disabled?: boolean;
  onChange: (enabled: boolean) => unknown;
};

/** The platform's own switch in our colours. It shows `enabled`, whatever was pressed. */
export const ToggleSwitch = ({ label, enabled, disabled, onChange }: Props) => {
  const { buttons, greyLight, white } = useTheme();
  const on = buttons.primary.background;
  return (
    <Switch
      aria-label={label}
      value={enabled}
      disabled={disabled}
      onValueChange={(isOn) => void onChange(isOn)}
      trackColor={{ true: on, false: greyLight }}
      thumbColor={white}
      ios_backgroundColor={on}
      // The browser's switch is small, and its thumb has a second colour.
      {...(isWeb && { activeThumbColor: white, style: { width: 48, height: 26 } })}
    />
  );
};
