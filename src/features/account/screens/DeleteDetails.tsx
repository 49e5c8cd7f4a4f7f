/*
 * Explains what deletion means and collects the reason before the password step. The reason and
 * note live in the store under `deleteForm`, where `DeleteUserForm` and this page share them; the
 * page reads them to decide whether the button is enabled. Pressing it deletes nothing yet, but
 * opens the confirmation page. A legal document opens in place of this page, without a change of
 * route.
 */
import { useState } from 'react';
import { View } from 'react-native';
import picture from '@/assets/pictures/delete-user/delete-education.png';
import { selectFieldValue } from '@/core/forms/forms';
import { push } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { RedirectToTermsAndPrivacy } from '@/features/legal/shared/RedirectToTermsAndPrivacy';
import type { LegalDocument } from '@/features/legal/shared/RedirectToTermsAndPrivacy';
import { Heading } from '@/ui/Heading';
import { LinkText, P, PrimaryText } from '@/ui/Text';
import { List } from '@/ui/lists/List';
import { FootPicture } from '@/ui/page/FootPicture';
import { createStyles } from '@/ui/theme';
import { deleteForm, validate } from '../deleteForm';
import { DeleteUserForm } from '../parts/DeleteUserForm';
import { DeletionPage } from '../parts/DeletionPage';
import { deleteDetails as texts } from '../texts';

const useStyles = createStyles((theme) => ({
  notice: { color: theme.primaryText },
  link: { fontSize: 18, lineHeight: 21 },
  terms: { gap: 20, marginTop: 20 },
}));

/**
 * Builds one sentence with two links inside it. It only reports which document was pressed; the
 * page holds that choice, since it has to replace itself with the document.
 */
const Notice = ({ onOpen }: { onOpen: (type: LegalDocument) => void }) => {
  const { firstPart, linkTerms, and, linkPrivacy, lastPart } = texts.message;
  const link = (type: LegalDocument, text: string) => (
    <LinkText small bold onPress={() => onOpen(type)}>
      {text}
    </LinkText>
  );
  return (
    <P small style={useStyles().notice}>
      {firstPart} {link('terms', linkTerms)} {and} {link('privacy', linkPrivacy)} {lastPart}
    </P>
  );
};

/** The consequences of deleting the account, and the renter's reason. */
export default function DeleteDetails() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  // Undefined means that the page itself shows; a value means that this document covers it.
  const [legalDocument, setLegalDocument] = useState<LegalDocument>();
  // Because the answers are in the store and not in this component, they outlast the switch to a
  // legal document and back.
  const reason = useAppSelector((state) => selectFieldValue(state, deleteForm, 'reason'));
  // Uses the form's own validation, so the button and the field can't disagree about when a note
  // is needed. Reducing the result to a boolean lets the selector compare equal between
  // keystrokes: the page renders again when the answer flips, not for each letter.
  const lacksNote = useAppSelector((state) =>
    Boolean(validate({ reason, note: selectFieldValue(state, deleteForm, 'note') }).note),
  );

  // Must stay below the hooks above, which React needs to run in the same order on each render.
  if (legalDocument)
    return <RedirectToTermsAndPrivacy type={legalDocument} handleClose={() => setLegalDocument(undefined)} />;

  const text = (
    <>
      {texts.text}{' '}
      <LinkText href="/help" style={styles.link}>
        {texts.textLink}
      </LinkText>
      .
    </>
  );
  return (
    <DeletionPage
      backPath="/account/settings"
      backText={texts.backText}
      leaveText={texts.tertiaryBtnText}
      pageContent={{ title: texts.title, text }}
      message={{ type: 'info', bold: false, text: <Notice onOpen={setLegalDocument} /> }}
      withPaddingBottom={false}
      button={{
        testID: 'delete-btn',
        text: texts.btnText,
        disabled: !reason || lacksNote,
        // The reason is not passed along, as it stays in the store.
        onPress: () => dispatch(push('/delete-user/confirm')),
      }}
    >
      <View style={styles.terms}>
        <P>{texts.description}</P>
        <View>
          <Heading level={2} as={PrimaryText} dark>
            {texts.listTitle}
          </Heading>
          <List items={texts.list} small={false} dark />
        </View>
      </View>
      <DeleteUserForm reason={reason} />
      <FootPicture source={picture} height={280} />
    </DeletionPage>
  );
}
