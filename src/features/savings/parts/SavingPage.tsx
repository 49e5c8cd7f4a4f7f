import { useState } from 'react';
import { View } from 'react-native';
import { approveStatuses } from '@/core/domain/statuses';
import { verificationTypes } from '@/core/domain/successPages';
import { Form } from '@/core/forms/Form';
import { formName } from '@/core/forms/forms';
import { replace } from '@/core/navigation/actions';
import { makeQuery } from '@/core/navigation/query';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { savingTypesRadios } from '@/core/texts/options';
import { checkAmount } from '@/core/validation/amountValidation';
import { EvidenceFooter } from '@/features/evidence/shared/EvidenceFooter';
import { amountTextOf, hasAmount, ItemAmount } from '@/features/evidence/shared/ItemAmount';
import { FormTitle } from '@/features/evidence/shared/ItemVerification';
import { MessageCard } from '@/features/evidence/shared/MessageCard';
import { editIcon, problemMessage } from '@/features/evidence/shared/rules';
import { hasOtherDrafts } from '@/features/evidence/shared/section';
import type { Evidence } from '@/features/evidence/shared/useEvidence';
import { useWarnModal, WarnDialog } from '@/features/evidence/shared/useWarnModal';
import type { Warning } from '@/features/evidence/shared/useWarnModal';
import type { SavingsItem } from '@/state/savings';
import { Divider } from '@/ui/Divider';
import type { StepHeaderProps } from '@/ui/headers/StepHeader';
import { StepPage } from '@/ui/page/StepPage';
import { PrivateSecure } from '@/ui/PrivateSecure';
import { savingsDetails as texts, savingsDialog } from '../texts';
import { SavingsDialog } from './SavingsDialog';
import { SavingsVerify } from './SavingsVerify';

type Values = { amount?: string };
type Props = { item: SavingsItem; evidence: Evidence<'savings'>; leave: () => unknown };

const form = formName<Values>('savingsData');

/** The amount, saved as it is typed. Submitting this form submits the saving. */
const AmountForm = ({ item, evidence, leave, warning }: Props & { warning: Warning }) => {
  const dispatch = useAppDispatch();
  const isAnotherDue = useAppSelector((state) => hasOtherDrafts(state.savings.items, item.id));
  // Taken once: a save's response must not replace what has been typed since.
  const [initial] = useState({ amount: amountTextOf(item) });
  const save = ({ amount }: Values) =>
    evidence.saveDetails(checkAmount(amount) ? undefined : { amount: Number(amount) });
  const goOn = (status: string) => {
    const verificationType = status === 'AUTO_VERIFIED' ? verificationTypes.BANK : verificationTypes.MANUAL;
    return isAnotherDue ? leave() : dispatch(replace(`/success/savings${makeQuery({ verificationType })}`));
  };
  return (
    <Form name={form} isAutosaved initial={initial} onSubmit={evidence.submit} onSuccess={goOn}>
      <View style={{ gap: 12, marginBottom: 12 }}>
        <FormTitle>{texts.formTitle}</FormTitle>
        <ItemAmount label={texts.amount} testID="saving_salary" onFocus={warning.checkForWarning()} onEdit={save} />
      </View>
    </Form>
  );
};

/** A loaded saving: its amount, its evidence, and the footer that deletes or submits it. */
export const SavingPage = ({ header, ...props }: Props & { header: StepHeaderProps }) => {
  const { item, evidence, leave } = props;
  const { id, name = '', type, status } = item;
  const warning = useWarnModal(status);
  const [isEditing, setEditing] = useState(false);
  return (
    <StepPage
      whiteBackground
      header={header}
      pageContent={{
        title: name,
        titleTestID: 'saving_name',
        documentTitle: savingsDialog.title,
        subTitle: type && savingTypesRadios.options[type],
        subTitleTestID: 'saving_type',
        ...editIcon(
          'saving_edit',
          warning.checkForWarning(() => setEditing(true)),
        ),
      }}
      message={problemMessage('savings', item) ?? (hasAmount(item) ? undefined : { text: texts.message })}
      preFooter={<PrivateSecure withShadow={false} />}
      pageFooter={
        <EvidenceFooter evidence={evidence} form={form} canSubmit={Boolean(item.readyForSubmit)} onDeleted={leave} />
      }
    >
      <MessageCard messages={item.messageHistory} />
      <Divider mt={18} mb={22} />
      <AmountForm {...props} warning={warning} />
      {/* A new type starts the evidence afresh. */}
      {hasAmount(item) && <SavingsVerify key={type} item={item} evidence={evidence} warning={warning} />}
      <WarnDialog kind="savings" warning={warning} />
      <SavingsDialog
        type="edit"
        isVisible={isEditing}
        toggleModal={() => setEditing(false)}
        initialValues={{ id, name, type }}
        hasWarning={approveStatuses.includes(status ?? '')}
        onSaved={evidence.reload}
      />
    </StepPage>
  );
};
