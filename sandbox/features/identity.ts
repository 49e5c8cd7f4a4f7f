/*
 * Plays the identity check of an outside vendor. Opening a session creates a check in
 * `world.checks`, and the session keeps just its id, so the outcome is looked up anew on each read
 * and a late change reaches all views. The renter then submits a session, or a reason for having
 * no photo ID, as `proof`. From that proof `recordOf` derives the record, and `status` turns the
 * record into the state of the section. Opening a session alone doesn't change that state.
 */
import type { IdentityUpdate, TestStart, UserIdentityVerification } from '@/features/identity/api';
import type { VendorVerification } from '@/state/idnowVerification';
import type { Call, Controls, Me, Routes, Stage } from '../api.ts';
import { daysFrom, find, newId, Refusal } from '../api.ts';
import type { Check, World } from '../world.ts';

/** A session at the vendor. Its outcome is that of the check `identId` in `world.checks`. */
type Session = { id: string; identId: string; testScenario?: string; updatedAt: string };

type Identity = {
  sessions: Session[];
  /** The renter's proof: a session, or the reason for having no photo ID. */
  proof: { sessionId: string } | { reason: string } | null;
  /**
   * Set by a control. It has the same effect as an active agent with `idVerification`: without a
   * proof the section becomes 'REQUIRED'.
   */
  isRequired: boolean;
};

export const start = (): Identity => ({ sessions: [], proof: null, isRequired: false });

const vendorStatuses = {
  open: 'IN_PROGRESS',
  left: 'IN_PROGRESS',
  review: 'VERIFICATION',
  passed: 'VERIFIED',
  failed: 'ERROR',
  fraud: 'BLOCKED',
} as const;

/**
 * Maps a test scenario to the state its check should end in. The key type admits undefined so that
 * `openSession` can look up a missing scenario; that gives undefined, meaning no simulated
 * outcome.
 */
const scenarios = new Map<string | undefined, Check['state']>([
  ['HAPPYPATH', 'passed'],
  ['FRAUDIDENT', 'fraud'],
  ['CANCELED', 'left'],
  ['CHECKPENDING', 'review'],
]);

/** The renter's vendor sessions as the back end shows them, oldest first. */
export const sessionsOf = (me: Me, world: World) =>
  me.identity.sessions.map(({ testScenario, ...session }) => {
    // `document` is undefined until the check has one. Spreading undefined adds nothing, and
    // `totalDocuments` is then 2, as for all documents other than a passport.
    const { state, document } = find(world.checks, session.identId);
    return {
      ...session,
      ...document,
      status: vendorStatuses[state],
      metadata: { testMode: Boolean(testScenario), testScenario },
      totalDocuments: document?.documentType === 'PASSPORT' ? 1 : 2,
    } satisfies VendorVerification;
  });

export const lastSession = (me: Me, world: World) => sessionsOf(me, world).at(-1);

const openSession = ({ me, world, now }: Pick<Call, 'me' | 'now' | 'world'>, testScenario?: string) => {
  const title = `The photo ID of ${me.account.firstName} ${me.account.lastName}`;
  const check = world.check({ title, back: '/redirect-from-idnow', simulated: scenarios.get(testScenario) });
  const session = { id: newId(), identId: check.id, testScenario, updatedAt: now.toISOString() };
  me.identity.sessions.push(session);
  // Reads the new session back through `sessionsOf`, so that the caller gets the vendor's shape
  // and status instead of the stored object.
  return find(sessionsOf(me, world), session.id);
};

/** Adds a session that is already over, for ready accounts and samples. */
const addPassedCheck = (me: Me, now: Date, world: World, documentType = 'PASSPORT', country = 'GB') => {
  const { id, identId } = openSession({ me, world, now: new Date(daysFrom(now, -20)) });
  // Writes to the check, not to the session, because that is where `sessionsOf` reads state and
  // document. The session returned by `openSession` was built earlier and doesn't show this
  // change, so just its id is passed on.
  Object.assign(find(world.checks, identId), { state: 'passed', document: { documentType, country } });
  return id;
};

export const finished: Stage = (me, now, world) => {
  me.identity.proof = { sessionId: addPassedCheck(me, now, world) };
};

