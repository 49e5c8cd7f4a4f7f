/*
 * Draws a checklist task as a card: a checkbox, a title that leads to the offer's details, and a
 * footer for the partner. The tick and the press handlers come from useOfferRow, which gets the
 * same props, so this component holds no state of its own. The footer depends on CTA_button_link;
 * without one, the logo, the caption and the offer button are left out together.
 */
import { View } from 'react-native';
import { path } from '@/core/navigation/match';
import { Button } from '@/ui/Button';
import { Caption, P } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { Checkbox } from '@/ui/forms/Checkbox';
import { ArrowIcon } from '@/ui/forms/rows/ItemWrapper';
import { ContentPicture } from '@/ui/offers/ContentPicture';
import { cardFrame, createStyles, useTheme } from '@/ui/theme';
import { texts } from '../texts';
import { useOfferRow } from './useOfferRow';
import type { OfferProps } from './useOfferRow';

/**
 * backgroundColor stands after the cardFrame spread, so white wins over any background that the
 * frame might set.
 */
const useStyles = createStyles((theme) => ({
  card: {
    paddingHorizontal: 16,
    ...cardFrame(theme),
    backgroundColor: theme.white,
  },
  task: { flexDirection: 'row', alignItems: 'flex-start' },
  box: { width: 40 },
  link: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 55, paddingVertical: 12 },
  title: { flex: 1, color: theme.black },
  done: { color: theme.textColor, textDecorationLine: 'line-through' },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: theme.divider,
  },
  partner: { flexShrink: 1, gap: 4 },
}));

/** One task of the checklist, with its partner's offer. */
export const Offer = (props: OfferProps) => {
  const { offer } = props;
  // The empty default covers a missing description but not a null one, as destructuring defaults
  // apply to undefined alone. The title also labels the checkbox, and the partner's link when
  // there is no caption.
  const { short_description: title = '', logo_caption: caption } = offer;
  const styles = useStyles();
  const theme = useTheme();
  // isChecked from here, not props.isSelected, drives the checkbox and the crossed-out title, so
  // both change on the press, before the request ends.
  const row = useOfferRow(props);
  return (
    <View style={styles.card}>
      <View style={styles.task}>
        <View style={styles.box}>
          <Checkbox
            aria-label={title}
            labelBefore={false}
            noBorder
            input={{ value: row.isChecked, onChange: row.onCheck }}
          />
        </View>
        <Touchable
          label={texts.moreAbout(title)}
          href={path('/moving-in-checklist/:offerKey', { offerKey: offer.offer_key })}
          onPress={row.onDetailsPress}
          style={styles.link}
        >
          <P style={[styles.title, row.isChecked && styles.done]}>{title}</P>
          <ArrowIcon color={theme.primary} />
        </Touchable>
      </View>
      {offer.CTA_button_link ? (
        <View style={styles.footer}>
          <Touchable label={caption || title} onPress={row.onLogoPress} style={styles.partner}>
            {offer.logoUri ? <ContentPicture file={offer.logo} width={100} height={22} isAtStart /> : null}
            {caption ? <Caption>{caption}</Caption> : null}
          </Touchable>
          <Button height="small" fontSize={14} shouldGrow={false} text={texts.seeOffer} onPress={row.onOfferPress} />
        </View>
      ) : null}
    </View>
  );
};
