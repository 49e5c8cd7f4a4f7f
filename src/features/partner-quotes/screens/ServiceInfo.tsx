/*
 * Asks for permission to pass personal details to the partner, between the landing or terms page
 * and the form. The list, the icon, the text and the next path come from useThemeData, so both
 * flows use the same screen. Giving permission pushes the form's path together with a consent
 * flag, which AfterConsent looks for before it shows the form.
 */
import { Image, StyleSheet, View } from 'react-native';
import dovrelIcon from '@/assets/pictures/services/icon_dovrel.png';
import progress from '@/assets/pictures/services/progress_image.png';
import { push } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { PartnerList } from '@/features/marketplace/shared/PartnerPage';
import { Button } from '@/ui/Button';
import { LongShield } from '@/ui/Shield';
import { LinkText, P } from '@/ui/Text';
import { useThemeData } from '../partners';
import type { Consent } from '../partners';
import { Panel, QuotePage } from '../parts/QuotePage';
import { serviceCommon as texts } from '../texts';

/**
 * The negative margin first cancels the panel's padding of 16, then lifts the icons by 23, about
 * half their height of 45. The card's top margin of 28 leaves room for that part.
 */
const styles = StyleSheet.create({
  card: { gap: 12, marginTop: 28 },
  // Straddles the card's top edge.
  icons: { flexDirection: 'row', justifyContent: 'center', gap: 12, marginTop: -39 },
  icon: { width: 45, height: 45 },
  link: { alignSelf: 'flex-start' },
});

/**
 * Typed as Consent so that it stays in step with what AfterConsent reads. It travels with the
 * navigation and is not saved in the store.
 */
const consent: Consent = { hasConsented: true };

/** Lists what the partner will receive. Nothing is sent until the form after it is submitted. */
export default function ServiceInfo() {
  const dispatch = useAppDispatch();
  const { partnerIcon, permissionList, detailPageContent, detailPagePath } = useThemeData();
  return (
    <QuotePage
      title={texts.yourPersonalDetails}
      footer={
        <>
          <Button text={CTA.givePermission} onPress={() => dispatch(push(detailPagePath, consent))} />
          <LongShield />
        </>
      }
    >
      <P>{texts.ifYouGivePermission}</P>
      <Panel style={styles.card}>
        <View style={styles.icons}>
          <Image source={dovrelIcon} alt="" style={styles.icon} />
          <Image source={progress} alt="" style={styles.icon} />
          <Image source={partnerIcon} alt="" style={styles.icon} />
        </View>
        <PartnerList items={permissionList} marker="dots" />
        <P small>{detailPageContent}</P>
        <LinkText href="/account/settings/isPartnerFlow" style={styles.link}>
          {CTA.editDetails}
        </LinkText>
      </Panel>
    </QuotePage>
  );
}
