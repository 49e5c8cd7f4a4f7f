/*
 * Loads the offer named in the route and hands it to OfferPage. One back handler serves both the
 * header's button and the one at the foot of the page.
 */
import { useLoad } from '@/core/api/useLoad';
import { goBack } from '@/core/navigation/actions';
import { decode } from '@/core/navigation/match';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useMatch } from '@/ui/Routes';
import { LoadablePage } from '@/ui/page/LoadablePage';
import { CHECKLIST_PATH, loadOffer } from '../actions';
import { OfferPage } from '../parts/OfferPage';
import { texts } from '../texts';

export default function ChecklistOfferDetails() {
  const dispatch = useAppDispatch();
  // Decoded before use, because the key is both the load's argument and what OfferPage looks up in
  // selectedOffers.
  const offerKey = decode(useMatch().params.offerKey);
  const page = useLoad(loadOffer, offerKey);
  // details is a single slot, not keyed by offer, so it has to be shown under the state of this
  // load.
  const offer = useAppSelector((state) => state.movingInCheckList.details);
  const back = () => dispatch(goBack(1, CHECKLIST_PATH));
  const header = { whiteHeader: true, withHelp: false, leftBtnText: texts.back, onLeftBtnPress: back };
  return (
    <LoadablePage {...page} header={header}>
      <OfferPage offerKey={offerKey} offer={offer} header={header} onBack={back} />
    </LoadablePage>
  );
}
