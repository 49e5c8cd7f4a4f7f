import { useId, useState } from 'react';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { FontIcon } from '@/ui/FontIcon';
import { Heading } from '@/ui/Heading';
import { P, PrimaryText } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';
import { Touchable } from '@/ui/Touchable';
import { DocumentTypeCard, useCardStyles } from '../parts/DocumentTypeCard';
import type { DocumentOption } from '../parts/DocumentTypeCard';
import { introduction as texts } from '../texts';

export type PhotoIdOptions = { passport: DocumentOption; others: DocumentOption[]; none: DocumentOption };

type Props = { options: PhotoIdOptions; value: string; onChange: (value: string) => void };

const useStyles = createStyles(() => ({ list: { gap: 12, marginTop: 24 } }));

type SectionProps = { title: string; hasChoice: boolean; children: ReactNode };

const OtherPhotoIdSection = ({ title, hasChoice, children }: SectionProps) => {
  const styles = useCardStyles();
  const theme = useTheme();
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={[styles.card, hasChoice && styles.selected]}>
      <Touchable
        label={title}
        testID="other-photo-id-section"
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
        style={styles.header}
      >
        <P bold style={styles.title}>
          {title}
        </P>
        <FontIcon name={isOpen ? 'up-dir' : 'down-dir'} size={20} color={theme.primary} />
      </Touchable>
      {isOpen && children}
    </View>
  );
};

/** The passport, the other photo IDs in a box that opens, and the option to have none. */
export const PhotoIdChoice = ({ options: { passport, others, none }, value, onChange }: Props) => {
  const styles = useStyles();
  const group = useId();
  const card = (option: DocumentOption, inline = false) => (
    <DocumentTypeCard
      key={option.value}
      {...option}
      group={group}
      inline={inline}
      isSelected={option.value === value}
      onPress={() => onChange(option.value)}
    />
  );
  return (
    <View role="radiogroup" aria-label={texts.subtitle} style={styles.list}>
      <Heading level={2} as={PrimaryText} bold black>
        {texts.subtitle}
      </Heading>
      {card(passport)}
      <OtherPhotoIdSection title={texts.otherPhotoId} hasChoice={others.some((option) => option.value === value)}>
        {others.map((option) => card(option, true))}
      </OtherPhotoIdSection>
      {card(none)}
    </View>
  );
};
