import { useState } from 'react';
import picture from '@/assets/pictures/empty/savings.png';
import { formatValue } from '@/core/formatters';
import { push } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { EmptyPicture } from '@/features/evidence/shared/EmptyPicture';
import { listedStatus, useLeasecardHeader } from '@/features/evidence/shared/section';
import { listOf } from '@/state/helpers/itemsById';
import { SourceCard } from '@/ui/forms/rows/SourceCard';
import { StepPage } from '@/ui/page/StepPage';
import { SavingsDialog } from '../parts/SavingsDialog';
import { detailsPath } from '../paths';
import { savingsList as texts } from '../texts';

const newSaving = { type: 'CURRENT_ACCOUNT' } as const;

export default function SavingsList() {
  const dispatch = useAppDispatch();
  const items = listOf(useAppSelector((state) => state.savings.items));
  const isSelfCertified = useAppSelector((state) => state.auth.user.selfCertified);
  const [isAdding, setAdding] = useState(false);
  const open = (id: string) => dispatch(push(detailsPath(id)));
  return (
    <StepPage
      header={useLeasecardHeader()}
      pageContent={{
        title: texts.title,
        onIconPress: () =>
          dispatch(push('/education/savings', { logEvent: 'lcSavingsWalkthruShown', isRedirect: true })),
      }}
      message={items.length === 0 ? { text: texts.message } : undefined}
    >
      <SourceCard
        {...texts.card}
        btnTextInitial={CTA.add}
        btnText={CTA.addAnother}
        onAddBtnTestID="savings_add_button"
        onAddPress={() => setAdding(true)}
        sources={items.map(({ id, name = '', amount, status }) => ({
          id,
          title: name,
          description: amount ? formatValue(amount, true) : undefined,
          status: listedStatus(status, isSelfCertified),
          onPress: () => open(id),
        }))}
        style={{ marginTop: 20 }}
      />
      {items.length === 0 && <EmptyPicture source={picture} />}
      <SavingsDialog
        isVisible={isAdding}
        toggleModal={() => setAdding(false)}
        initialValues={newSaving}
        onSaved={open}
      />
    </StepPage>
  );
}
