/*
 * Renders each block as a heading with optional text and list, and a border below all but the
 * last: of three blocks, the first two get one.
 */
import { Heading } from '@/ui/Heading';
import { P, PrimaryText } from '@/ui/Text';
import { List } from '@/ui/lists/List';
import { ContentContainer } from '@/ui/page/containers';

/**
 * Titles serve as keys, so they must differ within `blocks`.
 */
type Props = { blocks: { title: string; text?: string; items?: string[] }[]; level: 2 | 3 };

/** Short explanations under headings, with lines between them. */
export const TextBlocks = ({ blocks, level }: Props) =>
  blocks.map(({ title, text, items }, index) => (
    <ContentContainer key={title} smallPadding hasBorderBottom={index < blocks.length - 1}>
      <Heading level={level} as={PrimaryText} dark>
        {title}
      </Heading>
      {text ? <P small>{text}</P> : null}
      <List items={items} />
    </ContentContainer>
  ));
