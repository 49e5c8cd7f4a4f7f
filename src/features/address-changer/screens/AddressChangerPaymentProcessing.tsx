import { Image, View } from 'react-native';
import picture from '@/assets/pictures/address-changer/processing.png';
import { useAsync } from '@/core/api/useAsync';
import { useLoad } from '@/core/api/useLoad';
import { formatValue } from '@/core/formatters';
import { backTo } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { Button } from '@/ui/Button';
import { EncryptionNote } from '@/ui/EncryptionNote';
import { Heading } from '@/ui/Heading';
import { PrimaryText, PrimaryTitle } from '@/ui/Text';
import { StepHeader } from '@/ui/headers/StepHeader';
import { Loader } from '@/ui/loading/Loader';
import { Page } from '@/ui/page/Page';
import { PageFooter } from '@/ui/page/PageFooter';
import { PictureSpace } from '@/ui/page/PictureSpace';
import { createStyles, useTheme } from '@/ui/theme';
import { approveOrder } from '../order';
import { EXIT_PATH } from '../paths';
import { readStoredPrice } from '../price';
import { texts } from '../texts';

const useStyles = createStyles(() => ({
  content: { alignItems: 'center', gap: 16, paddingVertical: 40 },
  action: { minHeight: 60, justifyContent: 'center' },
  picture: { width: '100%', height: '100%', maxHeight: 300 },
}));

/** The page to which a successful checkout returns. */
export default function AddressChangerPaymentProcessing() {
  const styles = useStyles();
  const theme = useTheme();
  const dispatch = useAppDispatch();
  const { error, onRetry } = useLoad(approveOrder);
  const { value: price } = useAsync(readStoredPrice);
  return (
    <>
      <StepHeader whiteHeader withHelp={false} onCloseBtnPress={() => dispatch(backTo(EXIT_PATH))} />
      <Page scrollable whiteBackground>
        <View style={styles.content}>
          <PrimaryTitle align="center">{formatValue(price)}</PrimaryTitle>
          <Heading level={1} as={PrimaryText} align="center" black>
            {error ? texts.processing.failed : texts.processing.waiting}
          </Heading>
          <View style={styles.action}>
            {error ? (
              <Button type="secondary" height="medium" fontSize={16} text={CTA.tryAgain} onPress={onRetry} />
            ) : (
              <Loader size={59} />
            )}
          </View>
        </View>
        <PictureSpace>
          {() => <Image source={picture} alt="" resizeMode="contain" style={styles.picture} />}
        </PictureSpace>
      </Page>
      <PageFooter>
        <EncryptionNote isSmall iconSize={20} iconColor={theme.primary} />
      </PageFooter>
    </>
  );
}
