import picture from '@/assets/pictures/address/boxes-book.png';
import { useLoad } from '@/core/api/useLoad';
import { getMonthsShort, getYears, YEARS_OFFERED } from '@/core/dateOptions';
import { Form, useForm } from '@/core/forms/Form';
import { formName } from '@/core/forms/forms';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { months } from '@/core/texts/months';
import { postAddAddress } from '@/state/shared/tracking/session';
import type { MovingDay } from '@/state/types/setupSession';
import { Redirect } from '@/ui/Routes';
import { DateSelects } from '@/ui/forms/DateSelects';
import { SubmitButton } from '@/ui/forms/SubmitButton';
import { loadHome, savedAddress } from '../../guidedActions';
import { moveIn as texts } from '../../guidedTexts';
import { SetupPage } from '../../parts/SetupPage';
import { useGuidedStep } from '../../parts/frames';
import { validateRtMoveInDate } from '../../rules';
import { address as addressTexts } from '../../texts';

const form = formName<MovingDay>('MoveIntoProperty');

const selects = {
  names: { day: 'day', month: 'month', year: 'year' },
  testIDs: { day: 'move-in-day', month: 'move-in-month', year: 'move-in-year' },
  months: getMonthsShort(months.short),
  errorTestID: 'age-notification-error',
};

const Selects = () => <DateSelects {...selects} years={getYears(YEARS_OFFERED)} error={useForm().error} />;

export const RtMoveIntoProperty = () => {
  const dispatch = useAppDispatch();
  const { frame, isEdit, buttonText } = useGuidedStep(texts.back);
  const load = useLoad(loadHome);
  const address = useAppSelector((state) => state.rentTrackV3.address);
  const held = useAppSelector((state) => state.rentTrackV3.movingDate);
  const addressId = useAppSelector(savedAddress)?.id;
  if (!address && !load.isLoading && !load.error) return <Redirect to="/rent-track/rt-address-list" />;
  return (
    <Form
      name={form}
      initial={held ? { day: `${held.day}`, month: `${held.month}`, year: `${held.year}` } : {}}
      validate={validateRtMoveInDate}
      onSubmit={(movingDate: MovingDay) =>
        address && dispatch(postAddAddress({ address, movingDate, addressId, isEdit }))
      }
    >
      <SetupPage
        {...frame}
        load={load}
        title={addressTexts.whenDidYouMoveInto}
        message={{ text: texts.justGiveUsRoughDate }}
        picture={picture}
        footer={<SubmitButton text={buttonText} testID="continue-button" />}
      >
        <Selects />
      </SetupPage>
    </Form>
  );
};
