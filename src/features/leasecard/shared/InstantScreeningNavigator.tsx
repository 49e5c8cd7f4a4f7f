import { Image, View, useWindowDimensions } from 'react-native';
import type { ImageSourcePropType } from 'react-native';
import connect from '@/assets/pictures/lc-push/lc-connect.png';
import creditCheck from '@/assets/pictures/lc-push/push-credit-check.png';
import employerReference from '@/assets/pictures/lc-push/push-employ-ref.png';
import identity from '@/assets/pictures/lc-push/push-idv.png';
import income from '@/assets/pictures/lc-push/push-income.png';
import landlordReference from '@/assets/pictures/lc-push/push-landlord-ref.png';
import pending from '@/assets/pictures/lc-push/push-pending.png';
import rent from '@/assets/pictures/lc-push/push-rent.png';
import rentalPreferences from '@/assets/pictures/lc-push/push-rental-prefs.png';
import rightToRent from '@/assets/pictures/lc-push/push-rtr.png';
import { push } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { P, PrimaryTitle, StyledText } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { faces } from '@/ui/fonts';
import { createStyles } from '@/ui/theme';
import { useWindowFit } from '@/ui/useWindowFit';
import { stepTexts } from '../nextStepTexts';
import { generateSubTitle, getCurrentStep, pageOfStep } from './nextStep';
import type { StepName } from './nextStep';

const pictures: { [Step in StepName]?: ImageSourcePropType } = {
  PENDING_INVITE_CONNECTION: connect,
  PARTNERS_REQUEST: connect,
  CONTINUE_GUARANTOR: connect,
  NEW: income,
  CONTINUE_VERIFY_INCOME: income,
  CONTINUE_VERIFY_RENT: rent,
  CONTINUE_CREDIT_CHECK: creditCheck,
  CONTINUE_EMPLOYER_REFERENCE: employerReference,
  CONTINUE_LANDLORD_REFERENCE: landlordReference,
  NEW_WITH_GUARANTOR_INVITE: pending,
  GUARANTOR_LC_IN_PROGRESS: pending,
  CONTINUE_RIGHT_TO_RENT: rightToRent,
  CONTINUE_IDENTITY_VERIFICATION: identity,
  CONTINUE_RENTAL_PREFERENCES: rentalPreferences,
};

/** On the home card these are one button, with no title. */
const asks: (StepName | undefined)[] = ['PENDING_INVITE_CONNECTION', 'CONTINUE_GUARANTOR', 'PARTNERS_REQUEST'];

const HEIGHT = 226;
// All pictures are as high as the band; the two of the references are narrower than the others.
const WIDTH = 350;
const NARROW = 262;

const useStyles = createStyles((theme) => ({
  band: {
    minHeight: HEIGHT,
    marginVertical: 20,
    borderRadius: 15,
    overflow: 'hidden',
    backgroundColor: theme.primaryVeryLight,
  },
  picture: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: '100%',
    maxWidth: WIDTH,
    height: 'auto',
    aspectRatio: WIDTH / HEIGHT,
  },
  narrowPicture: { width: '75%', maxWidth: NARROW, aspectRatio: NARROW / HEIGHT },
  textBlock: { alignItems: 'flex-start', padding: 20, paddingTop: 34 },
  besidePicture: { width: '58%', paddingRight: 0 },
  subTitle: { color: theme.textColor, fontSize: 18, lineHeight: 24 },
  title: { color: theme.black, fontSize: 33, lineHeight: 35 },
  // The longest word stays clear of the picture.
  mediumTitle: { fontSize: 29, lineHeight: 32 },
  narrowTitle: { fontSize: 24, lineHeight: 28 },
  button: {
    justifyContent: 'center',
    maxWidth: '100%',
    minHeight: 48,
    marginTop: 16,
    paddingHorizontal: 24,
    borderRadius: 24,
    backgroundColor: theme.primary,
  },
  label: { ...faces.medium, color: theme.white, fontSize: 16, textAlign: 'center' },

  // On the home card's dark panel.
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: 12 },
  stacked: { flexDirection: 'column', alignItems: 'flex-start' },
  smallWords: { flexShrink: 1 },
  smallSubTitle: { color: theme.white075, fontSize: 14, lineHeight: 20 },
  smallTitle: { color: theme.white, fontSize: 20, lineHeight: 24 },
  smallButton: { minHeight: 33, marginTop: 0, paddingHorizontal: 16 },
  smallLabel: { fontSize: 14 },
  ask: { gap: 10 },
  askSubTitle: { color: theme.white, textAlign: 'center' },
  wideButton: { minHeight: 40, marginTop: 0 },
}));

