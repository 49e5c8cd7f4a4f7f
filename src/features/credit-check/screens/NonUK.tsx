import { View } from 'react-native';
import picture from '@/assets/pictures/credit_check/new-to-uk.png';
import { backTo, goBack, replace } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { AsyncAction } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { requestCreditCheckNoCreditHistory } from '@/state/shared/credit/actions';
import { Button } from '@/ui/Button';
import { Redirect } from '@/ui/Routes';
import { PrimaryText } from '@/ui/Text';
import { ExplanationBlock } from '@/ui/forms/ExplanationBlock';
import { StepPage } from '@/ui/page/StepPage';
import { PagePicture } from '../parts/PagePicture';
import { nonUK as texts } from '../texts';

const LIST = '/address-history/list';
const column = { flex: 1, gap: 8 };

const declare = (): AsyncAction => async (dispatch) => {
  await dispatch(requestCreditCheckNoCreditHistory());
  dispatch(replace('/success/non-uk'));
};

/** The renter's UK addresses don't cover the months that the agency needs. */
export default function NonUK() {
  const dispatch = useAppDispatch();
  const months = useAppSelector((state) => state.addressHistory.UKAddressesMonthRequired);
  const isLoading = useAppSelector((state) => state.creditCheck.isLoading);
  if (!months) return <Redirect to={LIST} />;
  return (
    <StepPage
      header={{
        leftBtnText: texts.back,
        onLeftBtnPress: () => dispatch(goBack(1, LIST)),
        onCloseBtnPress: () => dispatch(backTo('/home')),
      }}
      pageContent={{ title: texts.title }}
      pageFooter={
        <View style={column}>
          <Button text={CTA.confirm} testID="credit-check-non-uk-next" onPress={() => dispatch(declare())} />
          {!isLoading && (
            <Button
              type="tertiary"
              height="small"
              fontSize={16}
              text={texts.edit}
              testID="credit-check-non-uk-edit"
              onPress={() => dispatch(replace(LIST))}
            />
          )}
        </View>
      }
    >
      <ExplanationBlock text={texts.rule(months)} mb={20} />
      <PrimaryText dark>{texts.text}</PrimaryText>
      <PagePicture source={picture} />
    </StepPage>
  );
}
