/*
 * Draws a row with a title, a caption and an arrow, from the props that `AddressSources` builds.
 */
import { StyleSheet } from 'react-native';
import { Caption, P } from '@/ui/Text';
import { ArrowIcon, ItemWrapper, TextWrapper } from '@/ui/forms/rows/ItemWrapper';
import { useTheme } from '@/ui/theme';

/**
 * The description may be missing, as for an address without a date. The caption is rendered all
 * the same.
 */
type Props = { title: string; description?: string; onPress: () => unknown };

const styles = StyleSheet.create({ row: { paddingHorizontal: 15 }, textBlock: { gap: 4, marginRight: 8 } });

/** An address as a row of a `SourceCard`. */
export const AddressItem = ({ title, description, onPress }: Props) => (
  <ItemWrapper onPress={onPress} style={styles.row}>
    <TextWrapper style={styles.textBlock}>
      <P testID="current-address-form" style={{ color: useTheme().black }}>
        {title}
      </P>
      <Caption>{description}</Caption>
    </TextWrapper>
    <ArrowIcon />
  </ItemWrapper>
);
