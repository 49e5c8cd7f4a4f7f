import type { RightToRentRequest, RightToRentVerification } from '@/state/rightToRent';
import type {
  NewManualVerification,
  ObtainIdent,
  RequestAnswer,
  ShareCode,
  SubmittedDocuments,
} from '@/state/shared/rightToRent/api';
import type { Call, Control, Controls, Me, Routes, Stage } from '../api.ts';
import { find, newId, Refusal } from '../api.ts';
import type { World } from '../world.ts';
import { requestRightToRent } from './connections.ts';
import { lastSession, sessionsOf } from './identity.ts';

/** While a check has no `status` of its own, that follows from the vendor's session. */
type Check = Omit<RightToRentVerification, 'status'> & {
  status?: RightToRentVerification['status'];
  sessionId?: string;
};

/** The requests themselves arrive in `me.connections.rightToRent`; `answers` has their status by id. */
type RightToRent = { check: Check; answers: Record<string, RightToRentRequest['status']> };

export const start = (): RightToRent => ({ check: { id: newId(), status: 'NOT_STARTED' }, answers: {} });

export const finished: Stage = (me, _now, world) => {
  const [agent] = me.connections.agents;
  agent.rightToRent = true;
  const request = requestRightToRent(me, agent);
  request.isReviewed = true;
  me.rightToRent = {
    check: { id: newId(), type: 'AUTO', sessionId: lastSession(me, world)?.id },
    answers: { [request.id]: 'ACCEPTED' },
  };
};

/** A British or Irish passport is proof by itself, another British document needs more, and the rest are no proof. */
const checkOf = (me: Me, world: World): RightToRentVerification => {
  const { sessionId, ...check } = me.rightToRent.check;
  const session = sessionsOf(me, world).find(({ id }) => id === sessionId);
  if (session?.status !== 'VERIFIED') return { ...check, status: check.status ?? session?.status ?? 'IN_PROGRESS' };
  const { documentType, country, updatedAt } = session;
  const isProof = documentType === 'PASSPORT' && (country === 'GB' || country === 'IE');
  const isInternational = !isProof && country !== 'GB';
  const found = isProof ? 'VERIFIED' : isInternational ? 'ERROR' : 'READY_TO_VERIFY';
  return {
    ...check,
    status: check.status ?? found,
    documentType,
    country,
    idnowVerifiedAt: updatedAt,
    isInternational,
  };
};

const requestsOf = ({ connections, rightToRent }: Me) =>
  connections.rightToRent.map(({ id, isReviewed, companyName, branchName }) => ({
    id,
    isReviewed,
    companyName,
    branchName,
    status: rightToRent.answers[id] ?? 'PENDING',
  }));

const withStatus = (me: Me, ...statuses: RightToRentRequest['status'][]) =>
  requestsOf(me).filter((request) => statuses.includes(request.status));

export const status = (me: Me, _now: Date, world: World) => {
  const check = checkOf(me, world);
  const { agents, rightToRent: requests } = me.connections;
  const isRequested = requests.length > 0 || agents.some((agent) => agent.state === 'active' && agent.rightToRent);
  return {
    rightToRent: isRequested,
    rightToRentVerificationStatus: check.status === 'NOT_STARTED' && !isRequested ? 'NO' : check.status,
    rightToRentVerificationType: check.type ?? 'AUTO',
    rightToRentPendingRequests: withStatus(me, 'PENDING'),
  };
};

const answer =
  (given: RightToRentRequest['status']) =>
  ({ me, body }: Call<RequestAnswer>) => {
    const request = find(requestsOf(me), body.requestId);
    if (request.status === 'COMPLETED') throw new Refusal(409, 'This ID is proof of an active tenancy.');
    me.rightToRent.answers[request.id] = given;
  };

const requireOwn = (me: Me, userId: string) => {
  if (userId !== me.account.id) throw new Refusal(403, 'This is not your Right to Rent check.');
};

const obtainIdent = ({ me, world, body }: Call<ObtainIdent>) => {
  requireOwn(me, body.userId);
  const sessionId = body.idnowVerificationId && find(sessionsOf(me, world), body.idnowVerificationId).id;
  me.rightToRent.check = { id: newId(), type: 'AUTO', sessionId };
};

