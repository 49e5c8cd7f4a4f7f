/*
 * Asks for the details of a student's income: school, course and qualification, then the optional
 * start and end months of the course, then two yes/no questions about a loan and grants. The
 * follow-up fields and course errors depend on form state: the selectors read sourceForm, so an
 * answer of "YES" brings in the month field nested under that question. Grants reuse the general
 * startDate, while the loan has its own loanStartDate.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { selectFieldError, selectFieldValue } from '@/core/forms/forms';
import { getRadioOptions } from '@/core/radioOptions';
import { useAppSelector } from '@/core/store';
import { chooseRadios } from '@/core/texts/options';
import { Divider } from '@/ui/Divider';
import { ExplanationBlock } from '@/ui/forms/ExplanationBlock';
import { RadioGroup } from '@/ui/forms/RadioGroup';
import { Message } from '@/ui/Message';
import { PrimaryText } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import { SourceField, sourceForm } from '../sourceForm';
import { fields as texts } from '../texts';
import { FutureStartNotice, MonthField, NameField, required, textField } from './fields';

const useStyles = createStyles(() => ({
  question: { gap: 12, marginTop: 16 },
}));

/**
 * These errors have names of their own because MonthField splits a date into a month and a year
 * value, and the message concerns the pair. Nothing is rendered while no error is set.
 */
const CourseError = ({ name }: { name: 'courseStartInFuture' | 'courseEndInPast' }) => {
  const error = useAppSelector((state) => selectFieldError(state, sourceForm, name));
  return error ? <ExplanationBlock error text={error} mt={0} mb={12} /> : null;
};

/**
 * In the form the answer is a string such as 'YES', unlike the booleans that rules.ts compares for
 * grants and loans.
 */
type FundingProps = { name: 'loans' | 'grants'; title: string; info?: string; testID: string; children: ReactNode };

/** A yes/no question. The children follow a "Yes". */
const Funding = ({ name, title, info, testID, children }: FundingProps) => {
  const styles = useStyles();
  // An unanswered question counts like a "No": both leave the children out.
  const isYes = useAppSelector((state) => selectFieldValue(state, sourceForm, name) === 'YES');
  // Each option gets its own test ID from the question's: "student-income-loan" with the value
  // 'YES' becomes "student-income-loan-yes".
  const options = getRadioOptions(chooseRadios.options).map((option) => ({
    ...option,
    testID: `${testID}-${option.value.toLowerCase()}`,
  }));
  return (
    <>
      <View style={styles.question}>
        <PrimaryText black>{title}</PrimaryText>
        <Message text={info} bold={false} mt={0} />
        <SourceField
          name={name}
          control={RadioGroup}
          label={title}
          options={options}
          checks={required}
          withoutTitle
          hasTopMargin={false}
          hasBottomMargin={false}
        />
      </View>
      {isYes && children}
    </>
  );
};

/**
 * FutureStartNotice reads startDate, which here is the month of the grant, so it sits inside the
 * grants question and goes away with it.
 */
export const StudentFields = () => (
  <>
    <NameField label={texts.school} testID="student-income-school" isOrganization />
    <SourceField {...textField} name="course" label={texts.course} checks={required} testID="student-income-course" />
    <SourceField
      {...textField}
      name="qualification"
      label={texts.qualification}
      checks={required}
      testID="student-income-qualification"
    />
    <Divider mt={8} mb={8} />
    <MonthField name="courseStart" title={texts.courseStart} testID="student-income-course-start" isRequired={false} />
    <CourseError name="courseStartInFuture" />
    <MonthField
      name="courseEnd"
      title={texts.courseEnd}
      testID="student-income-course-end"
      yearsAhead={10}
      isRequired={false}
    />
    <CourseError name="courseEndInPast" />
    <Funding name="loans" title={texts.loanTitle} info={texts.loanInfo} testID="student-income-loan">
      <MonthField name="loanStartDate" title={texts.startLoan} testID="student-income-loan-start" yearsBack={10} />
    </Funding>
    <Funding name="grants" title={texts.grantsTitle} testID="student-income-grant">
      <MonthField
        name="startDate"
        title={texts.startGrant}
        testID="student-income-grant-start"
        yearsBack={10}
        yearsAhead={1}
      />
      <FutureStartNotice />
    </Funding>
  </>
);
