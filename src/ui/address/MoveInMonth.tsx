import boxesBook from '@/assets/pictures/address/boxes-book.png';
import { YEARS_OFFERED } from '@/core/dateOptions';
import type { MonthYear } from '@/core/dates';
import { Form } from '@/core/forms/Form';
import { formName } from '@/core/forms/forms';
import { CTA } from '@/core/texts/CTA';
import { validateMoveInDate } from '@/core/validation/dateValidation';
import { MonthYearPicker } from '@/ui/forms/MonthYearPicker';
import { SubmitButton } from '@/ui/forms/SubmitButton';
import { FlowPage } from '@/ui/page/FlowPage';
import type { FlowFrameProps } from '@/ui/page/FlowPage';

type Values = { startDate: MonthYear };

const moveInMonth = formName<Values>('MoveIntoProperty');

type Props<Result> = FlowFrameProps & {
  onSubmit: (startDate: MonthYear) => Result;
  /** Called once `onSubmit` has resolved, while the form is still mounted. */
  onSuccess?: (result: Awaited<Result>) => unknown;
  buttonText?: string;
};

/** The step of a flow that asks in which month the renter moved into an address. */
export const MoveInMonth = <Result,>({ onSubmit, onSuccess, buttonText = CTA.continue, ...frame }: Props<Result>) => (
  <Form
    name={moveInMonth}
    isTouchedOnEdit
    validate={validateMoveInDate}
    onSubmit={({ startDate }: Values) => onSubmit(startDate)}
    onSuccess={onSuccess}
  >
    <FlowPage {...frame} picture={boxesBook} footer={<SubmitButton text={buttonText} />}>
      <MonthYearPicker
        monthName="startDate.month"
        yearName="startDate.year"
        monthTestID="movin-check-month"
        yearTestID="movin-check-year"
        pastYearsAmount={YEARS_OFFERED}
      />
    </FlowPage>
  </Form>
);
