/*
 * Two cards that offer ways to get a guarantor: inviting a person, or using the guarantor service.
 * Both fill in the same `Offer`, which lays out the card, logs the choice with the user's id and
 * pushes the target path. The service card also reads the store, to decide whether it appears at
 * all and whether its button starts an application or opens the existing one.
 */
import type { ReactNode } from 'react';
import { Image, View } from 'react-native';
import scene from '@/assets/pictures/connect/connect-guarantor-hh.png';
import wordMark from '@/assets/pictures/connect/rent-guarantor-logo-text.png';
import { push } from '@/core/navigation/actions';
import { Analytics } from '@/core/services/analytics';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { Button } from '@/ui/Button';
import { Divider } from '@/ui/Divider';
import { Heading } from '@/ui/Heading';
import { LinkText, P, Subtitle } from '@/ui/Text';
import { CardContainer } from '@/ui/page/containers';
import { createStyles } from '@/ui/theme';
import { applicationPath, groupGuarantors } from '../rules';
import { serviceName, startPage as texts } from '../texts';

/**
 * The footer has no padding on the right, so that the picture reaches the card's edge; `overflow`
 * cuts off what would stick out.
 */
const useStyles = createStyles(() => ({
  card: { marginBottom: 30, overflow: 'hidden' },
  body: { gap: 12, padding: 20 },
  link: { alignSelf: 'flex-start' },
  footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingLeft: 20 },
  wordMark: { width: 112, height: 20 },
  scene: { width: 138, height: 83 },
}));

/**
 * `link` sits in the padded body, above the divider. `footer` is placed outside the body and has
 * to bring its own padding.
 */
type OfferProps = {
  title: string;
  subTitle: string;
  btnText: string;
  event: string;
  target: string;
  isSecondary?: boolean;
  link?: ReactNode;
  footer?: ReactNode;
};

const Offer = ({ title, subTitle, btnText, event, target, isSecondary, link, footer }: OfferProps) => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const userId = useAppSelector((state) => state.auth.user.id);
  // The event isn't awaited, so logging never holds up the navigation.
  const choose = () => {
    void Analytics.logEvent(event, { userId });
    dispatch(push(target));
  };
  return (
    <CardContainer style={styles.card}>
      <View style={styles.body}>
        <Heading level={2} as={Subtitle} bold>
          {title}
        </Heading>
        <P>{subTitle}</P>
        {link}
        <Divider mt={4} />
        <Button
          type={isSecondary ? 'secondary' : 'primary'}
          text={btnText}
          testID="invite-guarantor-button"
          onPress={choose}
        />
      </View>
      {footer}
    </CardContainer>
  );
};

/** Offers to invite a guarantor of one's own. */
export const GuarantorCard = () => (
  <Offer
    {...texts.physicGuarantorCard}
    event="hasInvitedOwnGuarantor"
    target="/connections/guarantor/invite"
    link={
      <LinkText href="/connections/guarantor/learn-more" style={useStyles().link}>
        {CTA.learnMore}
      </LinkText>
    }
  />
);

/** Offers the guarantor service, or leads to the application already made. Renders `stub` if it isn't available. */
export const HousingHandCard = ({ stub = null }: { stub?: ReactNode }) => {
  // All hooks run before the early return, because React needs the same hooks on every render,
  // also when the service isn't available.
  const styles = useStyles();
  const isAvailable = useAppSelector((state) => state.connections.isHousingHandAvailable);
  // Grouping builds new arrays on each call, but the selector returns an element of the stored
  // list, so its identity stays stable between renders. Without an application it is `undefined`.
  const application = useAppSelector((state) => groupGuarantors(state.connections.guarantors).housingHand.at(0));
  if (!isAvailable) return stub;
  return (
    <Offer
      {...texts.housingHandCard}
      isSecondary
      event="hhSelectedGuarantorService"
      target={application ? applicationPath(application) : '/connections/guarantor/invite/housing-hand/apply'}
      footer={
        <View style={styles.footer}>
          <Image source={wordMark} alt={serviceName} style={styles.wordMark} />
          <Image source={scene} alt="" style={styles.scene} />
        </View>
      }
    />
  );
};
