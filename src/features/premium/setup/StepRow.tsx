/*
 * Draws one row of the set-up hub from a step and its state. The state picks the tone, the pill's
 * text and any extra control, while `pathOf` decides whether the row is a link. The row holds no
 * state of its own: checking again dispatches a new status request, and the row changes when its
 * parent passes a new `state`.
 */
import { View } from 'react-native';
import type { IconName } from '@/assets/icons/glyphs';
import { useAppDispatch } from '@/core/store';
import { getDovrelPremStatusApi } from '@/state/shared/premium/actions';
import { Button } from '@/ui/Button';
import { LinkText, P } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';
import { Row } from '../parts/rows';
import { ToneIcon, tones } from '../parts/tones';
import type { Tone } from '../parts/tones';
import { pathOf } from './rules';
import type { Step, StepState } from './rules';
import { hub as texts } from './texts';

/**
 * The icon for a state that brings none of its own. `StepRow` indexes this by `Step`, so a new
 * step needs an entry here.
 */
const stepIcons = { idVerification: 'nav-personal', bankConnection: 'bank', creditCheck: 'icons-speedometer' } as const;

/**
 * `open` and `started` leave out the icon on purpose, so that the step's own shows. The `Record`
 * type makes a new `StepState` fail to compile until it has a variant.
 */
const variants: Record<StepState, { tone: Tone; icon?: IconName }> = {
  open: { tone: 'neutral' },
  started: { tone: 'neutral' },
  locked: { tone: 'neutral', icon: 'lock' },
  pending: { tone: 'warning', icon: 'clock' },
  done: { tone: 'good', icon: 'tick' },
  failed: { tone: 'watch', icon: 'error' },
  blocked: { tone: 'watch', icon: 'error' },
};

const useStyles = createStyles(() => ({
  foot: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10, marginTop: 6 },
  pill: { flexShrink: 1, paddingVertical: 3, paddingHorizontal: 10, borderRadius: 12 },
}));

export const StepRow = ({ step, state }: { step: Step; state: StepState }) => {
  const dispatch = useAppDispatch();
  const styles = useStyles();
  const theme = useTheme();
  // The default applies only where the variant has no icon: an open `creditCheck` gets
  // 'icons-speedometer', a locked one gets 'lock'.
  const { tone, icon = stepIcons[step] } = variants[state];
  const { title, text } = texts.steps[step];
  // `label` joins the title, the text and the state, so the state is also part of what is read out
  // for the row.
  return (
    <Row
      testID={`step-${step}`}
      title={title}
      text={text}
      label={`${title}, ${text} ${texts.states[state]}`}
      start={<ToneIcon tone={tone} icon={icon} />}
      href={pathOf(step, state)}
    >
      <View style={styles.foot}>
        <View style={[styles.pill, { backgroundColor: theme[tones[tone].tint] }]}>
          <P small bold style={{ color: theme[tones[tone].foreground] }}>
            {texts.states[state]}
          </P>
        </View>
        {state === 'pending' && (
          <Button
            type="secondary"
            height="small"
            fontSize={14}
            shouldGrow={false}
            text={texts.checkAgain}
            onPress={() => dispatch(getDovrelPremStatusApi())}
          />
        )}
        {state === 'blocked' && <LinkText href="/help">{texts.getHelp}</LinkText>}
      </View>
    </Row>
  );
};
