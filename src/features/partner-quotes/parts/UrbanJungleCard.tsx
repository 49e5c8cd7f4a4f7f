/*
 * Shows one quote as a card with its tier, monthly price, cover rows, a glossary link and a button
 * that opens the purchase link. The functions in rules turn the policy's text amounts into a
 * number and labelled rows. Two analytics events, one on display and one on selection, share a
 * payload, so they can be matched by quote and position. The glossary itself belongs to the
 * parent, and the card just asks for it.
 */
import { View } from 'react-native';
import { formatPayment } from '@/core/formatters';
import { openURL } from '@/core/navigation/openUrl';
import { Analytics } from '@/core/services/analytics';
import { useOnMount } from '@/core/useOnMount';
import type { UrbanJunglePolicy } from '@/state/services';
import { Button } from '@/ui/Button';
import { Divider } from '@/ui/Divider';
import { Heading } from '@/ui/Heading';
import { LinkText, P, Subtitle, UppercaseTitle } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import { amountOf, coverRowsOf } from '../rules';
import { serviceUrbanJungle as texts } from '../texts';
import { Panel } from './QuotePage';

type Props = {
  policy: UrbanJunglePolicy;
  /** Its position in the list, from 1. */
  order: number;
  /**
   * Called without the policy, since the glossary is the same for every card.
   */
  onGlossary: () => void;
};

/**
 * The cover rows and the actions share the row style. The label's flex of 1 pushes the amount to
 * the right edge, and tabular figures have equal widths, so the amounts line up between rows.
 */
const useStyles = createStyles((theme) => ({
  card: { gap: 12 },
  head: { gap: 4 },
  price: { color: theme.primaryText },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: theme.primary },
  label: { flex: 1 },
  amount: { color: theme.black, fontVariant: ['tabular-nums'] },
  actions: { flexWrap: 'wrap', justifyContent: 'space-between' },
  button: { width: 'auto', minWidth: 130 },
}));

/** One contents insurance quote. */
export const UrbanJungleCard = ({ policy, order, onGlossary }: Props) => {
  const styles = useStyles();
  // Worked out once, so that the price shown and the price logged are the same number. The sign is
  // dropped: "-12.50" becomes 12.5.
  const price = amountOf(policy.quoteAmount);
  // A cover level without an entry in the texts gives no tier, and the heading is then left out.
  const tier = texts.policyTypes[policy.coverLevel];
  // The result of logEvent is discarded, so neither the display nor the link waits for the
  // logging.
  const log = (event: string) =>
    void Analytics.logEvent(event, {
      partner_id: 'urban_jungle',
      product_id: 'urban_jungle-contents_insurance',
      location: 'partner_uj-quote_list',
      quote_id: policy.id,
      price,
      order,
    });
  // Tied to mounting, so a new render, such as the one when the glossary opens, does not count the
  // quote as displayed again.
  useOnMount(() => log('quoteDisplayed'));
  // The visit is logged first, before the user is handed over to the purchase link.
  const select = () => {
    log('outboundAffiliateVisit');
    openURL(policy.purchaseLink);
  };

  return (
    <Panel style={styles.card}>
      <View style={styles.head}>
        {tier ? (
          <Heading level={2} as={UppercaseTitle}>
            {tier}
          </Heading>
        ) : null}
        <Subtitle bold style={styles.price}>
          {formatPayment({ amount: price, digits: true })}
          {texts.perMonth}
        </Subtitle>
      </View>
      <Divider />
      {coverRowsOf(policy).map(({ label, value }) => (
        <View key={label} style={styles.row}>
          <View style={styles.dot} />
          <P small style={styles.label}>
            {label}
          </P>
          <P style={styles.amount}>{value}</P>
        </View>
      ))}
      <Divider />
      <View style={[styles.row, styles.actions]}>
        <LinkText onPress={onGlossary}>{texts.glossary}</LinkText>
        <Button
          text={texts.selectPolicy}
          height="medium"
          fontSize={14}
          shouldGrow={false}
          onPress={select}
          style={styles.button}
        />
      </View>
    </Panel>
  );
};
