/*
 * Shows the living situation and, depending on its answers, the rents, a homeowner card or a text.
 * A single state holds which of the two dialogs is open, so they exclude each other, and a first
 * "yes" to renting moves straight from the situation to a new rent. Answers and rents come from
 * the store, which RentNavigator has loaded.
 */
import { useState } from 'react';
import picture from '@/assets/pictures/empty/rent.png';
import { push } from '@/core/navigation/actions';
import { useNavigationState } from '@/core/navigation/query';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { EmptyPicture } from '@/features/evidence/shared/EmptyPicture';
import { listedStatus, useLeasecardHeader } from '@/features/evidence/shared/section';
import { listOf } from '@/state/helpers/itemsById';
import { StepPage } from '@/ui/page/StepPage';
import { P } from '@/ui/Text';
import { HomeownerCard, ListHead } from '../parts/ListHead';
import { LivingSituationDialog } from '../parts/LivingSituationDialog';
import { badgeStatus, summaryOf } from '../rules';
import { RentDialog } from '../shared/RentDialog';
import { RentSources } from '../shared/RentSources';
import { rentList as texts } from '../texts';

const WALKTHROUGH = '/education/rent';
const newRent = { name: texts.defaultName, payee: '' };

export default function RentList() {
  const dispatch = useAppDispatch();
  const situation = useAppSelector((state) => state.livingSituation.data);
  const isSelfCertified = useAppSelector((state) => state.auth.user.selfCertified);
  // Copies each item with the status to show, leaving the store's objects untouched. badgeStatus
  // goes first: a SELF_CERTIFIED rent becomes SELF_CERTIFIED_COMPLETE unless the user is
  // self-certified, and listedStatus works on that result.
  const items = listOf(useAppSelector((state) => state.rentDetails.items)).map((item) => ({
    ...item,
    status: listedStatus(badgeStatus(item.status, isSelfCertified), isSelfCertified),
  }));
  const summary = summaryOf(situation);
  const { from } = useNavigationState<{ from: string }>();
  // The initial value counts at mount only. Coming from the walkthrough with either question
  // unanswered opens the situation dialog; coming from elsewhere opens none.
  const [dialog, setDialog] = useState<'situation' | 'rent' | undefined>(
    from === WALKTHROUGH && !summary ? 'situation' : undefined,
  );
  const close = () => setDialog(undefined);
  const addRent = () => setDialog('rent');
  // renter has three states: null shows the message and the empty picture, true the rents, false a
  // text. HomeownerCard needs renter to be answered too, so homeowner alone isn't enough.
  const { renter, homeowner } = situation;

  return (
    <StepPage
      header={useLeasecardHeader()}
      pageContent={{
        title: texts.title,
        onIconPress: () => dispatch(push(WALKTHROUGH, { logEvent: 'lcRentWalkthruStart', isRedirect: true })),
      }}
      message={renter === null ? { text: texts.message } : undefined}
    >
      <ListHead summary={summary} onPress={() => setDialog('situation')} />
      {renter === true && <RentSources items={items} onAddPress={addRent} />}
      {renter !== null && homeowner === true && <HomeownerCard />}
      {renter === false && <P>{texts.notRentedContent}</P>}
      {renter === null && <EmptyPicture source={picture} />}
      <LivingSituationDialog isVisible={dialog === 'situation'} onClose={close} onFirstRent={addRent} />
      <RentDialog isVisible={dialog === 'rent'} toggleModal={close} initialValues={newRent} />
    </StepPage>
  );
}
