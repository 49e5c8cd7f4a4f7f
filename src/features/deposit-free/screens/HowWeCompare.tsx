/*
 * Lays out a price comparison of three products from the constant data in ../comparison. At normal
 * text size ColumnHeads is drawn once and RowSection sets the cells of a row side by side; with
 * large text the heads are dropped and each cell carries its product's name. Cells are matched to
 * products by position alone, so texts.products and the cells of every row must keep the same
 * order. Nothing is loaded here, and the one dispatch is the footer button's push to the insurance
 * page.
 */
import { Image, View } from 'react-native';
import logo from '@/assets/pictures/tab-header/dovrel.png';
import { push } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { constants } from '@/core/theme';
import { Button } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { FormPage } from '@/ui/page/FormPage';
import { Caption, P, Subtitle } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import { useWindowFit } from '@/ui/useWindowFit';
import { blocks, howWeCompare as texts, priceRows } from '../comparison';
import type { Row } from '../comparison';
import { AmountRow, InfoHeader, Section, Sections } from '../parts/layout';

/**
 * The negative margin on cells widens a row by constants.safeArea on both sides, so its rules and
 * white background reach past the text above it. The widths of the columns come from third: three
 * cells with flex 1 share the row equally, whatever their content.
 */
const useStyles = createStyles((theme) => ({
  block: { gap: 12 },
  row: { gap: 6 },
  cells: {
    marginHorizontal: -constants.safeArea,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: theme.divider,
    backgroundColor: theme.white,
  },
  table: { flexDirection: 'row' },
  cell: { alignItems: 'center', justifyContent: 'center', gap: 4, paddingVertical: 16, paddingHorizontal: 8 },
  third: { flex: 1 },
  middle: { borderLeftWidth: 1, borderRightWidth: 1, borderColor: theme.divider },
  ours: { color: theme.primaryText },
  logo: { width: 72, height: 24 },
  footnote: { flexDirection: 'row', gap: 8 },
  mark: { minWidth: 10 },
  footnoteText: { flex: 1 },
}));

/**
 * Takes the three names by position, in the order that RowSection uses when it looks up
 * texts.products[column]. Reordering the products without the cells would put prices under the
 * wrong name. The logo has an empty alt because the caption below it already gives the name.
 */
const ColumnHeads = () => {
  const styles = useStyles();
  const [ours, second, third] = texts.products;
  return (
    <View style={[styles.cells, styles.table]}>
      <View style={[styles.cell, styles.third]}>
        <Image source={logo} alt="" resizeMode="contain" style={styles.logo} />
        <Caption>{ours}</Caption>
      </View>
      <View style={[styles.cell, styles.third, styles.middle]}>
        <P bold align="center" black>
          {second}
        </P>
      </View>
      <View style={[styles.cell, styles.third]}>
        <P bold black>
          {third}
        </P>
        <Caption>{texts.classic}</Caption>
      </View>
    </View>
  );
};

/** A row of the table. Large text has no room for columns, so each product's cell is below the last, with its name. */
const RowSection = ({ title, cells, isAllEmphasised }: Row) => {
  const styles = useStyles();
  // Must agree with the check in HowWeCompare that shows ColumnHeads, which reads the same flag.
  // If the two differed, stacked cells would sit under column heads, or columns would have no
  // names.
  const isTable = !useWindowFit().hasLargeText;
  return (
    <View style={styles.row}>
      <P small bold black>
        {title}
      </P>
      <View style={[styles.cells, isTable && styles.table]}>
        {cells.map(({ value, note, mark = '' }, column) => {
          // Column 0 is the product that ColumnHeads shows with the logo, and it is emphasised in
          // every row. With isAllEmphasised the other columns get the same bold and colour.
          const bold = column === 0 || isAllEmphasised;
          const look = { bold, align: 'center', style: bold && styles.ours } as const;
          // The column heads have scrolled away, and screen readers never had them beside the cell.
          const label = [`${texts.products[column]}:`, value, note, mark].filter(Boolean).join(' ');
          // The mark follows the last text shown: value "10" with mark "*" and no note gives
          // "10*", while with the note "a week" the value stays "10" and the note becomes "a
          // week*". The group is one accessible element, so a screen reader speaks the label built
          // above instead of the separate texts. Flex and the middle borders apply in the table
          // layout alone, since stacked cells have no columns to divide.
          return (
            <View
              key={column}
              accessible
              role="group"
              aria-label={label}
              style={[styles.cell, isTable && styles.third, isTable && column === 1 && styles.middle]}
            >
              {!isTable && <Caption>{texts.products[column]}</Caption>}
              {value ? <P {...look}>{note ? value : value + mark}</P> : null}
              {note ? <Caption {...look}>{note + mark}</Caption> : null}
            </View>
          );
        })}
      </View>
    </View>
  );
};

/** A fixed example: nothing here depends on the renter's quote. */
export default function HowWeCompare() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  // Read here as well as in RowSection because the heads are drawn once for the whole table, not
  // once per row.
  const { hasLargeText } = useWindowFit();
  return (
    <>
      <InfoHeader title={texts.topbarText} />
      <FormPage
        title={texts.title}
        text={texts.pageDescription}
        hasBorderBottom={false}
        footer={<Button text={CTA.done} onPress={() => dispatch(push('/services/dfi/insurance'))} />}
      >
        <Sections>
          <Section title={texts.pageSubTitle}>
            {texts.basis.map(([label, amount]) => (
              <AmountRow key={label} label={label} amount={amount} />
            ))}
            {!hasLargeText && <ColumnHeads />}
            {priceRows.map((row) => (
              <RowSection key={row.title} {...row} />
            ))}
          </Section>
          {blocks.map(({ title, rows }) => (
            <View key={title} style={styles.block}>
              <Heading level={2} as={Subtitle} bold>
                {title}
              </Heading>
              {rows.map((row) => (
                <RowSection key={row.title} {...row} />
              ))}
            </View>
          ))}
          <View style={styles.block}>
            {texts.footnotes.map(([mark, text]) => (
              <View key={mark} style={styles.footnote}>
                <Caption style={styles.mark}>{mark}</Caption>
                <Caption style={styles.footnoteText}>{text}</Caption>
              </View>
            ))}
          </View>
        </Sections>
      </FormPage>
    </>
  );
}
