import type { SentPreferences } from '@/features/rental-preferences/api';
import type { RenterMovingDetails } from '@/state/rentalPreferences';
import type { WhyChooseAnswer } from '@/core/domain/whyJoined';
import type { MoveInAddress, MoveInCardAction, MoveInDate, OpenBody } from '@/state/shared/moving/api';
import type { Address } from '@/state/types/address';
import type { Call, Controls, Me, Routes, Settings, Stage } from '../api.ts';
import { dayFrom, externalUrl, newId, Refusal, SECOND } from '../api.ts';

type Answer =
  | 'ALREADY_MOVED'
  | 'GUARANTOR'
  | 'MOVING_IN_PROGRESS'
  | 'MOVING_IN_PROGRESS_NO_DATE'
  | 'NO_USER_ANSWER'
  | 'OTHER';

type Moving = {
  whyJoined: { answer?: Answer; moveInDate?: string };
  checklist: { position: 'TOP' | 'BOTTOM'; status?: 'INITIATED' | 'INPROGRESS' | 'COMPLETED'; date?: string };
  response: object;
  address?: Address & { id: string };
  details: { movingDate?: string | null; movingDetails?: object };
  preferences: object;
  /** When the rental profile was completed, in epoch milliseconds. */
  preferredAt: number;
  submittedAt: number;
  remindAt?: string;
};

export const start = (): Moving => ({
  whyJoined: {},
  checklist: { position: 'TOP' },
  response: {},
  details: {},
  preferences: {},
  preferredAt: 0,
  submittedAt: 0,
});

export const halfway: Stage = ({ moving }, now) => {
  moving.whyJoined = { answer: 'MOVING_IN_PROGRESS', moveInDate: dayFrom(now, 40) };
  moving.checklist = { position: 'TOP', status: 'INITIATED', date: dayFrom(now, 40) };
};

export const finished: Stage = ({ moving }, now) => {
  moving.checklist.status = 'INPROGRESS';
  moving.preferredAt = now.getTime() - SECOND;
  moving.preferences = {
    smoking: false,
    pets: true,
    describeYourPets: 'One elderly cat, who sleeps all day.',
    children: { have: false, amount: 0 },
    bedrooms: 2,
    furnish: 'Unfurnished',
    accessibilityRequirements: { have: false, comment: '' },
  };
  moving.details = {
    movingDate: dayFrom(now, 40),
    movingDetails: { knowDate: true, knowAddress: false, billsIncludedInRent: false, sharedHousehold: false },
  };
};

export const guarantor: Stage = ({ moving }) => {
  moving.whyJoined = { answer: 'GUARANTOR' };
};

export const status = ({ moving }: Me) => ({ rentalPreferences: { status: moving.preferredAt ? 'DONE' : 'NO' } });

const checklistOf = ({ moving: { checklist } }: Me) => ({
  content: [],
  position: checklist.position,
  isChecklistExist: Boolean(checklist.status),
  ...(checklist.status && { checklist: { status: checklist.status } }),
  ...(checklist.date && { movingDate: { date: checklist.date } }),
});

