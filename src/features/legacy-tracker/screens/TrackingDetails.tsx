import { useState } from 'react';
import { useLoad } from '@/core/api/useLoad';
import { leavePage } from '@/core/navigation/actions';
import { useNavigationState } from '@/core/navigation/query';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { stopTrackingRent } from '@/state/shared/tracking/dashboard';
import { Button, LightButton } from '@/ui/Button';
import { Redirect } from '@/ui/Routes';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';
import { CardWithImage, RowWithData } from '@/ui/lists/details';
import { FormPage } from '@/ui/page/FormPage';
import { getRentTracking } from '../actions';
import { DocumentsSection } from '../parts/DocumentsSection';
import { InsetSection } from '../parts/InsetSection';
import { TrackerFrame } from '../parts/TrackerFrame';
import { OVERVIEW } from '../paths';
import { OPEN_ENDED, perPeriod } from '../rules';
import type { DetailsState } from '../rules';
import { details as texts } from '../texts';

const StopTracking = ({ id }: { id: string }) => {
  const dispatch = useAppDispatch();
  const [isAsking, setAsking] = useState(false);
  const close = () => setAsking(false);
  const stop = () => dispatch(stopTrackingRent(id)).finally(close);
  return (
    <>
      <LightButton
        icon="bigclose"
        iconSize={12}
        fontSize={14}
        text={texts.stop}
        testID="tracking-details-stop-tracking"
        onPress={() => setAsking(true)}
      />
      <ConfirmationDialog
        withDivider
        isVisible={isAsking}
        title={texts.stopTitle}
        text={texts.stopText}
        onRequestClose={close}
        onBackdropPress={close}
        buttons={[
          { text: texts.stopConfirm, testID: 'stop-tracking-confirm', onPress: stop },
          { text: CTA.cancel, type: 'tertiary', testID: 'stop-tracking-cancel', onPress: close },
        ]}
      />
    </>
  );
};

const Details = ({ id, mode }: DetailsState) => {
  const dispatch = useAppDispatch();
  const page = useLoad(getRentTracking, id);
  const data = useAppSelector((state) => state.trackingDetails.data);
  // Going back after a stop still says "active", and a second stop would end whichever tracking runs by then.
  const hasEnded = data.id === id && data.endDate !== OPEN_ENDED;
  const isActive = mode === 'active' && !hasEnded;
  const close = () => dispatch(leavePage(OVERVIEW));
  return (
    <TrackerFrame title={isActive ? texts.activeTitle : texts.previousTitle} page={page} onClose={close}>
      <FormPage
        withoutTitle
        pageFooter={<Button height="medium" text={CTA.close} testID="tracking-details-close-button" onPress={close} />}
      >
        <InsetSection hasTopMargin title={texts.tenancy}>
          <RowWithData items={[{ label: texts.address, value: data.address, testID: 'tracking-details-address' }]} />
          <RowWithData
            divider={false}
            items={[
              { label: texts.startDate, value: data.startDate || undefined, testID: 'tracking-details-start-date' },
              { label: texts.endDate, value: data.endDate, testID: 'tracking-details-end-date' },
            ]}
          />
          <DocumentsSection data={data} isActive={isActive} />
        </InsetSection>
        {data.amount ? (
          <InsetSection title={texts.payment}>
            <CardWithImage
              hasBorderBottom={false}
              logo={data.bankLogo}
              title={data.referenceTitle}
              titleID="tracking-details-name"
              subTitle={perPeriod(data.amount, data.frequency)}
              subTitleID="tracking-details-amount"
            />
          </InsetSection>
        ) : null}
        {isActive && <StopTracking id={id} />}
      </FormPage>
    </TrackerFrame>
  );
};

export default function TrackingDetails() {
  const { id, mode = 'previous' } = useNavigationState<DetailsState>();
  return id ? <Details key={id} id={id} mode={mode} /> : <Redirect to={OVERVIEW} />;
}
