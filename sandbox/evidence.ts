import type {
  AdditionalInformation,
  BankEvidence,
  DocumentDescription,
  ItemFields,
  NewDocument,
} from '@/state/shared/evidence/api';
import type { AutomaticVerificationItem, ManualVerificationItem, VerifiableItem } from '@/state/types/rentRecords';
import type { Call, Me, Routes } from './api.ts';
import { add, find, MINUTE, remove } from './api.ts';

/** How long a manual document review takes. */
const REVIEW = MINUTE;

/** A stored income, rent or savings item. Its status is derived from the evidence and the time. */
export type Evident<Item extends VerifiableItem> = Item & {
  manualVerificationItems: ManualVerificationItem[];
  automaticVerificationItems: AutomaticVerificationItem[];
  submittedAt?: number;
};

export const statusOf = (item: Evident<VerifiableItem>, now: Date): NonNullable<VerifiableItem['status']> => {
  // Set by a test or a control to override the derived status.
  if (item.status) return item.status;
  if (!item.submittedAt) return 'DRAFT';
  if (item.automaticVerificationItems.length > 0) return 'AUTO_VERIFIED';
  return now.getTime() < item.submittedAt + REVIEW ? 'VERIFICATION' : 'MANUALLY_VERIFIED';
};

const shown = <Item extends VerifiableItem>(item: Evident<Item>, now: Date) => ({
  ...item,
  status: statusOf(item, now),
  readyForSubmit: item.manualVerificationItems.length + item.automaticVerificationItems.length > 0,
});

/** The section's overall status, for the status record. */
export const sectionOf = (items: Evident<VerifiableItem>[], now: Date) => {
  const found = items.map((item) => statusOf(item, now));
  if (found.length === 0) return 'NO';
  if (found.includes('DRAFT')) return 'IN_PROGRESS';
  return found.some((status) => status === 'VERIFICATION') ? 'PENDING' : 'DONE';
};

/**
 * The routes that income, rent and savings share, for one base path and list. `prove` builds the evidence from the
 * chosen payments or bank.
 */
export const evidence = <Item extends VerifiableItem>(
  path: string,
  listOf: (me: Me) => Evident<Item>[],
  prove: (call: Call<BankEvidence>) => Omit<AutomaticVerificationItem, 'id'>,
): Routes => {
  const itemOf = ({ me, id }: Call) => find(listOf(me), id);
  const edit = (call: Call, changes: object) =>
    shown(Object.assign(itemOf(call), changes, { submittedAt: undefined, status: undefined }), call.now);
  const update = (call: Call<ItemFields<Item>>) => edit(call, call.body);

  return {
    [`GET ${path}`]: ({ me, now }) => listOf(me).map((item) => shown(item, now)),
    [`POST ${path}`]: ({ me, body, now }: Call<ItemFields<Item>>) => {
      const none = { manualVerificationItems: [], automaticVerificationItems: [] };
      return shown(add(listOf(me), { ...body, ...none } as Omit<Evident<Item>, 'id'>), now);
    },
    [`GET ${path}/:id`]: (call) => shown(itemOf(call), call.now),
    [`GET ${path}/:id/state`]: (call) => ({ status: statusOf(itemOf(call), call.now) }),
    [`PUT ${path}/:id`]: update,
    [`PATCH ${path}/:id`]: update,
    [`DELETE ${path}/:id`]: ({ me, id }) => remove(listOf(me), id),
    [`POST ${path}/:id/submit-verification`]: (call) =>
      void Object.assign(itemOf(call), { submittedAt: call.now.getTime(), status: undefined }),
    [`PUT ${path}/:id/additional-information`]: (call: Call<AdditionalInformation>) =>
      void (itemOf(call).additionalInformation = call.body.additionalInformation),

    [`POST ${path}/:id/verification-item/manual`]: (call: Call<NewDocument>) => {
      const { docRefId } = call.body;
      const docName = call.world.files[docRefId]?.name ?? 'document';
      return add(itemOf(call).manualVerificationItems, { docRefId, docName, description: '', status: 'PENDING' });
    },
    [`PATCH ${path}/:id/verification-item/manual/:document`]: (call: Call<DocumentDescription>) =>
      Object.assign(find(itemOf(call).manualVerificationItems, call.params.document), call.body),
    [`DELETE ${path}/:id/verification-item/manual/:document`]: (call) =>
      remove(itemOf(call).manualVerificationItems, call.params.document),
    [`POST ${path}/:id/verification-item/automatic`]: (call: Call<BankEvidence>) =>
      add(itemOf(call).automaticVerificationItems, prove(call)),
    [`DELETE ${path}/:id/verification-item/automatic/:proof`]: (call) =>
      remove(itemOf(call).automaticVerificationItems, call.params.proof),
  };
};
