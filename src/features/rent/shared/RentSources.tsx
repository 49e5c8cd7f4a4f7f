import { formatValue } from '@/core/formatters';
import { push } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { frequency as periods } from '@/core/texts/frequency';
import type { RentItem } from '@/state/types/rentRecords';
import { SourceCard } from '@/ui/forms/rows/SourceCard';
import { detailsPath } from '../paths';
import { rentList as texts } from '../texts';

type Props = {
  items: readonly RentItem[];
  onAddPress: () => unknown;
  /** Replaces the default, which opens the item's page. */
  onSelect?: (id: string) => unknown;
  title?: string;
};

const describe = ({ amount, frequency }: RentItem) =>
  amount ? `${formatValue(amount, true)} ${periods[frequency as keyof typeof periods] ?? ''}`.trim() : undefined;

export const RentSources = ({ items, onAddPress, onSelect, title = texts.card.title }: Props) => {
  const dispatch = useAppDispatch();
  return (
    <SourceCard
      title={title}
      description={texts.card.description}
      btnTextInitial={CTA.add}
      btnText={CTA.addAnother}
      onAddBtnTestID="rent_add_button"
      onAddPress={onAddPress}
      sources={items.map((item) => ({
        id: item.id,
        title: item.name ?? '',
        description: describe(item),
        status: item.status,
        onPress: () => (onSelect ? onSelect(item.id) : dispatch(push(detailsPath(item.id)))),
      }))}
    />
  );
};
