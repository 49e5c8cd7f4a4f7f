/*
 * Shows a document type's title and, where the type has them, a list of its requirements and a
 * help text. Help sets the link into the running sentence.
 */
import type { DocumentType } from '@/state/documents';
import { List } from '@/ui/lists/List';
import { Message, MessageText } from '@/ui/Message';
import { LinkText } from '@/ui/Text';

const Help = ({ full_text: text = '', link_name: link, link_url: url }: DocumentType) => {
  if (!link || !url) return <MessageText>{text}</MessageText>;
  // The text "See our guide for more" with the link name "our guide" splits into "See " and " for
  // more", and the link goes between them. If the name isn't in the text, the whole text comes
  // first and the link follows it.
  const [before, after] = text.split(link);
  return (
    <MessageText>
      {before}
      <LinkText small bold href={url}>
        {link}
      </LinkText>
      {after}
    </MessageText>
  );
};

/** What a document of this type must show. Nothing for a type that doesn't say. */
export const Requirements = ({ type }: { type: DocumentType }) => {
  const requirements = type.requirements?.map(({ requirement }) => requirement) ?? [];
  const hasDetails = requirements.length > 0 || Boolean(type.full_text);
  return (
    <Message text={type.title} mt={4} mb={20}>
      {hasDetails && (
        <>
          <List items={requirements} small primary mt={8} itemMarginBottom={4} />
          {type.full_text ? <Help {...type} /> : null}
        </>
      )}
    </Message>
  );
};
