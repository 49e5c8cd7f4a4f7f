import { useState } from 'react';
import {
  DATE_FORMAT,
  DATE_FORMAT_DASHED,
  formatDate,
  formatDateSlashToDash,
  getDateByFormat,
  today,
} from '@/core/dates';
import { push } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { updateDate } from '@/state/sky';
import { Button } from '@/ui/Button';
import { Calendar } from '@/ui/forms/Calendar';
import { FlowPage } from '@/ui/page/FlowPage';
import { useFlowFrame } from '../parts/useFlowFrame';
import { skyPage as texts } from '../texts';

export default function SkyDate() {
  const dispatch = useAppDispatch();
  const stored = formatDateSlashToDash(useAppSelector((state) => state.sky.skyDate));
  const [startDate] = useState(() => formatDate(today(), DATE_FORMAT_DASHED));
  // A day chosen on an earlier visit may have passed since.
  const [day, setDay] = useState(stored >= startDate ? stored : undefined);

  const next = () => {
    dispatch(updateDate(formatDate(getDateByFormat(day, DATE_FORMAT_DASHED) ?? today(), DATE_FORMAT)));
    dispatch(push('/services/sky/sky-load'));
  };

  return (
    <FlowPage
      {...useFlowFrame(texts.yourAddress)}
      title={texts.selectADateToDiscuss}
      message={{ text: texts.skyWillPhoneYouOn }}
      footer={<Button text={CTA.continue} disabled={!day} onPress={next} />}
    >
      <Calendar value={day} onChange={setDay} minDate={startDate} />
    </FlowPage>
  );
}
