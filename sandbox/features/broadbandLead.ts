import type { Lead } from '@/features/broadband-lead/api';
import type { Call, Controls, Routes } from '../api.ts';
import { dayFrom, Refusal } from '../api.ts';

type State = { leads: Lead[]; refusesNext: boolean };

export const start = (): State => ({ leads: [], refusesNext: false });

export const routes: Routes = {
  'POST /sky/lead': ({ me: { broadbandLead }, body, now }: Call<Lead>) => {
    if (!(body.bestDateToCall >= dayFrom(now, 0).slice(0, 10)))
      throw new Refusal(400, 'Choose a day that hasn’t passed.');
    const status = !broadbandLead.refusesNext;
    broadbandLead.refusesNext = false;
    if (status) broadbandLead.leads.push(body);
    return { status };
  },
};

export const controls = {
  refuse: {
    label: 'Sky will refuse the next request for a call',
    appliesTo: (me) => !me.broadbandLead.refusesNext,
    run: (me) => {
      me.broadbandLead.refusesNext = true;
    },
  },
} satisfies Controls;
