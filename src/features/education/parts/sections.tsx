/*
 * Provides the building blocks for the body of a walkthrough page: titled sections, marked rows,
 * paragraphs and a row for images. A section spaces its children with `gap`, so the children need
 * no margins between them. Colours come from the theme, and `SectionItems` draws its rows with
 * `SectionItemText`, so single paragraphs and rows look the same.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { FontIcon } from '@/ui/FontIcon';
import { Heading } from '@/ui/Heading';
import { BicycletteTitle, P } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';

/**
 * `minWidth` keeps one-digit and two-digit numbers in a column as wide as the 24-point tick, so
 * the texts of the rows line up.
 */
const useStyles = createStyles((theme) => ({
  section: { gap: 12, paddingVertical: 24 },
  border: { borderBottomWidth: 1, borderBottomColor: theme.divider },
  title: { color: theme.black, fontSize: 20, lineHeight: 31 },
  items: { gap: 12 },
  item: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  number: { minWidth: 24, flexShrink: 0, color: theme.primaryText },
  text: { color: theme.blackLighter },
  images: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    paddingBottom: 24,
  },
}));

/**
 * The line under a section is on unless `border` is false, which screens pass for their last
 * section.
 */
type SectionProps = { title: string; border?: boolean; children: ReactNode };

/** A titled block of a walkthrough page. */
export const Section = ({ title, border = true, children }: SectionProps) => {
  const styles = useStyles();
  return (
    <View style={[styles.section, border && styles.border]}>
      <Heading level={2} as={BicycletteTitle} style={styles.title}>
        {title}
      </Heading>
      {children}
    </View>
  );
};

/** A paragraph, which may contain links. */
export const SectionItemText = ({ children }: { children: ReactNode }) => <P style={useStyles().text}>{children}</P>;

/** Rows that each start with their number or with a tick. */
export const SectionItems = ({ items, marker }: { items: string[]; marker: 'number' | 'tick' }) => {
  // Each text is also its row's key, so the texts in one list must differ. Numbers come from the
  // position, starting at 1, so reordering `items` renumbers them.
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View role="list" style={styles.items}>
      {items.map((item, index) => (
        <View key={item} role="listitem" style={styles.item}>
          {marker === 'tick' ? (
            <FontIcon name="tick" size={24} color={theme.primary} />
          ) : (
            <P bold align="center" style={styles.number}>
              {index + 1}
            </P>
          )}
          <SectionItemText>{item}</SectionItemText>
        </View>
      ))}
    </View>
  );
};

/**
 * Images that do not fit on one line wrap onto the next.
 */
export const ImagesWrapper = ({ children }: { children: ReactNode }) => (
  <View style={useStyles().images}>{children}</View>
);
