import picture from '@/assets/pictures/address-changer/moving-day.png';
import { getYearsFuture } from '@/core/dateOptions';
import { Form } from '@/core/forms/Form';
import { formName } from '@/core/forms/forms';
import { useAppSelector } from '@/core/store';
import { SubmitButton } from '@/ui/forms/SubmitButton';
import { FlowPage } from '@/ui/page/FlowPage';
import { checkMoveDate, toDateValues, toDay } from '../forms';
import type { DateValues } from '../forms';
import { DateFields } from '../parts/DateFields';
import { useStep } from '../parts/useStep';
import { stepPaths } from '../paths';
import { updateSlotMoveMoveInDate } from '../steps';
import { texts } from '../texts';

const form = formName<DateValues>('WhenYouMoving');
const validate = (values: Partial<DateValues>) => ({ _error: checkMoveDate(values) });

export default function WhenYouMoving() {
  const { isEdit, frame, buttonText, finish } = useStep();
  const stored = useAppSelector((state) => state.services.slotMoveMoveInDate);
  const save = (values: DateValues) =>
    finish(updateSlotMoveMoveInDate(toDay(values), isEdit), stepPaths.aboutYou('create'));
  return (
    <Form name={form} initial={toDateValues(stored)} isTouchedOnEdit validate={validate} onSubmit={save}>
      <FlowPage
        {...frame}
        title={texts.moveDate.title}
        text={texts.moveDate.text}
        picture={picture}
        footer={<SubmitButton text={buttonText} />}
      >
        <DateFields testIDPrefix="moving" years={getYearsFuture(3).reverse()} />
      </FlowPage>
    </Form>
  );
}
