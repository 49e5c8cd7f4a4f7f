import { isWeb } from '@/platform/os';
import { FontIcon } from '@/ui/FontIcon';
import { P } from '@/ui/Text';
import { Choice } from '@/ui/forms/Choice';
import { createStyles, useTheme } from '@/ui/theme';

type Props = { service: string; isChosen: boolean; isInError: boolean; onPress: () => void };

const useStyles = createStyles((theme) => ({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 96,
    padding: 6,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: theme.fieldLine,
  },
  chosen: { borderColor: theme.primaryText, backgroundColor: theme.primaryText },
  inError: { borderColor: theme.error },
}));

export const ServiceChoice = ({ service, isChosen, isInError, onPress }: Props) => {
  const styles = useStyles();
  const theme = useTheme();
  const idleColour = isInError ? theme.error : theme.primary;
  return (
    <Choice
      kind="checkbox"
      isChosen={isChosen}
      label={isWeb ? undefined : service}
      onPress={onPress}
      style={[styles.tile, isChosen && styles.chosen, isInError && styles.inError]}
    >
      <FontIcon name={isChosen ? 'rt-tick' : 'rt-circle'} size={24} color={isChosen ? theme.white : idleColour} />
      <P small align="center" style={{ color: isChosen ? theme.white : theme.black }}>
        {service}
      </P>
    </Choice>
  );
};
