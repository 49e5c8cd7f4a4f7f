/*
 * Supplies the building blocks that the deposit-free pages share: spaced sections, labelled facts,
 * rows of amounts, a header and a help button. The pieces nest, with `Sections` around `Section`
 * and facts or rows inside. They keep no state, and the two that navigate do it through router
 * actions.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { goBack, push } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { Button } from '@/ui/Button';
import { ConnectedDialogHeader } from '@/ui/headers/DialogHeader';
import { Heading } from '@/ui/Heading';
import { P, PrimaryText } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import { SERVICES_PATH } from '../paths';

const useStyles = createStyles((theme) => ({
  section: { gap: 12 },
  fact: { flexShrink: 1, gap: 4, alignItems: 'flex-start' },
  end: { alignItems: 'flex-end', marginLeft: 'auto' },
  amountRow: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: 16 },
  amount: { flexShrink: 0, color: theme.black, fontVariant: ['tabular-nums'] },
  column: { gap: 28, paddingBottom: 12 },
}));

/** The sections of a page, evenly spaced. */
export const Sections = ({ children }: { children: ReactNode }) => <View style={useStyles().column}>{children}</View>;

/**
 * The title is a level 2 heading that is drawn as `PrimaryText`, so its look and its place in the
 * page's outline are set apart.
 */
export const Section = ({ title, children }: { title: string; children: ReactNode }) => {
  const styles = useStyles();
  return (
    <View style={styles.section}>
      <Heading level={2} as={PrimaryText} black>
        {title}
      </Heading>
      {children}
    </View>
  );
};

type FactProps = { label: string; value?: string; isAtEnd?: boolean; children?: ReactNode };

/** A label above its value. */
export const Fact = ({ label, value, isAtEnd, children }: FactProps) => {
  // An undefined or empty `value` adds no text element, so a caller can pass just children. With
  // `isAtEnd`, the automatic left margin pushes the fact to the right even when it has wrapped
  // onto a row of its own.
  const styles = useStyles();
  return (
    <View style={[styles.fact, isAtEnd && styles.end]}>
      <P small>{label}</P>
      {value ? <PrimaryText black>{value}</PrimaryText> : null}
      {children}
    </View>
  );
};

export const AmountRow = ({ label, amount }: { label: string; amount: string }) => {
  // The amount comes already formatted. It never shrinks, so a long label gives way first, and its
  // equal-width digits line up from row to row.
  const styles = useStyles();
  return (
    <View style={styles.amountRow}>
      <P small>{label}</P>
      <P bold style={styles.amount}>
        {amount}
      </P>
    </View>
  );
};

/** The header of a page that only explains something. */
export const InfoHeader = ({ title }: { title: string }) => (
  <ConnectedDialogHeader title={title} options={{ onClose: () => goBack(1, SERVICES_PATH) }} />
);

export const HelpButton = ({ text }: { text: string }) => {
  const dispatch = useAppDispatch();
  return <Button type="tertiary" text={text} onPress={() => dispatch(push('/help'))} />;
};