export const routes: Routes = {
  'GET /renter-moving/checklist': ({ me }) => checklistOf(me),
  'PUT /renter-moving/checklist': ({ me, body }: Call<MoveInCardAction>) => {
    const isStart = body.action === 'START';
    Object.assign(me.moving.checklist, {
      position: isStart ? 'TOP' : 'BOTTOM',
      status: isStart ? 'INPROGRESS' : 'INITIATED',
    });
  },
  'PUT /renter-moving/checklist/moving-date': ({ me, body }: Call<MoveInDate>) =>
    void (me.moving.checklist.date = body.date),
  'PUT /renter-moving/checklist/response': ({ me, body }: Call<OpenBody>) => (me.moving.response = body),
  'POST /renter-moving/start-over': ({ me }) => {
    me.moving.checklist = { position: 'TOP' };
    return checklistOf(me);
  },
  'POST /renter-moving/remind-me-later': () => ({ status: 'INITIATED' }),

  'GET /renter-moving/questionnaire/why-choose-dovrel': ({ me }) => me.moving.whyJoined,
  // Without a date, keep the previous one.
  'POST /renter-moving/questionnaire/why-choose-dovrel': ({ me, body }: Call<WhyChooseAnswer>) =>
    void Object.assign(me.moving.whyJoined, body),

  'GET /renter-moving/move/address': ({ me }) => ({ address: me.moving.address }),
  'POST /renter-moving/move/address': ({ me, body }: Call<MoveInAddress>) =>
    (me.moving.address = { ...body, id: newId() }),
  'PUT /renter-moving/move/address': ({ me, body }: Call<MoveInAddress>) =>
    (me.moving.address = { ...body, id: me.moving.address?.id ?? newId() }),
  'DELETE /renter-moving/move/address': ({ me }) => void delete me.moving.address,

  'GET /renter-moving/move/details': ({ me }) => ({
    ...me.moving.details,
    movingAddress: me.moving.address,
  }),
  // Replace rather than merge, so that cleared answers are removed.
  'POST /renter-moving/move/details': ({ me, body, now }: Call<Partial<RenterMovingDetails>>) => {
    const { movingDate, movingAddress, movingDetails } = body;
    // Nobody who knows their next home is asked for preferences.
    if (movingDetails?.knowDate || movingDetails?.knowAddress) me.moving.preferredAt = now.getTime();
    me.moving.details = { movingDate, movingDetails };
    me.moving.address = movingAddress ? { ...movingAddress, id: movingAddress.id ?? newId() } : undefined;
  },

  'GET /renter-moving/move/is-submitted': ({ me }) => ({ isMoveInSubmittedToJMI: me.moving.submittedAt > 0 }),
  'POST /renter-moving/move/submit': ({ me: { account, moving }, now }) => {
    const hasDate = !Number.isNaN(Date.parse(moving.whyJoined.moveInDate ?? ''));
    if (!account.phone || !hasDate || !moving.address)
      throw new Refusal(400, 'Some of your move in details are missing.');
    moving.submittedAt ||= now.getTime();
  },
  'POST /renter-moving/move/set-reminder': ({ me, now }) => void (me.moving.remindAt = dayFrom(now, 14)),
  'GET /renter-moving/move/jmi-link': ({ me, headers }) =>
    me.moving.submittedAt ? { lmiDirectLink: externalUrl(headers, '/sandbox/partner/just-move-in') } : {},

  'GET /rental-preferences/renter': ({ me }) => ({ ...me.moving.preferences, renterId: me.account.id }),
  'PUT /rental-preferences/renter': ({ me, body, now }: Call<SentPreferences>) => {
    me.moving.preferences = body;
    me.moving.preferredAt = now.getTime();
  },
};

export const settings: Settings = () => ({
  join_dovrel: {
    leasecard: {
      title: 'I’m looking for a home to rent',
      body: 'Build your Leasecard once, and show every agent that you are ready to move.',
    },
    hearthwell: {
      title: 'I already rent my home',
      body: 'Let the rent you pay build your credit score.',
    },
    guarantor: {
      title: 'I’m a guarantor',
      body: 'Vouch for somebody’s rent, and see what it means for you.',
    },
    other: { title: 'Something else', body: 'Have a look around first. You can change this later.' },
  },
  moving_check_list: true,
  moving_check_list_popup: {},
});

export const controls = {
  offerHelp: {
    label: 'We offer help with the move',
    appliesTo: ({ moving }) => !moving.submittedAt,
    run: ({ account, moving }, _now, world) => {
      world.mail({
        to: account.email,
        subject: moving.remindAt ? 'Do you know your move in details yet?' : 'Let us help with your move',
        text: 'Tell us when and where you move, and Just Move In sets up your new home.',
        button: 'Add my move in details',
        link: '/move-in',
      });
      delete moving.remindAt;
    },
  },
  askIfMoved: {
    label: 'We ask whether the renter has moved in',
    run: ({ account }, _now, world) => {
      // A sandbox e-mail has one button.
      for (const hasMoved of [false, true]) {
        world.mail({
          to: account.email,
          subject: 'Have you moved in?',
          text: 'Let us know, so that we can keep your profile up to date.',
          button: hasMoved ? 'Yes, I have moved in' : 'Not yet',
          link: `/move-in-dialog?alreadyMovedIn=${hasMoved}`,
        });
      }
    },
  },
} satisfies Controls;
