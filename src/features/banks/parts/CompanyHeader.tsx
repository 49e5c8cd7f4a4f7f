import { StyleSheet } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { BankLogo } from '@/ui/BankLogo';
import { Heading } from '@/ui/Heading';
import { UppercaseTitle } from '@/ui/Text';
import { WhiteContainer } from '@/ui/page/containers';

type Props = {
  image?: string;
  name?: string;
  titleTestID?: string;
  /** For the title of a page. */
  documentTitle?: string;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  band: { minHeight: 168, alignItems: 'center', justifyContent: 'center', gap: 16, paddingVertical: 20 },
});

/** A bank's logo and name, across the top of a page. */
export const CompanyHeader = ({ image, name, titleTestID, documentTitle, style }: Props) => {
  const title = { align: 'center', testID: titleTestID || undefined, children: name } as const;
  return (
    <WhiteContainer hasPaddings style={[styles.band, style]}>
      <BankLogo logo={image} size={65} />
      {name ? (
        documentTitle ? (
          <Heading level={1} documentTitle={documentTitle} bold {...title} />
        ) : (
          <UppercaseTitle {...title} />
        )
      ) : null}
    </WhiteContainer>
  );
};