const submitDocuments = ({ me, world, now, body }: Call<SubmittedDocuments>) => {
  const check = find([me.rightToRent.check], body.verificationId);
  const added = [...body.docRefIds, ...body.documents.map(({ docRefId }) => docRefId)].map((id) => ({
    documentUrl: id,
    documentName: find(Object.values(world.files), id).name,
    createdAt: now.toISOString(),
  }));
  const kept = (check.documents ?? []).filter(({ documentUrl }) => !body.documentsToDelete.includes(documentUrl));
  check.documents = [...kept, ...added];
  check.additionalInfo = body.additionalInfo;
  check.metadata = { ...check.metadata, rtrSharecode: body.rtrSharecode };
  // Without a photo ID there is nothing for our team to verify: the agent sees the originals.
  check.status = check.type === 'MANUAL' ? 'VERIFIED' : 'VERIFICATION';
};

export const routes: Routes = {
  'GET /renter/right-to-rent-request': ({ me }) => ({
    pending: withStatus(me, 'PENDING'),
    active: withStatus(me, 'ACCEPTED', 'READY_TO_COMPLETE', 'COMPLETED'),
    declined: withStatus(me, 'DECLINED'),
  }),
  'POST /renter/right-to-rent-request/accept': answer('ACCEPTED'),
  'POST /renter/right-to-rent-request/decline': answer('DECLINED'),

  'GET /right-to-rent/verification/:id': ({ me, world, id }) => {
    requireOwn(me, id);
    return checkOf(me, world);
  },
  'POST /right-to-rent/obtain-ident': obtainIdent,
  'POST /right-to-rent/obtain-ident-test': obtainIdent,
  'POST /right-to-rent/verification/:id/verification-flow-finished': ({ me, world, id }) => {
    const check = find([me.rightToRent.check], id);
    if (check.type === 'AUTO') check.sessionId ??= lastSession(me, world)?.id;
  },

  'POST /right-to-rent/create-new-manual-verification': ({ me, body }: Call<NewManualVerification>) => {
    me.rightToRent.check = { id: newId(), type: 'MANUAL', metadata: { typeOfProof: body.typeOfProof } };
  },
  'POST /right-to-rent/manual-verification': ({ me: { rightToRent }, body }: Call<ShareCode>) => {
    if (rightToRent.check.type !== 'MANUAL') throw new Refusal(409, 'Please choose your kind of proof first.');
    if (!body.rtrSharecode) throw new Refusal(400, 'Please enter your share code.');
    Object.assign(rightToRent.check, { status: 'VERIFIED', metadata: body });
  },
  'POST /right-to-rent/submit-documents': submitDocuments,
};

type CheckStatus = RightToRentVerification['status'];

const review = (label: string, from: CheckStatus[], to: CheckStatus): Control => ({
  label,
  appliesTo: (me, _now, world) =>
    Boolean(me.rightToRent.check.documents ?? me.rightToRent.check.metadata) &&
    from.includes(checkOf(me, world).status),
  run: (me) => void (me.rightToRent.check.status = to),
});

const advance = (label: string, from: RightToRentRequest['status'][], to: RightToRentRequest['status']): Control => ({
  label,
  appliesTo: (me) => withStatus(me, ...from).length > 0,
  run: (me) => {
    for (const { id } of withStatus(me, ...from)) me.rightToRent.answers[id] = to;
  },
});

export const controls = {
  verify: review('Our team verifies the right-to-rent documents', ['VERIFICATION'], 'VERIFIED'),
  askForMore: review('Our team asks for more right-to-rent documents', ['VERIFICATION', 'VERIFIED'], 'READY_TO_VERIFY'),
  agentReviews: advance('The agent reviews the right to rent', ['ACCEPTED'], 'READY_TO_COMPLETE'),
  tenancyStarts: advance('The agent uses the ID as proof of a tenancy', ['ACCEPTED', 'READY_TO_COMPLETE'], 'COMPLETED'),
} satisfies Controls;
