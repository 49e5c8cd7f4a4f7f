/*
 * Shows one reference with its timeline, and lets the renter delete it. The hook loads the
 * reference with its history; the heading is built from the reference, while the cards come from
 * the history in the store slice of the same kind. The cards' titles depend on their position, so
 * the history has to be drawn in stored order, neither sorted nor filtered first. Deletion lives
 * in the footer, behind a confirmation.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { backTo } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { StepFormButton } from '@/ui/Button';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';
import { Divider } from '@/ui/Divider';
import { Heading } from '@/ui/Heading';
import { Page } from '@/ui/page/Page';
import { PageFooter } from '@/ui/page/PageFooter';
import { P } from '@/ui/Text';
import { TouchableIcon } from '@/ui/TouchableIcon';
import { removeReference } from '../actions';
import { getReferenceWithHistory } from '../actions';
import { sliceOf } from '../kind';
import type { Kind } from '../kind';
import { ReferenceInfoCard } from '../parts/ReferenceInfoCard';
import { StepContent } from '../parts/StepContent';
import { TitledPage } from '../parts/TitledPage';
import { useReference } from '../parts/useReference';
import { listPath } from '../paths';
import { cardText, startOf, summaryOf } from '../summary';
import { detail as texts, kinds } from '../texts';

const styles = StyleSheet.create({
  summary: { gap: 4, paddingVertical: 24 },
  timeline: { paddingBottom: 32 },
  done: { flex: 1 },
});

/**
 * Holds the dialog's open state itself, so opening or closing it does not render the timeline
 * again. The trash icon only opens the dialog; the request starts from its confirm button.
 */
const Footer = ({ kind, id }: { kind: Kind; id: string }) => {
  const dispatch = useAppDispatch();
  const [isDialogOpen, setDialogOpen] = useState(false);
  const close = () => setDialogOpen(false);
  // The dialog closes whether the deletion succeeds or fails, because finally runs in both cases.
  const remove = () => dispatch(removeReference(kind, id)).finally(close);
  return (
    <PageFooter>
      <View testID="reference-delete-address">
        <TouchableIcon icon="trash" size={24} ph={10} pv={10} label={CTA.delete} onPress={() => setDialogOpen(true)} />
      </View>
      <View style={styles.done}>
        <StepFormButton
          text={CTA.done}
          testID="reference-done-button"
          onPress={() => dispatch(backTo(listPath[kind]))}
        />
      </View>
      <ConfirmationDialog
        isVisible={isDialogOpen}
        onRequestClose={close}
        title={texts.deleteTitle}
        withDivider
        buttons={[
          { text: texts.deleteIt, testID: 'delete-reference-button', onPress: remove },
          { text: CTA.cancel, type: 'tertiary', testID: 'cancel-reference-button', onPress: close },
        ]}
      />
    </PageFooter>
  );
};

export default function ReferenceInfo() {
  // Both reference and the history below are read on the first render, before loading ends, since
  // the children of TitledPage are built regardless of its state. They must therefore start as an
  // object and an array, not as undefined.
  const { kind, id, page, reference } = useReference(getReferenceWithHistory);
  const history = useAppSelector((state) => state[sliceOf[kind]].referenceHistory);
  const { title, subtitle } = summaryOf(kind, reference);
  // An empty string when no start date is known, in which case the line is left out.
  const start = startOf(reference);
  return (
    <TitledPage title={kinds[kind].pageTitle} closeTo={listPath[kind]} page={page}>
      <Page scrollable>
        <View style={styles.summary}>
          <Heading level={1} bold testID="employer-company-name">
            {title}
          </Heading>
          <P small testID="salary-per-period">
            {subtitle}
          </P>
          {start ? (
            <P small testID="start-date">
              {start}
            </P>
          ) : null}
        </View>
        <Divider />
        <View style={styles.timeline}>
          {history.map((entry, index) => {
            // Shared by the card and its content, so that both agree on which entry is the last:
            // with three entries, that is index 2.
            const step = { entry, isLast: index === history.length - 1 };
            return (
              <ReferenceInfoCard key={index} {...step} title={cardText(entry, index)}>
                <StepContent {...step} kind={kind} id={id} currentEmail={reference.referee?.email} />
              </ReferenceInfoCard>
            );
          })}
        </View>
      </Page>
      <Footer kind={kind} id={id} />
    </TitledPage>
  );
}
