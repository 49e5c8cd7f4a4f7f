import { useState } from 'react';
import { View } from 'react-native';
import { DD_MMM_YYYY, formatDate } from '@/core/dates';
import { counted } from '@/core/formatters';
import { CTA } from '@/core/texts/CTA';
import type { VerifiableItem } from '@/state/types/rentRecords';
import { FullpageDialog } from '@/ui/dialogs/FullpageDialog';
import { SourceCard } from '@/ui/forms/rows/SourceCard';
import { Heading } from '@/ui/Heading';
import { CardContainer } from '@/ui/page/containers';
import { Caption, P } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import { messageBlock as texts } from '../texts';

type Messages = NonNullable<VerifiableItem['messageHistory']>;

const useStyles = createStyles(() => ({
  card: { marginTop: 20, marginBottom: 0 },
  history: { flexGrow: 1 },
  heading: { marginBottom: 24, fontSize: 30 },
  message: { gap: 5, padding: 15 },
}));

const MessageHistory = ({ messages }: { messages: Messages }) => {
  const styles = useStyles();
  return (
    <View style={styles.history}>
      <Heading level={2} bold style={styles.heading}>
        {texts.messageHistory}
      </Heading>
      {messages.map(({ createdAt, message }, index) => (
        <CardContainer key={index} style={styles.message}>
          <P black>{texts.fromTeam}</P>
          {createdAt ? <Caption>{`${texts.received} ${formatDate(createdAt, DD_MMM_YYYY)}`}</Caption> : null}
          <P small>{message}</P>
        </CardContainer>
      ))}
    </View>
  );
};

/** The referencing team's messages on an item: their number, and a dialog with them all. Nothing without any. */
export const MessageCard = ({ messages }: { messages?: Messages }) => {
  const styles = useStyles();
  const [isOpen, setOpen] = useState(false);
  if (!messages?.length) return null;
  return (
    <>
      <SourceCard
        title={texts.title}
        description={counted(messages.length, texts.message, texts.messages)}
        btnTextInitial={CTA.view}
        onAddPress={() => setOpen(true)}
        style={styles.card}
      />
      <FullpageDialog
        label={texts.messageHistory}
        isVisible={isOpen}
        onClose={() => setOpen(false)}
        noBorder
        withoutPaddingTop
        content={<MessageHistory messages={messages} />}
      />
    </>
  );
};
