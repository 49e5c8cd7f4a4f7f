import { useState } from 'react';
import type { ComponentProps } from 'react';
import { formatDateDashToSlash } from '@/core/dates';
import { OPTIONS } from '@/core/domain/whyJoined';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { saveWhyJoined } from '@/state/shared/home/actions';
import { CalendarDialog } from '@/ui/forms/CalendarDialog';
import { moveInDateDetails as texts } from '../texts';
import { DetailRow } from './DetailRow';

type Props = Pick<ComponentProps<typeof DetailRow>, 'load'> & { date?: string; onSaved: (date: string) => void };

/** The tenancy's start date, which the back end keeps with the reason for joining. */
export const StartDateRow = ({ date, load, onSaved }: Props) => {
  const dispatch = useAppDispatch();
  const [isPicking, setPicking] = useState(false);
  const save = async (day: string) => {
    const moveInDate = `${day}T00:00:00.000Z`;
    await dispatch(saveWhyJoined({ answer: OPTIONS.MOVING_IN_PROGRESS, moveInDate }));
    onSaved(moveInDate);
  };
  return (
    <>
      <DetailRow
        {...texts.date}
        value={formatDateDashToSlash(date)}
        load={load}
        testID="move-in-date-field"
        onPress={() => setPicking(true)}
      />
      <CalendarDialog
        {...texts.calendar}
        btnText={CTA.continue}
        isVisible={isPicking}
        initialValue={date}
        onDateSelect={save}
        onClose={() => setPicking(false)}
      />
    </>
  );
};