const recordOf = (me: Me, world: World): UserIdentityVerification | undefined => {
  const { proof } = me.identity;
  if (!proof) return undefined;
  if ('reason' in proof) return { status: 'NO_PHOTO_ID', additionalInfo: proof.reason };
  // The proof holds no status of its own. A session submitted during review therefore changes the
  // record as soon as its check is settled.
  const session = find(sessionsOf(me, world), proof.sessionId);
  return { status: session.status, documentType: session.documentType };
};

/**
 * The second of two translations. A check in 'review' is 'VERIFICATION' to the vendor and
 * 'PENDING' here; one that was 'left' is 'IN_PROGRESS' in both.
 */
const sectionStatuses = {
  BLOCKED: 'COMPLETE',
  ERROR: 'ERROR',
  IN_PROGRESS: 'IN_PROGRESS',
  NO_PHOTO_ID: 'COMPLETE',
  VERIFICATION: 'PENDING',
  VERIFIED: 'COMPLETE',
};

export const status = (me: Me, _now: Date, world: World) => {
  const record = recordOf(me, world);
  const isAsked = me.connections.agents.some(({ state, idVerification }) => state === 'active' && idVerification);
  // Matters just while there is no proof; after that, the record decides, whether or not anybody
  // asked for it.
  const untouched = isAsked || me.identity.isRequired ? 'REQUIRED' : 'NO';
  return { identityVerificationStatus: record ? sectionStatuses[record.status] : untouched };
};

export const routes: Routes = {
  'GET /identity-verification/current': ({ me, world }) => lastSession(me, world),
  'GET /identity-verification/list': ({ me, world }) => sessionsOf(me, world),
  'POST /identity-verification/start': (call) => openSession(call),
  'POST /identity-verification/start-test': (call: Call<TestStart>) => {
    // Leaving out the scenario repeats that of the latest session. If there is none, or it wasn't
    // a test, the value is undefined, which isn't a key of the map, and the request is refused.
    const scenario = call.body.scenario ?? call.me.identity.sessions.at(-1)?.testScenario;
    if (!scenarios.has(scenario)) throw new Refusal(400, 'This test scenario is not known.');
    return openSession(call, scenario);
  },

  'GET /user/id-verification': ({ me, world }) => {
    const record = recordOf(me, world);
    if (!record) throw new Refusal(404, 'Identity verification not found');
    return record;
  },
  'GET /user/id-verification/idnow-verification': ({ me, world }) => ({
    idnowVerifications: sessionsOf(me, world).filter((one) => ['VERIFIED', 'VERIFICATION'].includes(one.status)),
  }),
  'POST /user/id-verification': ({ me, world, body }: Call<IdentityUpdate>) => {
    if ('noPhotoId' in body) {
      // An empty reason is refused, and exactly 255 characters still pass.
      if (!body.reason || body.reason.length > 255)
        throw new Refusal(400, 'Please give a reason of up to 255 characters.');
      me.identity.proof = { reason: body.reason };
    } else {
      // An unfinished session is accepted as the first proof. If there is a proof already, be it a
      // session or a reason, an unfinished session leaves it in place and the old record is
      // returned.
      const session = find(sessionsOf(me, world), body.idnowVerificationId ?? '');
      // Stopping half-way doesn't cost the renter an earlier proof.
      if (session.status !== 'IN_PROGRESS' || !me.identity.proof) me.identity.proof = { sessionId: session.id };
    }
    return recordOf(me, world);
  },
};

const inReview = (me: Me, world: World) =>
  me.identity.sessions.map(({ identId }) => find(world.checks, identId)).filter(({ state }) => state === 'review');

const endReview = (label: string, state: Check['state']) => ({
  label,
  appliesTo: (me: Me, _now: Date, world: World) => inReview(me, world).length > 0,
  run: (me: Me, _now: Date, world: World) => {
    // Settles all of the renter's sessions under review, not just the one used as proof. With
    // 'failed', a submitted session becomes 'ERROR', and so does the section.
    for (const check of inReview(me, world)) check.state = state;
  },
});

export const controls = {
  agentRequires: {
    label: 'A letting agent asks for an identity check',
    // Hidden once the renter has been asked or has given a proof, when asking would change nothing
    // in the section.
    appliesTo: ({ identity }) => !identity.isRequired && !identity.proof,
    run: ({ identity }) => void (identity.isRequired = true),
  },
  pass: endReview('The vendor accepts the photo ID after a closer look', 'passed'),
  fail: endReview('The vendor refuses the photo ID after a closer look', 'failed'),
} satisfies Controls;
