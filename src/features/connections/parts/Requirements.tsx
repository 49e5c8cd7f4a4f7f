/*
 * Shows a progress pill for one connection and, below it, the names of the sections still open.
 * The passport file and the self-certified flag come from the store, and the agency's demands come
 * from the connection. `filterPassportRequirements` turns these into the open sections,
 * `getProgressState` turns those into a state, and the state selects both the label and the look
 * of the pill.
 */
import { View } from 'react-native';
import type { IconName } from '@/assets/icons/glyphs';
import { useAppSelector } from '@/core/store';
import { requirementsDetails } from '@/core/texts/requirements';
import type { ColorName } from '@/core/theme';
import type { ActiveConnection } from '@/state/types/agentConnections';
import { FontIcon } from '@/ui/FontIcon';
import { Heading } from '@/ui/Heading';
import { Caption, P, PrimaryText } from '@/ui/Text';
import { faces } from '@/ui/fonts';
import { WhiteContainer } from '@/ui/page/containers';
import { createStyles, useTheme } from '@/ui/theme';
import { filterPassportRequirements, getProgressState } from '../requirements';
import type { ProgressState } from '../requirements';
import { details as texts } from '../screenTexts';

/**
 * Colours are kept as theme keys and looked up while rendering, because this table is built
 * outside the component, where `useTheme` can't be called.
 */
type Variant = { icon: IconName; background: ColorName; foreground: ColorName };

const done: Variant = { icon: 'rt-tick', background: 'greenLimeLight', foreground: 'successText' };
/**
 * The `Record` type demands an entry for each `ProgressState`, so a new state doesn't compile
 * until it has a look here.
 */
const variants: Record<ProgressState, Variant> = {
  NOT_STARTED: { icon: 'icon-play', background: 'primaryBgLighten', foreground: 'textColor' },
  IN_PROGRESS: { icon: 'rt-clock-fill', background: 'primaryVeryLight', foreground: 'primaryText' },
  RENT_READY: done,
  COMPLETE: done,
};

const useStyles = createStyles(() => ({
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 20,
  },
  open: { paddingVertical: 16 },
}));

/** How far the Leasecard meets what this agent asks for, and what is still missing. */
export const Requirements = ({ connection }: { connection: ActiveConnection }) => {
  const styles = useStyles();
  const theme = useTheme();
  const file = useAppSelector((state) => state.connections.data.passportRequirements);
  // An absent flag counts as not self-certified.
  const selfCertified = useAppSelector((state) => state.auth.user.selfCertified === true);
  // The order of the result is the order of the names on screen. An empty result hides the white
  // container.
  const open = filterPassportRequirements(connection, file);
  // Needs the `open` list of this same connection, since its length is compared with the number of
  // sections the connection demands. With full referencing, a renter who isn't self-certified has
  // 4 + 2 = 6 sections; if 2 are open, the pill shows the clock and "In Progress".
  const progress = getProgressState(connection, open, selfCertified);
  const { icon, background, foreground } = variants[progress];
  return (
    <>
      <View style={styles.head}>
        <Heading level={2} as={PrimaryText} black>
          {texts.requirements}
        </Heading>
        <View style={[styles.pill, { backgroundColor: theme[background] }]}>
          <Caption style={[faces.medium, { color: theme[foreground] }]}>{texts.progressLabels[progress]}</Caption>
          <FontIcon name={icon} size={16} color={theme[foreground]} />
        </View>
      </View>
      {open.length > 0 && (
        <WhiteContainer hasPaddings style={styles.open}>
          <P small>{open.map(({ name }) => requirementsDetails[name]).join(', ')}</P>
        </WhiteContainer>
      )}
    </>
  );
};
