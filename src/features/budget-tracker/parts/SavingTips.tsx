import { useState } from 'react';
import { View } from 'react-native';
import { push } from '@/core/navigation/actions';
import { openGenericURL } from '@/core/navigation/openUrl';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import type { BudgetSuggestion } from '@/state/budgetTracker';
import { FontIcon } from '@/ui/FontIcon';
import { Heading } from '@/ui/Heading';
import { LiveRegion } from '@/ui/LiveRegion';
import { P, Subtitle } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';
import { Entrance } from '@/ui/lists/Entrance';
import { cardFrame, createStyles, useTheme } from '@/ui/theme';
import { requestSuggestionRequest } from '../actions';
import { SUGGESTION_OPTIONS } from '../constants';
import { texts } from '../texts';
import { IconLink } from './pieces';
import { useRowStyles } from './styles';

const reactions = [
  { value: SUGGESTION_OPTIONS.DISLIKE, icon: 'thumbs_down', label: texts.lessLikeThis, thanks: texts.disliked },
  { value: SUGGESTION_OPTIONS.LIKE, icon: 'thumbs_up', label: texts.moreLikeThis, thanks: texts.liked },
] as const;

const useStyles = createStyles((theme) => ({
  card: cardFrame(theme),
  body: { alignItems: 'flex-start', gap: 4, paddingHorizontal: 16, paddingVertical: 12 },
  bar: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: theme.divider },
  half: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 48,
    padding: 8,
  },
  action: { flexShrink: 1, color: theme.primaryText },
  thanks: { flexShrink: 1 },
}));

const ReactionBar = ({ tip }: { tip: BudgetSuggestion }) => {
  const styles = useStyles();
  const theme = useTheme();
  const dispatch = useAppDispatch();
  const [reaction, setReaction] = useState(tip.reaction);
  const given = reactions.find(({ value }) => value === reaction);
  const react = (value: 'LIKE' | 'DISLIKE') => {
    setReaction(value);
    return dispatch(requestSuggestionRequest({ id: tip.id, reaction: value })).catch(() => setReaction(undefined));
  };
  return (
    <LiveRegion style={styles.bar}>
      {given ? (
        <View style={styles.half}>
          <P small style={styles.thanks}>
            {given.thanks}
          </P>
          <FontIcon name={given.icon} color={theme.grey} />
        </View>
      ) : (
        reactions.map(({ value, icon, label }) => (
          <Touchable key={value} label={label} onPress={() => react(value)} style={styles.half}>
            <FontIcon name={icon} color={theme.primaryText} />
            <P small bold style={styles.action}>
              {label}
            </P>
          </Touchable>
        ))
      )}
    </LiveRegion>
  );
};

export const SavingTips = () => {
  const styles = useStyles();
  const rows = useRowStyles();
  const dispatch = useAppDispatch();
  const tips = useAppSelector((state) => state.budgetTracker.budgetDetailSuggestions);
  const [opened, setOpened] = useState<BudgetSuggestion>();
  const close = () => setOpened(undefined);
  const learnMore = (tip: BudgetSuggestion) =>
    tip.link?.trim() ? openGenericURL(tip.link, (path) => dispatch(push(path))) : setOpened(tip);
  if (!tips.length) return null;
  return (
    <>
      <Heading level={2} as={Subtitle} bold>
        {texts.savingTips}
      </Heading>
      {tips.map((tip, index) => (
        <Entrance key={tip.id} order={index}>
          <View role="group" aria-label={tip.heading} style={styles.card}>
            <View style={styles.body}>
              <Heading level={3} as={P} bold style={rows.name}>
                {tip.heading}
              </Heading>
              <P small>{tip.shortDescription}</P>
              {typeof (tip.longDescription ?? tip.link) === 'string' && (
                <IconLink label={CTA.learnMore} onPress={() => learnMore(tip)} />
              )}
            </View>
            <ReactionBar tip={tip} />
          </View>
        </Entrance>
      ))}
      <ConfirmationDialog
        isVisible={Boolean(opened)}
        onRequestClose={close}
        title={opened?.heading}
        text={opened?.longDescription ?? undefined}
        withDivider
        buttons={[{ text: CTA.close, onPress: close }]}
      />
    </>
  );
};
