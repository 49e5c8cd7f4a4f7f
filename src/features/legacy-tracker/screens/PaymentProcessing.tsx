import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { backTo, goBack, push } from '@/core/navigation/actions';
import { decode } from '@/core/navigation/match';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { requestHistoryDetails } from '@/state/shared/tracking/legacy';
import type { TrackedPaymentView } from '@/state/types/trackedRent';
import { Button } from '@/ui/Button';
import { useMatch } from '@/ui/Routes';
import { P, PrimaryText } from '@/ui/Text';
import { StepHeader } from '@/ui/headers/StepHeader';
import { CardWithImage, RowWithData } from '@/ui/lists/details';
import { FormPage } from '@/ui/page/FormPage';
import { LoadablePage } from '@/ui/page/LoadablePage';
import { InsetSection } from '../parts/InsetSection';
import { PaymentStatus } from '../parts/PaymentStatus';
import { OVERVIEW, PAYMENTS } from '../paths';
import { frequencyLabels, paymentOutcomes, payment as texts } from '../texts';

const styles = StyleSheet.create({ notice: { gap: 10, paddingBottom: 30 } });

const Payment = ({ status, date, comment, icon, institution, details }: TrackedPaymentView) => {
  const dispatch = useAppDispatch();
  const outcome = paymentOutcomes[status];
  return (
    <FormPage
      beforeContent={<PaymentStatus {...icon} title={date} subTitle={comment} />}
      title={outcome?.title}
      text={outcome?.text}
      hasBorderBottom={false}
      pageFooter={<Button text={CTA.close} onPress={() => dispatch(push(PAYMENTS))} />}
    >
      {outcome?.hasNotice && (
        <View style={styles.notice}>
          <PrimaryText dark>{texts.noticeTitle}</PrimaryText>
          <P>{texts.noticeText}</P>
          <Button type="secondary" text={CTA.reportIssue} onPress={() => dispatch(push('/help'))} />
        </View>
      )}
      <InsetSection title={texts.details}>
        {institution && <CardWithImage logo={institution.logo} title={institution.name} subTitle={institution.bic} />}
        <RowWithData
          items={[
            { label: texts.payee, value: details?.name || undefined },
            { label: texts.frequency, value: frequencyLabels[details?.frequency ?? ''] },
          ]}
        />
        <RowWithData
          divider={false}
          items={[
            { label: texts.amount, value: details?.amount },
            { label: texts.paid, value: details?.paid },
          ]}
        />
      </InsetSection>
    </FormPage>
  );
};

export default function PaymentProcessing() {
  const dispatch = useAppDispatch();
  const page = useLoad(requestHistoryDetails, decode(useMatch().params.paymentId));
  const payment = useAppSelector((state) => state.rentTracking.payment);
  const header = {
    onLeftBtnPress: () => dispatch(goBack(1, PAYMENTS)),
    leftBtnTestID: 'header-back-button',
    onCloseBtnPress: () => dispatch(backTo(OVERVIEW)),
    closeBtnTestID: 'header-close-button',
    withHelp: false,
    whiteHeader: true,
  };
  return (
    <LoadablePage {...page} header={header}>
      <StepHeader {...header} />
      {payment && <Payment {...payment} />}
    </LoadablePage>
  );
}
