import { use, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { backTo, goBack } from '@/core/navigation/actions';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { AgentConnectionItem } from '@/features/connections/shared/AgentConnectionItem';
import { Button } from '@/ui/Button';
import { ChangeShield } from '@/ui/Shield';
import { Section } from '@/ui/forms/rows/Section';
import { Loadable } from '@/ui/loading/Loadable';
import { StepPage } from '@/ui/page/StepPage';
import { acceptRtr, declineRtr } from '../actions';
import { ChangeAccessDialog } from '../parts/ChangeAccessDialog';
import type { AnsweredRequest } from '../parts/ChangeAccessDialog';
import { SectionLoad } from '../parts/sectionLoad';
import { allowAccess as texts } from '../texts';

const LISTS = ['pending', 'active', 'declined'] as const;

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 12, marginTop: 12 },
  button: { flexGrow: 1, flexBasis: 130, width: 'auto' },
});

const AnswerButtons = ({ id }: { id: string }) => {
  const dispatch = useAppDispatch();
  // One answer at a time, so that a request can't be granted and declined at once.
  const isBusy = useAppSelector((state) => state.rightToRent.isLoading);
  const look = { height: 'medium', fontSize: 14, style: styles.button } as const;
  const answer = (action: typeof acceptRtr) => () => isBusy || dispatch(action({ id, prevState: 'pending' }));
  return (
    <View style={styles.bar}>
      <Button {...look} text={texts.grant} onPress={answer(acceptRtr)} />
      <Button {...look} type="tertiary" text={CTA.decline} onPress={answer(declineRtr)} />
    </View>
  );
};

/** The renter decides which letting agents may see their right to rent. */
export default function AllowAccess() {
  const dispatch = useAppDispatch();
  const load = use(SectionLoad);
  const requests = useAppSelector((state) => state.rightToRent.requests);
  const [answered, setAnswered] = useState<AnsweredRequest>();
  return (
    <StepPage
      header={{ withHelp: false, onCloseBtnPress: () => dispatch(goBack(1, LEASECARD_TAB)) }}
      pageContent={{ title: texts.title, text: texts.text }}
      message={{ text: texts.message }}
      pageFooter={
        <Button
          text={CTA.done}
          disabled={load.isLoading || Boolean(load.error) || requests.pending.length > 0}
          onPress={() => dispatch(backTo(requests.active.length ? '/right-to-rent/overview' : LEASECARD_TAB))}
        />
      }
    >
      <Loadable {...load}>
        {LISTS.filter((list) => requests[list].length).map((list) => (
          <Section key={list} title={texts.lists[list]} hasTopMargin hasBottomMargin={false}>
            {requests[list].map((request, index) => (
              <AgentConnectionItem
                key={request.id}
                companyName={request.companyName}
                branch={{ name: request.branchName }}
                withArrowIcon={false}
                withTopBorder={index > 0}
                {...(list === 'pending'
                  ? { underItemContent: <AnswerButtons id={request.id} /> }
                  : { withOptions: true, onOptionsPress: () => setAnswered({ request, list }) })}
              />
            ))}
          </Section>
        ))}
        <ChangeShield value={requests.pending.length} />
      </Loadable>
      <ChangeAccessDialog answered={answered} onClose={() => setAnswered(undefined)} />
    </StepPage>
  );
}
