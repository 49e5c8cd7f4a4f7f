import { Image, View } from 'react-native';
import bell from '@/assets/pictures/reminder/icon-bell.png';
import { openGenericURL } from '@/core/navigation/openUrl';
import { replace } from '@/core/navigation/actions';
import { decode, matchPath } from '@/core/navigation/match';
import { useLocation } from '@/core/navigation/query';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { Button } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { P } from '@/ui/Text';
import { Carousel } from '@/ui/carousel/Carousel';
import { HeaderContent, RightLink } from '@/ui/headers/HeaderUtils';
import { CentrallyLocatedDialog } from '@/ui/dialogs/CentrallyLocatedDialog';
import { createStyles } from '@/ui/theme';
import { reminderDialog as texts } from '../dialogTexts';

type Product = keyof typeof texts.reminderOverlay;

/** Each product's route. */
const navigationUrl: Record<Product, string> = {
  CONTENTS_INSURANCE: '/services/contents_insurance',
  ADDRESS_CHANGER: '/address-changer',
  RENT_TRACKING: '/simplified-rt',
};

const isProduct = (slug: string): slug is Product => Object.hasOwn(navigationUrl, slug);

/** Parses a link's "RENT_TRACKING-ADDRESS_CHANGER", dropping unknown products. */
export const productsIn = (productSlugs = '') => productSlugs.split('-').filter(isProduct);

const useStyles = createStyles(() => ({
  header: { minHeight: 45 },
  slide: { alignItems: 'center', gap: 12, width: '100%', paddingHorizontal: 4, paddingBottom: 8 },
  picture: { width: 155, height: 151 },
  button: { marginTop: 12 },
  // For the dots.
  foot: { height: 24 },
}));

type SlideProps = { product: Product; onPress: () => void };

const ReminderSlide = ({ product, onPress }: SlideProps) => {
  const styles = useStyles();
  const { title, desc } = texts.reminderOverlay[product];
  return (
    <View style={styles.slide}>
      <Image source={bell} alt="" style={styles.picture} />
      <P align="center">{texts.yourReminderAbout}</P>
      <Heading level={2} bold align="center">
        {title}
      </Heading>
      <P align="center">{desc}</P>
      <Button text={texts.showMe} onPress={onPress} style={styles.button} />
    </View>
  );
};

type Props = { isVisible: boolean; closeDialog: () => void; products: readonly Product[]; open: (url: string) => void };

/** Reminds of products, one on each slide. */
export const ReminderDialogUI = ({ isVisible, closeDialog, products, open }: Props) => {
  const styles = useStyles();
  return (
    <CentrallyLocatedDialog
      isVisible={isVisible}
      isQueued
      label={texts.yourReminderAbout}
      onClosePress={closeDialog}
      withCustomHeader={
        <HeaderContent style={styles.header}>
          <RightLink iconName="bigclose" label={CTA.close} onPress={closeDialog} />
        </HeaderContent>
      }
      content={
        <Carousel
          autoplay={false}
          loop={false}
          dotsType="primary"
          dotsBottomPosition={0}
          slides={products.map((product) => ({
            node: <ReminderSlide product={product} onPress={() => open(navigationUrl[product])} />,
          }))}
          foot={products.length > 1 && <View style={styles.foot} />}
        />
      }
      customBtn={false}
    />
  );
};

/** Shows what the renter asked to be reminded of, when a link brings them back for it. For phones only. */
export default function ReminderDialog() {
  const dispatch = useAppDispatch();
  const { pathname } = useLocation();
  const products = productsIn(decode(matchPath('/home/product-reminder/:productSlugs', pathname)?.productSlugs));

  const open = (url: string) => void openGenericURL(url, (path) => dispatch(replace(path)));
  // The URL is the dialog's only state, so that the next link opens it again, even the same one.
  const close = () => dispatch(replace('/home'));
  return <ReminderDialogUI isVisible={products.length > 0} closeDialog={close} products={products} open={open} />;
}