/** Only styled as a button: the whole banner is pressable. */
const ButtonLabel = ({ text, look }: { text?: string; look?: 'small' | 'wide' }) => {
  const styles = useStyles();
  if (!text) return null;
  return (
    <View
      testID="lets-go-button"
      style={[styles.button, look === 'small' && styles.smallButton, look === 'wide' && styles.wideButton]}
    >
      <StyledText style={[styles.label, look && styles.smallLabel]}>{text}</StyledText>
    </View>
  );
};

type Shown = { step: StepName; subTitle: string; title: string; btnText?: string; onPress: () => unknown };

type HeaderProps = Pick<Shown, 'subTitle' | 'title'> & { isSmall?: boolean };

const Header = ({ subTitle, title, isSmall }: HeaderProps) => {
  const styles = useStyles();
  const isMedium = useWindowDimensions().width < 440;
  const { isNarrow } = useWindowFit();
  return (
    <>
      <P testID="instant-screening-navigator-subtitle" style={isSmall ? styles.smallSubTitle : styles.subTitle}>
        {subTitle}
      </P>
      <PrimaryTitle
        testID="instant-screening-navigator-title"
        style={[
          styles.title,
          isMedium && styles.mediumTitle,
          isNarrow && styles.narrowTitle,
          isSmall && styles.smallTitle,
        ]}
      >
        {title}
      </PrimaryTitle>
    </>
  );
};

const Band = ({ step, subTitle, title, btnText, onPress }: Shown) => {
  const styles = useStyles();
  const { hasLargeText } = useWindowFit();
  const picture = hasLargeText ? undefined : pictures[step];
  const isNarrow = picture === employerReference || picture === landlordReference;
  return (
    <Touchable
      label={`${subTitle}: ${title}`}
      testID="instant-screening-navigator-lc-block"
      onPress={onPress}
      style={styles.band}
    >
      {picture && (
        <Image source={picture} accessible={false} style={[styles.picture, isNarrow && styles.narrowPicture]} />
      )}
      <View style={[styles.textBlock, !hasLargeText && styles.besidePicture]}>
        <Header subTitle={subTitle} title={title} />
        <ButtonLabel text={btnText} />
      </View>
    </Touchable>
  );
};

const CardRow = ({ subTitle, title, btnText, onPress }: Shown) => {
  const styles = useStyles();
  const { hasLargeText } = useWindowFit();
  return (
    <Touchable
      label={`${subTitle}: ${title}`}
      testID="instant-screening-navigator-home-block"
      onPress={onPress}
      style={[styles.row, hasLargeText && styles.stacked]}
    >
      <View style={styles.smallWords}>
        <Header subTitle={subTitle} title={title} isSmall />
      </View>
      <ButtonLabel text={btnText} look="small" />
    </Touchable>
  );
};

const CardButton = ({ subTitle, btnText = '', onPress }: Shown) => {
  const styles = useStyles();
  return (
    <Touchable
      label={`${subTitle}: ${btnText}`}
      testID="instant-screening-navigator-updated-home-block"
      onPress={onPress}
      style={styles.ask}
    >
      <P style={styles.askSubTitle}>{subTitle}</P>
      <ButtonLabel text={btnText} look="wide" />
    </Touchable>
  );
};

/**
 * The banner for the most urgent next step; nothing when all is done. It has a picture on the Leasecard tab, and none
 * in the home card's footer.
 */
export const InstantScreeningNavigator = ({ withImage = true }: { withImage?: boolean }) => {
  const dispatch = useAppDispatch();
  const record = useAppSelector((state) => state.statuses.passport);
  const selfCertified = useAppSelector((state) => state.auth.user.selfCertified);
  const partner = useAppSelector((state) =>
    state.partners.requests.find(({ permissionRequestStatus }) => permissionRequestStatus === 'REQUIRED'),
  );
  const current = getCurrentStep(record, { selfCertified, hasPartnersRequest: partner !== undefined });
  const { step } = current;
  if (!step) return null;

  const partnerName = step === 'PARTNERS_REQUEST' ? partner?.partnerName : undefined;
  const { title, btnText, homeBtnText = btnText } = stepTexts[step];
  const isAsk = !withImage && asks.includes(step);
  const shown: Shown = {
    step,
    subTitle: generateSubTitle(current, withImage),
    title: [partnerName, title].filter(Boolean).join(' '),
    btnText: isAsk ? [homeBtnText, partnerName].filter(Boolean).join(' ') : btnText,
    onPress: () => {
      const page = pageOfStep(record, current);
      return page && dispatch(push(page));
    },
  };
  if (withImage) return <Band {...shown} />;
  return isAsk ? <CardButton {...shown} /> : <CardRow {...shown} />;
};
