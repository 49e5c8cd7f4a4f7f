/*
 * Chooses and draws the inputs that belong to the selected income source. The source is read from
 * the shared source form in the store and looked up in a table of ready elements, so picking
 * another source swaps the whole group. The groups are put together from common pieces for name,
 * job title and start date. All inputs write to that one form, so the same field name is used
 * wherever the same piece appears.
 */
import { StyleSheet, View } from 'react-native';
import { normaliseTypography } from '@/core/forms/Form';
import { selectFieldValue } from '@/core/forms/forms';
import { getRadioOptions } from '@/core/radioOptions';
import { useAppSelector } from '@/core/store';
import { contractLength, fullAndPartTimeRadios, permanentOrContractRadios } from '@/core/texts/options';
import { placeholders } from '@/core/texts/placeholders';
import { isIncludesDisallowedSymbols, isRequired, isValidJobTitle } from '@/core/validation/fieldValidators';
import { isWeb } from '@/platform/os';
import { Divider } from '@/ui/Divider';
import { Select } from '@/ui/forms/Select';
import { Message } from '@/ui/Message';
import { SourceField, sourceForm } from '../sourceForm';
import { addIncome, fields as texts } from '../texts';
import { FutureStartNotice, MonthField, NameField, required, textField } from './fields';
import { HelpText } from './HelpText';
import { StudentFields } from './StudentFields';

/**
 * Two halves of at least 230 with a gap of 20 need a width of 480. At 500 they share a row and
 * grow to 240 each; at 400 they wrap, and each takes the full width.
 */
const styles = StyleSheet.create({
  // The two placeholders need about 220 points each, so phones stack them.
  pair: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20 },
  half: { flexGrow: 1, flexBasis: 230 },
});

const jobTitleChecks = [isRequired, isValidJobTitle];
const descriptionChecks = [isRequired, isIncludesDisallowedSymbols];
/**
 * Common props of the selects below. They are spread first, so a prop written after them on a
 * field takes precedence.
 */
const selectField = { control: Select, isRequired: true, checks: required };

/**
 * Browsers are told that this is a job title, so they can fill it in; on other platforms autofill
 * is turned off. The test ID is optional because the self-employed group sets none.
 */
const JobTitle = ({ testID }: { testID?: string }) => (
  <SourceField
    {...textField}
    name="jobTitle"
    label={texts.jobTitle}
    checks={jobTitleChecks}
    normalise={normaliseTypography}
    autoComplete={isWeb ? 'organization-title' : 'off'}
    testID={testID}
  />
);

/**
 * Shared by all groups written here, with its own title in each. Only the employed group passes
 * yearsAhead, with a value of 1, as a job may be added before it starts.
 */
const StartDate = (props: { title: string; yearsAhead?: number }) => (
  <>
    <Divider mt={8} mb={8} />
    <MonthField {...props} name="startDate" testID="add-income" />
  </>
);

const EmploymentTerms = () => {
  // The comparison is done inside the selector, so this component renders again only when the
  // answer flips, not on other changes in the form. The contract length is mounted only while the
  // answer is true.
  const isContract = useAppSelector((state) => selectFieldValue(state, sourceForm, 'employmentBasis') === 'CONTRACT');
  return (
    <>
      <View style={styles.pair}>
        <View style={styles.half}>
          <SourceField
            {...selectField}
            name="employmentStatus"
            label={texts.employmentStatus}
            items={getRadioOptions(fullAndPartTimeRadios.options)}
            placeholder={{ label: placeholders.select.status }}
            testID="add_income_status"
          />
        </View>
        <View style={styles.half}>
          <SourceField
            {...selectField}
            name="employmentBasis"
            label={texts.employmentBasis}
            items={getRadioOptions(permanentOrContractRadios.options)}
            placeholder={{ label: placeholders.select.employmentBasis }}
            testID="add_income_basis"
          />
        </View>
      </View>
      {isContract && (
        <SourceField
          {...selectField}
          name="contractLength"
          label={texts.contractLength}
          items={getRadioOptions(contractLength)}
          placeholder={{ label: placeholders.select.choseContractLength }}
          testID="add_contract_length"
        />
      )}
    </>
  );
};

/**
 * The only group here with employment terms, and the only one with the notice on future starts,
 * which goes with its start date being allowed to lie ahead.
 */
const EmployedFields = () => (
  <>
    <Message
      bold={false}
      mt={0}
      mb={16}
      text={<HelpText before={addIncome.employedMessage} link={addIncome.employedLinkText} />}
    />
    <NameField label={texts.company} testID="add_income_company" isOrganization />
    <JobTitle testID="add_income_job" />
    <EmploymentTerms />
    <StartDate title={texts.startJob} yearsAhead={1} />
    <FutureStartNotice />
  </>
);

const SelfEmployedFields = () => (
  <>
    <NameField label={texts.incomeName} isOrganization />
    <JobTitle />
    <StartDate title={texts.startSelfEmployment} />
  </>
);

/**
 * Serves three sources that differ only in the label of the name. The description may be up to 255
 * characters long, and the return key ends the input instead of adding a line, although the field
 * has several lines.
 */
const DescribedFields = ({ nameLabel }: { nameLabel: string }) => (
  <>
    <NameField label={nameLabel} testID="income-name" />
    <SourceField
      {...textField}
      name="description"
      label={texts.description}
      checks={descriptionChecks}
      multiline
      numberOfLines={4}
      maxLength={255}
      submitBehavior="blurAndSubmit"
      testID="income-description"
    />
    <StartDate title={texts.startReceiving} />
  </>
);

/**
 * The elements are made once, when the module loads; their components mount only when one is
 * returned below. 'RETIRED', 'BENEFITS' and 'OTHER' share a component type, so React keeps it
 * mounted when switching between them and just updates the label.
 */
const fieldsBySource = {
  EMPLOYED: <EmployedFields />,
  SELF_EMPLOYED: <SelfEmployedFields />,
  STUDENT: <StudentFields />,
  RETIRED: <DescribedFields nameLabel={texts.incomeName} />,
  BENEFITS: <DescribedFields nameLabel={texts.benefitName} />,
  OTHER: <DescribedFields nameLabel={texts.incomeName} />,
};

/** The fields of the chosen source. */
export const IncomeSourceFields = () => {
  const source = useAppSelector((state) => selectFieldValue(state, sourceForm, 'source'));
  // Nothing is drawn until a source has been picked, and the table needs an entry for each source
  // that can be.
  return source ? fieldsBySource[source] : null;
};
