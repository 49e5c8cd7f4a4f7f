import type { ComponentType } from 'react';
import { Image, View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';
import searching from '@/assets/pictures/rent-tracking/icon-miss-searching.png';
import missing from '@/assets/pictures/rent-tracking/icon-missed.png';
import notTracked from '@/assets/pictures/rent-tracking/icon-not-tracked.png';
import ready from '@/assets/pictures/rent-tracking/icon-ready-to-track.png';
import tracked from '@/assets/pictures/rent-tracking/icon-tracked.png';
import blueWatch from '@/assets/pictures/rent-tracking/img-blue-watch.png';
import yellowWatch from '@/assets/pictures/rent-tracking/img-yellow-watch.png';
import questionMark from '@/assets/pictures/rent-tracking/question-mark.png';
import { useLoad } from '@/core/api/useLoad';
import { backTo, goBack } from '@/core/navigation/actions';
import { decode } from '@/core/navigation/match';
import { GROW_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { DASHBOARD } from '@/state/shared/tracking/paths';
import { Button } from '@/ui/Button';
import { Divider } from '@/ui/Divider';
import { Heading } from '@/ui/Heading';
import { useMatch } from '@/ui/Routes';
import { P, PrimaryText } from '@/ui/Text';
import { StepHeader } from '@/ui/headers/StepHeader';
import { Loadable } from '@/ui/loading/Loadable';
import { Page } from '@/ui/page/Page';
import { PageFooter } from '@/ui/page/PageFooter';
import { createStyles } from '@/ui/theme';
import { loadMonth } from '../actions';
import * as panels from '../parts/panels';
import { RentNotTrackedCurrent } from '../parts/RentNotTrackedCurrent';
import { useAnswers } from '../parts/useAnswers';
import { candidatesPath, describeMonth, needsMissedPayment, originOf } from '../rules';
import type { MonthParams } from '../rules';
import { details as texts } from '../texts';

/** A status without a panel gets the questionnaire. */
type Variant = { picture: ImageSourcePropType; title: string; Panel?: ComponentType };

const variants = new Map<string, Variant>([
  ['PAID', { picture: tracked, title: texts.rentTracked, Panel: panels.RentSuccess }],
  ['LATE', { picture: yellowWatch, title: texts.rentIsLate, Panel: panels.RentLate }],
  ['PENDING', { picture: blueWatch, title: texts.rentNotDueYet, Panel: panels.RentNotDue }],
  ['SEARCHING', { picture: searching, title: texts.searchingForTrans, Panel: panels.RentSearching }],
  ['MISSED', { picture: missing, title: texts.missingPayment }],
  ['READY_TO_TRACK', { picture: ready, title: texts.readyToTrack, Panel: panels.RentReadyToTrack }],
  ['UNTRACKABLE', { picture: notTracked, title: texts.rentNotTracked, Panel: panels.RentNotTrackedOld }],
]);
const unknown: Variant = { picture: questionMark, title: texts.rentNotTracked };

const NoLongerMissing = () => <P align="center">{texts.noLongerMissing}</P>;
const gone: Variant = { picture: tracked, title: texts.nothingToResolve, Panel: NoLongerMissing };

const useStyles = createStyles(() => ({
  screen: { flex: 1 },
  content: { gap: 24, paddingBottom: 40 },
  head: { alignItems: 'center', gap: 6 },
  picture: { width: 110, height: 110, marginBottom: 6 },
  title: { marginTop: 6, maxWidth: '100%' },
}));

const Month = ({ params, fallback }: { params: MonthParams; fallback: string }) => {
  const { paymentId, rentFlag } = params;
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const page = useLoad(loadMonth, paymentId, rentFlag);
  const answers = useAnswers(paymentId);
  const held = useAppSelector((state) => state.missingRentPayment.missRentPaymentData);
  const missed = needsMissedPayment(rentFlag) ? held : undefined;
  const { picture, title, Panel } =
    needsMissedPayment(rentFlag) && !missed ? gone : (variants.get(rentFlag) ?? unknown);
  const { dateLine, amountLine } = describeMonth(params, missed);
  const back = () => dispatch(goBack(1, fallback));
  return (
    <View style={styles.screen}>
      <StepHeader onCloseBtnPress={back} withHelp={false} />
      <Page scrollable>
        <Loadable {...page}>
          <View style={styles.content}>
            <View style={styles.head}>
              <Image alt="" source={picture} style={styles.picture} />
              {dateLine ? <PrimaryText black>{dateLine}</PrimaryText> : null}
              {amountLine ? <P align="center">{amountLine}</P> : null}
              <Heading level={1} bold align="center" style={styles.title}>
                {title}
              </Heading>
            </View>
            <Divider />
            {Panel ? <Panel /> : <RentNotTrackedCurrent answers={answers} listPath={candidatesPath(params, missed)} />}
          </View>
        </Loadable>
      </Page>
      {!page.isLoading && !page.error && (Panel || answers.isComplete) ? (
        <PageFooter>
          <Button text={CTA.close} onPress={rentFlag ? back : () => dispatch(backTo(DASHBOARD))} />
        </PageFooter>
      ) : null}
    </View>
  );
};

/** One month of tracked rent in any status; for a missed month, the questions that resolve it. */
export default function MissingRentPayment() {
  const match = useMatch();
  const { paymentId, rentFlag, amount, date, fullDate } = match.params;
  return (
    <Month
      key={`${paymentId}/${rentFlag}`}
      fallback={originOf(match.path) === 'dovrel-grow' ? GROW_TAB : DASHBOARD}
      params={{
        paymentId: decode(paymentId),
        rentFlag: decode(rentFlag),
        amount: decode(amount),
        date: decode(date),
        fullDate: decode(fullDate),
      }}
    />
  );
}
