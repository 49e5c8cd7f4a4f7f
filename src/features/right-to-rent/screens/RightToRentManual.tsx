import { useState } from 'react';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { CheckPage } from '@/features/identity/shared/CheckPage';
import { Button } from '@/ui/Button';
import { RadioGroup } from '@/ui/forms/RadioGroup';
import { requestCreateManualVerification } from '../actions';
import { evidenceTypeOf } from '../rules';
import { manual as texts } from '../texts';

type QuestionProps = { label: string; testID: string; value: string; onChange: (value: string) => void };

const Question = ({ label, testID, value, onChange }: QuestionProps) => (
  <RadioGroup
    label={label}
    fs={18}
    withBorder={false}
    hasBottomMargin={false}
    input={{ value, onChange }}
    options={(['yes', 'no'] as const).map((answer) => ({
      value: answer,
      label: CTA[answer],
      testID: `${testID}-${answer}`,
    }))}
  />
);

/** Two questions that pick the evidence of a renter without a UK or Irish photo ID. */
export default function RightToRentManual() {
  const dispatch = useAppDispatch();
  const [haveApplied, setHaveApplied] = useState('');
  const [isTimeLimited, setTimeLimited] = useState('');
  const evidenceType = evidenceTypeOf(haveApplied, isTimeLimited);
  return (
    <CheckPage
      title={texts.title}
      backText={texts.back}
      message={{ text: texts.message }}
      pageFooter={
        <Button
          text={CTA.next}
          disabled={!evidenceType}
          onPress={() => evidenceType && dispatch(requestCreateManualVerification(evidenceType))}
        />
      }
    >
      <Question label={texts.haveApplied} testID="have-applied" value={haveApplied} onChange={setHaveApplied} />
      {haveApplied === 'no' && (
        <Question label={texts.timeLimited} testID="time-limited" value={isTimeLimited} onChange={setTimeLimited} />
      )}
    </CheckPage>
  );
}
