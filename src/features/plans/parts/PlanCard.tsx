import { useState } from 'react';
import { View } from 'react-native';
import { openGenericURL } from '@/core/navigation/openUrl';
import { planTypeTestIdApi } from '@/state/shared/plans/constants';
import type { SubscriptionPoint } from '@/state/types/growRecords';
import { Divider } from '@/ui/Divider';
import { LinkText, P } from '@/ui/Text';
import { TouchableIcon } from '@/ui/TouchableIcon';
import { PictureDialog } from '@/ui/dialogs/PictureDialog';
import { createStyles } from '@/ui/theme';
import { listPriceOf } from '../rules';
import type { Offer } from '../rules';
import { agenciesOf, AgencyLogos } from '../shared/AgencyLogos';
import { plan as texts } from '../texts';
import { PlanFrame } from './PlanFrame';
import { PriceTag } from './PriceTag';
import { Point } from './rows';

const useStyles = createStyles(() => ({
  agencies: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 4 },
}));

const PointWithInfo = ({ heading, title, content, link, linkText }: SubscriptionPoint) => {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  if (!title || !content) return <Point text={heading} />;
  return (
    <Point text={heading}>
      <TouchableIcon icon="info" size={18} label={texts.aboutPoint(heading)} onPress={() => setOpen(true)} />
      <PictureDialog
        isVisible={isOpen}
        onClose={close}
        title={title}
        text={content}
        buttons={[{ text: texts.gotIt, onPress: close }]}
      >
        {link ? <LinkText onPress={() => openGenericURL(link)}>{linkText || texts.learnMore}</LinkText> : null}
      </PictureDialog>
    </Point>
  );
};

/** A plan on offer: its price, what it includes and whom it reports to. */
export const PlanCard = ({ product, points }: { product: Offer; points: SubscriptionPoint[] }) => (
  <PlanFrame
    code={product.code}
    testID={planTypeTestIdApi[product.code]}
    summary={<PriceTag product={product} price={listPriceOf(product)} />}
  >
    {points.map((point) => (
      <PointWithInfo key={point.heading} {...point} />
    ))}
    <Divider />
    <View style={useStyles().agencies}>
      <P small>{texts.reportingTo}</P>
      <AgencyLogos {...agenciesOf(product.code)} />
    </View>
  </PlanFrame>
);
