import { useAsync } from '@/core/api/useAsync';
import { Field, Form } from '@/core/forms/Form';
import { formName, selectFieldValue } from '@/core/forms/forms';
import { nextMoveDate } from '@/core/domain/whyJoined';
import { backTo, goBack } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import * as api from '@/state/shared/moving/api';
import { Divider } from '@/ui/Divider';
import { P } from '@/ui/Text';
import { Checkbox } from '@/ui/forms/Checkbox';
import { NestedWrapper } from '@/ui/forms/NestedWrapper';
import { RadioButtonsGroup } from '@/ui/forms/RadioButtonGroup';
import { SubmitButton } from '@/ui/forms/SubmitButton';
import { Loadable } from '@/ui/loading/Loadable';
import { FlowPage } from '@/ui/page/FlowPage';
import { BILLS, toMovingDetails, toTenancyValues } from '../tenancy';
import type { TenancyValues } from '../tenancy';
import { moveInTenancyDetails as texts } from '../texts';

const form = formName<TenancyValues>('MoveInTenancyDetails');
const checks = [(answer: unknown) => typeof answer !== 'boolean'];

const readMove = async () => {
  const [{ moveInDate }, { address }, { movingDetails }] = await Promise.all([
    api.getWhyChooseDovrel(),
    api.getMoveInAddress(),
    api.getRenterMovingDetails(),
  ]);
  return { moveInDate: nextMoveDate(moveInDate), address, movingDetails };
};

const Question = ({ name, title, id }: { name: keyof TenancyValues; title: string; id: string }) => (
  <Field
    name={name}
    control={RadioButtonsGroup}
    title={title}
    isRequired
    checks={checks}
    options={[
      { value: true, label: CTA.yes, testID: `${id}-yes` },
      { value: false, label: CTA.no, testID: `${id}-false` },
    ]}
  />
);

const Questions = () => {
  const hasBills = useAppSelector((state) => selectFieldValue(state, form, 'billsIncludedInRent'));
  const isShared = useAppSelector((state) => selectFieldValue(state, form, 'sharedHousehold'));
  return (
    <>
      <Divider mb={30} />
      <Question name="billsIncludedInRent" title={texts.billsIncluded} id="bills-in-rent" />
      {hasBills && (
        <NestedWrapper>
          <P bold black>
            {texts.whichBills}
          </P>
          {BILLS.map((bill) => (
            <Field
              key={bill}
              name={`bills.${bill}`}
              control={Checkbox}
              label={texts.bills[bill]}
              minHeight={44}
              paddingVertical={0}
            />
          ))}
        </NestedWrapper>
      )}
      <Question name="sharedHousehold" title={texts.sharedHousehold} id="shared" />
      {isShared && <Question name="leadTenant" title={texts.leadTenant} id="lead" />}
    </>
  );
};

export default function MoveInTenancyDetails() {
  const dispatch = useAppDispatch();
  const { value: move, isLoading, error = '', execute } = useAsync(readMove);
  return (
    <Form
      name={form}
      initial={toTenancyValues(move?.movingDetails)}
      onSubmit={(values: TenancyValues) => move && api.postRenterMovingDetails(toMovingDetails(values, move))}
      onSuccess={() => dispatch(backTo('/move-in'))}
    >
      <FlowPage
        title={texts.title}
        onClose={() => dispatch(goBack(1, '/move-in'))}
        footer={<SubmitButton text={CTA.next} testID="submit-btn" disabled={!move} />}
      >
        <Loadable isLoading={isLoading} error={error} onRetry={execute}>
          <Questions />
        </Loadable>
      </FlowPage>
    </Form>
  );
}
