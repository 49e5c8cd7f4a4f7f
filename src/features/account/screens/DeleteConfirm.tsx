/*
 * Asks for the password once more and then deletes the account. While the request runs, a loading
 * dialog takes the place of the whole page; afterwards the page returns with the error text, if
 * there is one.
 */
import { useState } from 'react';
import { useAppDispatch } from '@/core/store';
import { Message } from '@/ui/Message';
import { PrimaryText } from '@/ui/Text';
import { Input } from '@/ui/forms/Input';
import { deleteAccount } from '../actions';
import { DeletionPage } from '../parts/DeletionPage';
import { LoadingDialog } from '../parts/LoadingDialog';
import { deleteConfirm as texts } from '../texts';

export default function DeleteConfirm() {
  const dispatch = useAppDispatch();
  // Kept here rather than in the input, which unmounts during the request, so the typed password
  // is still there after a failed attempt.
  const [password, setPassword] = useState('');
  const [error, setError] = useState('');
  const [isProcessing, setProcessing] = useState(false);

  const submit = async () => {
    setProcessing(true);
    // The action resolves to the text to show, so each attempt also replaces the message of the
    // one before.
    setError(await dispatch(deleteAccount(password)));
    setProcessing(false);
  };
  if (isProcessing) return <LoadingDialog />;

  const text = (
    <>
      {texts.textFirstPart} <PrimaryText dark>{texts.textBold}</PrimaryText> {texts.textLastPart}
    </>
  );
  return (
    <DeletionPage
      backPath="/delete-user"
      leaveText={texts.tertiaryBtnText}
      pageContent={{ title: texts.title, text }}
      button={{ testID: 'delete-btn', text: texts.btnText, disabled: !password, onPress: submit }}
    >
      <Input
        testID="delete-password"
        password
        isRequired
        label={texts.label}
        placeholder={texts.placeholder}
        autoComplete="current-password"
        mt={24}
        input={{ value: password, onChange: setPassword }}
      />
      <Message type="error" text={error} />
    </DeletionPage>
  );
}
