/*
 * Introduces the rent calculator in a two-slide carousel and sends the renter on to the right
 * page. The two stored flags decide the way: with bills already set up it leads to the calculator,
 * otherwise to the bills page.
 */
import { useState } from 'react';
import { rentAffordabilityLogs as logs } from '@/core/events/rentAffordability';
import { goBack, replace } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { EducationPage } from '@/ui/carousel/EducationPage';
import { updateRAStatus } from '../actions';
import { BILLS_PATH, CALCULATOR_PATH } from '../constants';
import { intro as texts } from '../texts';
import { FirstSlide, SecondSlide } from './Slides';

export const RentAffordabilityIntro = () => {
  const dispatch = useAppDispatch();
  const isTrackerInitiated = useAppSelector((state) => state.rentAffordability.isTrackerInitiated);
  const isBillInitiated = useAppSelector((state) => state.rentAffordability.isBillInitiated);
  // Held here, because a looping carousel renders each slide twice.
  const [hasTable, setHasTable] = useState(false);

  const begin = () => {
    // Sent just when neither step has been started. It isn't awaited, so the move to the next page
    // doesn't wait for the request.
    if (!isBillInitiated && !isTrackerInitiated) void dispatch(updateRAStatus());
    // Replaces the intro, so going back from the next page doesn't return to it.
    dispatch(replace(isBillInitiated ? CALCULATOR_PATH : BILLS_PATH));
  };
  const showTable = () => {
    logs.affordabilityKnowMoreTapped();
    setHasTable(true);
  };

  // Closing goes to the calculator if there are bills, and otherwise back to where the renter came
  // from.
  return (
    <EducationPage
      slides={[{ node: <FirstSlide /> }, { node: <SecondSlide hasTable={hasTable} onFindOutMore={showTable} /> }]}
      autoplay
      loop
      isFirstShowing
      btnText={texts.begin}
      btnTestID="begin"
      onPress={begin}
      onPageChanged={(index) => (index === 0 ? logs.swipeToCardOne() : logs.swipeToCardTwo())}
      onClosePress={() => dispatch(isBillInitiated ? replace(CALCULATOR_PATH) : goBack())}
    />
  );
};
