import { useState } from 'react';
import { Image, View } from 'react-native';
import footer from '@/assets/pictures/join-dovrel/footer.png';
import { reportUnexpected } from '@/core/api/failures';
import { backTo } from '@/core/navigation/actions';
import { useQuery } from '@/core/navigation/query';
import { RemoteConfig } from '@/core/services/remoteConfig';
import { JOIN_DOVREL } from '@/core/services/remoteKeys';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { constants } from '@/core/theme';
import { useAsync } from '@/core/api/useAsync';
import { OPTIONS } from '@/core/domain/whyJoined';
import type { WhyJoined } from '@/core/domain/whyJoined';
import { getWhyChooseDovrel } from '@/state/shared/moving/api';
import { Skeleton } from '@/ui/loading/Skeleton';
import { LoadingFullScreen } from '@/ui/loading/Loader';
import { StepPage } from '@/ui/page/StepPage';
import { createStyles } from '@/ui/theme';
import { answerWhyJoined } from '../actions';
import { Card } from '../parts/Card';
import { joinDovrel as texts } from '../texts';

type CardName = keyof typeof texts.names;
type CardTexts = { [Name in CardName]?: { title?: string; body?: string } };

const cards: { name: CardName; answer: WhyJoined; testID: string }[] = [
  { name: 'leasecard', answer: OPTIONS.MOVING_IN_PROGRESS, testID: 'moving-in-progress-card' },
  { name: 'hearthwell', answer: OPTIONS.ALREADY_MOVED, testID: 'already-moved-card' },
  { name: 'guarantor', answer: OPTIONS.GUARANTOR, testID: 'guarantor-card' },
  { name: 'other', answer: OPTIONS.OTHER, testID: 'other-card' },
];

const readCardTexts = () => RemoteConfig.getParsedJSON<CardTexts>(JOIN_DOVREL);

const useStyles = createStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.white },
  statusBar: { height: constants.statusbarHeight + 20, backgroundColor: theme.white },
  cards: { gap: 10, paddingTop: 20, paddingBottom: 32, paddingHorizontal: constants.safeArea },
  footer: { width: '100%', height: 'auto', aspectRatio: 625 / 190, marginTop: 'auto' },
}));

/** Asks why the renter joined, which decides on what the home screen shows first. */
export default function JoinDovrel() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { redirectTo, userType = '' } = useQuery();
  const firstName = useAppSelector((state) => state.auth.user.firstName);
  const [isSaving, setSaving] = useState(false);
  const saved = useAsync(getWhyChooseDovrel);
  const remote = useAsync(readCardTexts);
  const target = redirectTo || '/home';
  const mustAnswer = ['guarantor', 'renter'].includes(userType);

  const choose = async (answer: WhyJoined) => {
    setSaving(true);
    await dispatch(answerWhyJoined(answer, target)).catch((failure: unknown) => {
      // The error is already shown; the renter may choose again.
      reportUnexpected(failure);
      setSaving(false);
    });
  };
  if (isSaving) {
    return (
      <View style={styles.page}>
        <LoadingFullScreen loaderSize={104} title={texts.loadingTitle} text={texts.loadingText} />
      </View>
    );
  }
  return (
    <StepPage
      whiteBackground
      withPH={false}
      withPaddingBottom={false}
      header={{ whiteHeader: true, withHelp: false, onCloseBtnPress: () => dispatch(backTo(target)) }}
      customHeader={mustAnswer ? <View style={styles.statusBar} /> : undefined}
      pageContent={{
        title: `${[texts.hi, firstName].filter(Boolean).join(' ')}, ${texts.title}`,
        documentTitle: texts.documentTitle,
        text: texts.text,
        contentWithPH: true,
      }}
    >
      <View style={styles.cards}>
        {saved.isLoading || remote.isLoading ? (
          <Skeleton shape="cards" count={cards.length} />
        ) : (
          cards.map(({ name, answer, testID }) => (
            <Card
              key={answer}
              testID={testID}
              isSelected={saved.value?.answer === answer}
              title={remote.value?.[name]?.title || texts.names[name]}
              text={remote.value?.[name]?.body}
              onPress={() => choose(answer)}
            />
          ))
        )}
      </View>
      <Image alt="" source={footer} style={styles.footer} />
    </StepPage>
  );
}
