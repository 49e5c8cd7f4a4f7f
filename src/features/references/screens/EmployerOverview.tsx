/*
 * Lists the renter's employer references and decides whether a new one can be started. Two loads
 * run side by side: the references, which are read from the store, and the income sources, which
 * stay local to the screen. The page counts as loaded only when both are there, because the add
 * button needs the sources to choose between the next screen and a dialog that explains what is
 * missing.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAsync } from '@/core/api/useAsync';
import { useLoad } from '@/core/api/useLoad';
import { makeFullName } from '@/core/domain/fullName';
import { backTo, push, replace } from '@/core/navigation/actions';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { Income } from '@/state/shared/income/api';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';
import { SourceCard } from '@/ui/forms/rows/SourceCard';
import { Loadable } from '@/ui/loading/Loadable';
import { Skeleton } from '@/ui/loading/Skeleton';
import { Message } from '@/ui/Message';
import { StepPage } from '@/ui/page/StepPage';
import { LinkText, P } from '@/ui/Text';
import { getReferenceList } from '../actions';
import { EmploymentReferenceSource } from '../parts/EmploymentReferenceSource';
import { addEmployedIncome, openWalkthrough } from '../parts/links';
import { pathsOf } from '../paths';
import { statusMessageOf } from '../summary';
import { list, overview as texts } from '../texts';

const styles = StyleSheet.create({
  card: { marginTop: 20 },
  income: { alignItems: 'flex-start', gap: 4, marginTop: 20 },
});

export default function EmployerOverview() {
  const dispatch = useAppDispatch();
  const references = useLoad(getReferenceList, 'employer');
  const income = useAsync(Income.getSources);
  const items = useAppSelector((state) => state.employerReference.referenceList);
  const [isExplaining, setExplaining] = useState(false);

  // Merges both loads into one state for Loadable. An error of the reference list comes before one
  // of the income, and an empty string stands for no error.
  const page = {
    isLoading: references.isLoading || !income.value,
    error: references.error || (income.error ?? ''),
    // Runs both loads again, even if only one of them failed.
    onRetry: () => Promise.all([references.onRetry(), income.execute()]),
  };
  // An empty list until the income has arrived, so the lines below can run on the first render.
  const sources = income.value?.sources ?? [];
  // No sources at all means that the income section was not started; sources without EMPLOYED mean
  // that there is no employer to ask. With EMPLOYED among them the dialog is not opened by add.
  const dialog = sources.length ? texts.notProvideDialog : texts.noIncomeDialog;
  const close = () => setExplaining(false);
  const add = () =>
    sources.includes('EMPLOYED') ? dispatch(replace('/employer-reference/add-income')) : setExplaining(true);
  // Only the card gets the status in lower case, "pending" for PENDING. The message is looked up
  // from the item itself, as its table has upper-case keys.
  const rows = items.map((item) => ({
    id: item.id,
    title: item.companyName ?? '',
    description: makeFullName(item.referee ?? {}),
    status: item.status?.toLowerCase(),
    message: statusMessageOf('employer', item),
    onPress: () => dispatch(push(pathsOf('employer', item.id ?? '').detail)),
  }));

  return (
    <StepPage
      header={{ leftBtnText: texts.back, onLeftBtnPress: () => dispatch(backTo(LEASECARD_TAB)) }}
      pageContent={{
        title: texts.title,
        stretch: true,
        iconName: 'info',
        iconLabel: list.about,
        onIconPress: () => dispatch(openWalkthrough('employer')),
      }}
    >
      <Loadable {...page} waiting={<Skeleton shape="cards" count={1} />}>
        {rows.length === 0 && <Message text={texts.message} />}
        <SourceCard
          title={texts.references}
          description={list.notAddedYet}
          btnTextInitial={CTA.add}
          btnText={CTA.addAnother}
          onAddPress={add}
          sources={rows}
          component={EmploymentReferenceSource}
          style={styles.card}
        />
        <View style={styles.income}>
          <P small>{texts.noLonger}</P>
          <LinkText small onPress={() => dispatch(replace('/income'))}>
            {texts.linkText}
          </LinkText>
        </View>
      </Loadable>
      <ConfirmationDialog
        isVisible={isExplaining}
        onRequestClose={close}
        title={dialog.title}
        text={dialog.text}
        withDivider
        buttons={[
          { text: dialog.btnText, onPress: () => dispatch(addEmployedIncome()) },
          { text: CTA.cancel, type: 'tertiary', onPress: close },
        ]}
      />
    </StepPage>
  );
}
