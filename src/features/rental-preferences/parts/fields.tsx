import { fieldOf, trim } from '@/core/forms/Form';
import { selectFieldValue } from '@/core/forms/forms';
import { useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { Input } from '@/ui/forms/Input';
import { NestedWrapper } from '@/ui/forms/NestedWrapper';
import { RadioButtonsGroup } from '@/ui/forms/RadioButtonGroup';
import { rentalPreferencesForm } from '../form';
import type { Answers } from '../form';

export const PreferencesField = fieldOf<Answers>();

type MovingQuestion = 'billsIncludedInRent' | 'knowAddress' | 'knowDate' | 'leadTenant' | 'sharedHousehold';
type YesNoName =
  | 'accessibilityRequirements.have'
  | 'children.have'
  | 'pets'
  | 'smoking'
  | `movingDetails.${MovingQuestion}`;

/** A question's current answer, if any. */
export const useAnswer = (name: YesNoName) =>
  useAppSelector((state) => selectFieldValue(state, rentalPreferencesForm, name)) as boolean | undefined;

/** Blocks submission without a message: the buttons show no error. */
export const mustChoose = [(value: unknown) => (value === undefined || value === null) && 'Required'];
const mayChoose: typeof mustChoose = [];

const below = 24;

type YesNoProps = {
  name: YesNoName;
  title: string;
  /** The prefix of the buttons' test ids. */
  id: string;
  noTestID?: string;
  isRequired?: boolean;
};

export const YesNo = ({ name, title, id, noTestID, isRequired = true }: YesNoProps) => (
  <PreferencesField
    name={name}
    control={RadioButtonsGroup}
    checks={isRequired ? mustChoose : mayChoose}
    isRequired={isRequired}
    title={title}
    options={[
      { value: true, label: CTA.yes, testID: `${id}-yes` },
      { value: false, label: CTA.no, testID: noTestID ?? `${id}-no` },
    ]}
    mb={below}
  />
);

const words = ['one', 'two', 'three', 'four', 'five', 'six'];

/** Numeric options; the last one means "or more". */
export const getQuantity = (count: number, id: string) =>
  words.slice(0, count).map((word, index) => {
    const isLast = index === count - 1;
    const value = `${index + 1}`;
    return { value, label: isLast ? `${value}+` : value, testID: `${id}-${word}${isLast ? '-plus' : ''} ` };
  });

type NotesProps = { name: 'accessibilityRequirements.comment' | 'describeYourPets'; label: string };

export const Notes = ({ name, label }: NotesProps) => (
  <NestedWrapper>
    <PreferencesField
      name={name}
      control={Input}
      formatOnBlur={trim}
      label={label}
      labelFontSize={15}
      multiline
      numberOfLines={4}
      submitBehavior="blurAndSubmit"
      testID="rental-preferences-requirements-area"
    />
  </NestedWrapper>
);
