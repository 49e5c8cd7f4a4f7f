import { View } from 'react-native';
import { PAYMENT_FREQUENCY_DATA, RENT_TRACKING_ADVICE_FOR_RENT_URL } from '@/core/domain/rentTracking';
import type { Frequency } from '@/core/domain/rentTracking';
import { useAppSelector } from '@/core/store';
import { Divider } from '@/ui/Divider';
import { LinkText, P } from '@/ui/Text';
import { CardWithImage, RowWithData } from '@/ui/lists/details';
import { panels as texts } from '../texts';
import { ReportIssue, Topic } from './Advice';

export const RentSuccess = () => {
  const payment = useAppSelector((state) => state.rentTracking.payment);
  if (!payment?.details) return null;
  const { accountNumber, sortCode, paymentToName, frequencyUser, amount, paid } = payment.details;
  const frequency = PAYMENT_FREQUENCY_DATA[frequencyUser as Frequency];
  return (
    <Topic title={texts.paymentDetails}>
      <View>
        {payment.institution && (
          <CardWithImage
            logo={payment.institution.logo}
            title={payment.institution.name}
            subTitle={accountNumber && sortCode && `${accountNumber} ${sortCode}`}
          />
        )}
        <RowWithData
          items={[
            { label: texts.paymentsTo, value: paymentToName ?? '' },
            { label: texts.frequency, value: frequency ? texts.paymentFrequencyList[frequency] : '' },
          ]}
        />
        <RowWithData
          divider={false}
          items={[
            { label: texts.paymentAmount, value: amount },
            { label: texts.datePaid, value: paid },
          ]}
        />
      </View>
    </Topic>
  );
};

export const RentLate = () => (
  <>
    <P>{texts.oopsLooksLikeYourRent}</P>
    <Divider />
    <ReportIssue title={texts.haveWeGotThisWrong} />
  </>
);

export const RentNotTrackedOld = () => (
  <>
    <P>{texts.sorryWeCouldn}</P>
    <Divider />
    <P>{texts.ifYouMissed}</P>
    <LinkText href={RENT_TRACKING_ADVICE_FOR_RENT_URL}>{texts.adviceForRentAppears}</LinkText>
  </>
);

export const RentNotDue = () => <P align="center">{texts.everythingIsSetupCorrectly}</P>;

export const RentSearching = () => <P align="center">{texts.everythingIsSetup}</P>;

export const RentReadyToTrack = () => (
  <Topic title={texts.weHaveIdentified}>
    <P>{texts.weWillContinue}</P>
  </Topic>
);
