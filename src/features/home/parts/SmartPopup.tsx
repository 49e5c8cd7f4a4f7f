import { useState } from 'react';
import { View } from 'react-native';
import { useQuery } from '@/core/navigation/query';
import { Analytics } from '@/core/services/analytics';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { useAsync } from '@/core/api/useAsync';
import { DIALOGS_TO_DEBUG } from '@/state/testSettings';
import { Button } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { P } from '@/ui/Text';
import { TouchableIcon } from '@/ui/TouchableIcon';
import { faces } from '@/ui/fonts';
import { CentrallyLocatedDialog } from '@/ui/dialogs/CentrallyLocatedDialog';
import { OnShown } from '@/ui/dialogs/OnShown';
import { ContentPicture } from '@/ui/offers/ContentPicture';
import { useInstanceId } from '@/ui/offers/impressions';
import { createStyles, useTheme } from '@/ui/theme';
import { useWindowFit } from '@/ui/useWindowFit';
import { answerPopup, findPopup } from '../popup';
import type { PopupAnswer, PopupTemplate } from '../api';

const useStyles = createStyles((theme) => ({
  band: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 150,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: theme.primaryDark,
    backgroundImage: `linear-gradient(135deg, ${theme.primary}, ${theme.darkBlue})`,
  },
  lowBand: { height: 50 },
  close: { position: 'absolute', top: 0, right: 0, width: 50, height: 50 },
  textBlock: { gap: 8, paddingTop: 20, paddingBottom: 12 },
  title: { ...faces.bold, fontSize: 24, lineHeight: 30 },
}));

const Band = ({ illustration, onClose }: Pick<PopupTemplate, 'illustration'> & { onClose: () => void }) => {
  const styles = useStyles();
  const theme = useTheme();
  const { isLow } = useWindowFit();
  return (
    <View style={[styles.band, isLow && styles.lowBand]}>
      {illustration?.id && !isLow ? <ContentPicture file={illustration} width={240} height={130} /> : null}
      <TouchableIcon label={CTA.close} icon="bigclose" iconColor={theme.white} onPress={onClose} style={styles.close} />
    </View>
  );
};

const PopupText = ({ header, title, subtitle }: PopupTemplate) => {
  const styles = useStyles();
  return (
    <View style={styles.textBlock}>
      <P small align="center">
        {header}
      </P>
      <Heading level={2} align="center" style={styles.title}>
        {title}
      </Heading>
      <P align="center">{subtitle}</P>
    </View>
  );
};

/** One offer, chosen by the back end, for renters who have submitted their move. */
export default function SmartPopup() {
  const dispatch = useAppDispatch();
  const isForced = useQuery().debugDialogName === DIALOGS_TO_DEBUG.smartPopupDialog;
  const instance_id = useInstanceId();
  // It is optional, so failures are not shown.
  const { template, wasAnswered } = useAsync(findPopup).value ?? {};
  const [isOpen, setOpen] = useState(true);
  if (!template) return null;

  const answer = (action: PopupAnswer) => {
    setOpen(false);
    dispatch(answerPopup(template, action, instance_id));
  };
  const logShown = () =>
    void Analytics.logEvent('adVend', {
      instance_id,
      content_id: template.template_key,
      location: 'home',
      slot: 'popup',
      product_id: template.product?.name,
      target_url: template.redirect_url,
      promo_id: template.promo_id,
      type: 'popup_single',
      visible: 1,
    });
  const close = () => answer('CLOSED');
  return (
    <CentrallyLocatedDialog
      isVisible={isOpen && (isForced || !wasAnswered)}
      isQueued
      label={template.title}
      onClosePress={close}
      withCustomHeader={<Band illustration={template.illustration} onClose={close} />}
      content={
        <>
          <PopupText {...template} />
          <OnShown run={logShown} />
        </>
      }
      customBtn={<Button text={template.cta} onPress={() => answer('CTA_CLICKED')} />}
    />
  );
}
