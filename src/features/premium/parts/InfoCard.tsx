import { useState } from 'react';
import { EmptyLine, ExpandableRow, Row, RowCard } from './rows';
import { ToneIcon } from './tones';
import type { Tone } from './tones';

type Props<Item> = {
  /** The number of rows is appended. */
  title: string;
  tone: Tone;
  contentList: readonly Item[];
  /** Shown in place of an empty list. */
  placeholder?: string;
  isInitiallyOpen?: boolean;
  /** Makes the rows pressable. */
  onPress?: (item: Item) => unknown;
};

/** An expandable list of credit insights or finance flags. */
export const InfoCard = <Item extends { title: string; content: string }>(props: Props<Item>) => {
  const { title, tone, contentList, placeholder, isInitiallyOpen = false, onPress } = props;
  const [isOpen, setOpen] = useState(isInitiallyOpen);
  return (
    <RowCard>
      <ExpandableRow
        testID="inside-header-card"
        title={`${title} (${contentList.length})`}
        start={<ToneIcon tone={tone} />}
        isOpen={isOpen}
        onToggle={() => setOpen(!isOpen)}
      >
        {contentList.map((item, index) => (
          <Row
            key={index}
            testID="inside-card"
            title={item.title}
            text={item.content}
            onPress={onPress && (() => onPress(item))}
          />
        ))}
        {!contentList.length && placeholder ? <EmptyLine text={placeholder} /> : null}
      </ExpandableRow>
    </RowCard>
  );
};
