/*
 * Lets the user pick an income source from a full-page list and shows the pick as a field. The
 * value itself lives in the form, reached through the input prop; only whether the list is open is
 * kept here. A press on the field opens the list, and a press on an option reports the source to
 * the form and closes the list again.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { IconName } from '@/assets/icons/glyphs';
import type { ControlInput, ControlMeta } from '@/core/forms/Form';
import { getRadioOptions } from '@/core/radioOptions';
import type { IncomeSource } from '@/state/incomeDetails';
import { FullpageDialog } from '@/ui/dialogs/FullpageDialog';
import { FontIcon } from '@/ui/FontIcon';
import { ArrowIcon } from '@/ui/forms/rows/ItemWrapper';
import { Heading } from '@/ui/Heading';
import { Message } from '@/ui/Message';
import { P, PrimaryText } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';
import { Touchable } from '@/ui/Touchable';
import { addIncome as texts, descriptions, sources } from '../texts';
import { HelpText } from './HelpText';

/**
 * Typed by source, so adding a source to the type fails to compile until it has an icon here.
 */
const icons: Record<IncomeSource, IconName> = {
  EMPLOYED: 'work',
  SELF_EMPLOYED: 'user',
  STUDENT: 'institution',
  RETIRED: 'piggybank',
  BENEFITS: 'payments',
  OTHER: 'income',
};

const useStyles = createStyles((theme) => ({
  field: {
    gap: 4,
    marginTop: 24,
    marginBottom: 16,
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: theme.fieldLine,
  },
  value: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  grey: { color: theme.textColor },
  page: { flexGrow: 1, gap: 8 },
  option: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingVertical: 14 },
  line: { borderTopWidth: 1, borderColor: theme.divider },
  textBlock: { flex: 1, gap: 2 },
}));

/**
 * Shown both on the page above the picker and inside the list of options, so it is exported and
 * has no state.
 */
export const SourceHelp = () => (
  <Message bold={false} text={<HelpText before={texts.message} link={texts.linkText} />} />
);

/**
 * Builds the rows from the source texts, in the order getRadioOptions returns them, and reports
 * the chosen value without knowing about the form or the dialog.
 */
const Options = ({ onChoose }: { onChoose: (source: IncomeSource) => void }) => {
  const styles = useStyles();
  const theme = useTheme();
  // Each row is a single touch target, so its label joins name and description for screen readers.
  // The test ID comes from the value: 'SELF_EMPLOYED' becomes 'income-source-self-employed'. Only
  // the first underscore is replaced, which is enough while no source has more than one. The line
  // is drawn above every row but the first, so it only separates rows.
  return (
    <View style={styles.page}>
      <Heading level={2} bold>
        {texts.sourceLabel}
      </Heading>
      <P>{texts.sourcesText}</P>
      <SourceHelp />
      <View>
        {getRadioOptions(sources).map(({ value, label }, index) => (
          <Touchable
            key={value}
            label={`${label} ${descriptions[value]}`}
            testID={`income-source-${value.toLowerCase().replace('_', '-')}`}
            onPress={() => onChoose(value)}
            style={[styles.option, index > 0 && styles.line]}
          >
            <FontIcon name={icons[value]} size={26} color={theme.primary} />
            <View style={styles.textBlock}>
              <PrimaryText black>{label}</PrimaryText>
              <P small>{descriptions[value]}</P>
            </View>
            <ArrowIcon />
          </Touchable>
        ))}
      </View>
    </View>
  );
};

type Props = { input: ControlInput<IncomeSource>; meta?: ControlMeta; isFixed?: boolean };

/** The control for the income's source: it shows the choice, and opens a page of options. */
export const IncomeSourcePicker = ({ input, meta, isFixed }: Props) => {
  const styles = useStyles();
  const theme = useTheme();
  const [isOpen, setOpen] = useState(false);
  // Falls back to the prompt while there is no value. The same text is used for display and for
  // the accessible label, so the two agree.
  const chosen = input.value ? sources[input.value] : texts.chooseIncomeType;
  // Closing the dialog by its own means skips this function, so the earlier value stays.
  const choose = (source: IncomeSource) => {
    input.onChange(source);
    setOpen(false);
  };
  // A fixed source can't be pressed and loses its arrow, but its value is still shown. While the
  // form is locked, the field is marked as busy instead.
  return (
    <>
      <Touchable
        label={`${texts.sourceLabel}* ${chosen}`}
        testID="choose-income-type"
        disabled={isFixed}
        isBusy={meta?.isLocked}
        onPress={() => setOpen(true)}
        style={styles.field}
      >
        <P small>{`${texts.sourceLabel}*`}</P>
        <View style={styles.value}>
          <PrimaryText black={Boolean(input.value)} style={!input.value && styles.grey}>
            {chosen}
          </PrimaryText>
          {!isFixed && <FontIcon name="down-dir" size={16} color={theme.greyLight} />}
        </View>
      </Touchable>
      <FullpageDialog
        label={texts.sourceLabel}
        isVisible={isOpen}
        onClose={() => setOpen(false)}
        noBorder
        withoutPaddingTop
        content={<Options onChoose={choose} />}
      />
    </>
  );
};
