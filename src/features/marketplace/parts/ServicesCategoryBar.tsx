import { View } from 'react-native';
import type { MarketCategory } from '@/state/shared/marketplace/api';
import { P } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { CardsScrollWrapper } from '@/ui/carousel/CardsScrollWrapper';
import { ContentPicture } from '@/ui/offers/ContentPicture';
import { createStyles } from '@/ui/theme';
import { services } from '../tabTexts';

type Props = {
  categories: MarketCategory[];
  selectedCategory?: MarketCategory;
  onCategorySelect: (category: MarketCategory) => void;
};

const useStyles = createStyles((theme) => ({
  // Reserves the row while the categories load.
  bar: { minHeight: 40 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 40,
    paddingHorizontal: 16,
    borderRadius: 40,
    borderWidth: 1,
    borderColor: theme.border06,
    backgroundColor: theme.white,
  },
  selectedChip: { borderColor: theme.primary, backgroundColor: theme.primary },
  selectedName: { color: theme.white },
}));

export const ServicesCategoryBar = ({ categories, selectedCategory, onCategorySelect }: Props) => {
  const styles = useStyles();
  return (
    <View role="group" aria-label={services.categories} style={styles.bar}>
      <CardsScrollWrapper length={categories.length} gap={8}>
        {categories.map((category) => {
          const isSelected = category.id === (selectedCategory ?? categories[0]).id;
          return (
            <Touchable
              key={category.id}
              label={category.name}
              aria-current={isSelected}
              accessibilityState={{ selected: isSelected }}
              onPress={() => (isSelected ? undefined : onCategorySelect(category))}
              style={[styles.chip, isSelected && styles.selectedChip]}
            >
              <ContentPicture file={isSelected ? category.selected : category.unselected} width={16} height={16} />
              <P small black={!isSelected} style={isSelected && styles.selectedName}>
                {category.name}
              </P>
            </Touchable>
          );
        })}
      </CardsScrollWrapper>
    </View>
  );
};
