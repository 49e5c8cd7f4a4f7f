import type {
  AdditionalInformation,
  BankEvidence,
  DocumentDescription,
  ItemFields,
  NewDocument,
} from '@/state/shared/evidence/api';
import type { AutomaticVerificationItem, ManualVerificationItem, VerifiableItem } from '@/state/types/rentRecords';
import type { Call, Controls, Me, Routes } from './api.ts';
import { add, find, MINUTE, Refusal, remove } from './api.ts';

/** How long a manual document review takes. */
const REVIEW = MINUTE;

type Status = NonNullable<VerifiableItem['status']>;

/** A stored income, rent or savings item. Its status is derived from the evidence and the time. */
export type Evident<Item extends VerifiableItem> = Item & {
  manualVerificationItems: ManualVerificationItem[];
  automaticVerificationItems: AutomaticVerificationItem[];
  submittedAt?: number;
};

export const statusOf = (item: Evident<VerifiableItem>, now: Date): Status => {
  // Set by a test, a control or a self-certified submission to override the derived status.
  if (item.status) return item.status;
  if (!item.submittedAt) return 'DRAFT';
  if (item.automaticVerificationItems.length > 0 && item.manualVerificationItems.length === 0) return 'AUTO_VERIFIED';
  return now.getTime() < item.submittedAt + REVIEW ? 'VERIFICATION' : 'MANUALLY_VERIFIED';
};

const isSentBack = (status?: Status) => status === 'FEEDBACK_REQUESTED' || status === 'REJECTED';

/** Whether there is anything to submit: the item is new, has changed, or was sent back. */
export const isDue = ({ submittedAt, status }: Evident<VerifiableItem>) => !submittedAt || isSentBack(status);

/** A change undoes the submission. An item that was sent back says so until it is submitted again. */
export const reopen = <Item extends Evident<VerifiableItem>>(item: Item) =>
  Object.assign(item, { submittedAt: undefined, status: isSentBack(item.status) ? item.status : undefined });

/** The section's overall status, for the status record. */
export const sectionOf = (items: Evident<VerifiableItem>[], now: Date) => {
  const found = items.map((item) => statusOf(item, now));
  if (found.length === 0) return 'NO';
  if (found.some(isSentBack)) return 'FAIL';
  if (found.includes('DRAFT')) return 'IN_PROGRESS';
  return found.some((status) => status === 'VERIFICATION') ? 'PENDING' : 'DONE';
};

type ListOf<Item extends VerifiableItem> = (me: Me) => Evident<Item>[];

type Options<Item extends VerifiableItem> = {
  /** Fields derived on each request, such as `evidenceNote`. They can override `readyForSubmit`. */
  derive?: (item: Evident<Item>, call: Call) => Partial<Item>;
  /** The last segment of the path that submits an item. */
  submitStep?: string;
  /** A status that a submission gets at once, whatever the evidence. */
  submittedAs?: (item: Evident<Item>, me: Me) => Status | undefined;
};

/** An item as the back end sends it. */
export const shownItem = <Item extends VerifiableItem>(item: Evident<Item>, call: Call, options: Options<Item>) => ({
  amount: null,
  ...(item as Evident<VerifiableItem>),
  status: statusOf(item, call.now),
  readyForSubmit: item.manualVerificationItems.length + item.automaticVerificationItems.length > 0,
  ...options.derive?.(item, call),
});

/**
 * The routes that income, rent and savings share, for one base path and list. `prove` builds the evidence from the
 * chosen payments or bank.
 */
export const evidence = <Item extends VerifiableItem>(
  path: string,
  listOf: ListOf<Item>,
  prove: (call: Call<BankEvidence>) => Omit<AutomaticVerificationItem, 'id'>,
  options: Options<Item> = {},
): Routes => {
  const itemOf = ({ me, id }: Call) => find(listOf(me), id);
  const changed = (call: Call) => reopen(itemOf(call));
  const shown = (item: Evident<Item>, call: Call) => shownItem(item, call, options);
  const update = (call: Call<ItemFields<Item>>) => shown(Object.assign(changed(call), call.body), call);

  return {
    [`GET ${path}`]: (call) => listOf(call.me).map((item) => shown(item, call)),
    [`POST ${path}`]: (call: Call<ItemFields<Item>>) => {
      const none = { manualVerificationItems: [], automaticVerificationItems: [] };
      return shown(add(listOf(call.me), { ...call.body, ...none } as Omit<Evident<Item>, 'id'>), call);
    },
    [`GET ${path}/:id`]: (call) => shown(itemOf(call), call),
    [`GET ${path}/:id/state`]: (call) => ({ status: statusOf(itemOf(call), call.now) }),
    [`PUT ${path}/:id`]: update,
    [`PATCH ${path}/:id`]: update,
    [`DELETE ${path}/:id`]: ({ me, id }) => remove(listOf(me), id),
    [`POST ${path}/:id/${options.submitStep ?? 'submit-verification'}`]: (call) => {
      const item = itemOf(call);
      if (!shown(item, call).readyForSubmit) throw new Refusal(422, 'Please add your evidence before you submit.');
      Object.assign(item, { submittedAt: call.now.getTime(), status: options.submittedAs?.(item, call.me) });
    },
    [`PUT ${path}/:id/additional-information`]: (call: Call<AdditionalInformation>) =>
      void (changed(call).additionalInformation = call.body.additionalInformation),

    [`POST ${path}/:id/verification-item/manual`]: (call: Call<NewDocument>) => {
      const { docRefId } = call.body;
      const docName = call.world.files[docRefId]?.name ?? 'document';
      return add(changed(call).manualVerificationItems, { docRefId, docName, description: '', status: 'PENDING' });
    },
    [`PATCH ${path}/:id/verification-item/manual/:document`]: (call: Call<DocumentDescription>) =>
      Object.assign(find(changed(call).manualVerificationItems, call.params.document), call.body),
    [`DELETE ${path}/:id/verification-item/manual/:document`]: (call) =>
      remove(changed(call).manualVerificationItems, call.params.document),
    [`POST ${path}/:id/verification-item/automatic`]: (call: Call<BankEvidence>) =>
      add(changed(call).automaticVerificationItems, prove(call)),
    [`DELETE ${path}/:id/verification-item/automatic/:proof`]: (call) =>
      remove(changed(call).automaticVerificationItems, call.params.proof),
  };
};

/** What our team can do with the submitted items of a list: `export const controls = reviewControls('rent', …)`. */
export const reviewControls = (noun: string, listOf: ListOf<VerifiableItem>) => {
  const inReview = (me: Me, now: Date) => listOf(me).filter((item) => statusOf(item, now) === 'VERIFICATION');
  const review = (label: string, status: Status, message?: string) => ({
    label,
    appliesTo: (me: Me, now: Date) => inReview(me, now).length > 0,
    run: (me: Me, now: Date) => {
      for (const item of inReview(me, now)) {
        item.status = status;
        if (message) (item.messageHistory ??= []).push({ createdAt: now.toISOString(), message });
        if (status === 'FEEDBACK_REQUESTED') continue;
        for (const document of item.manualVerificationItems) document.status = message ? 'REJECTED' : 'ACCEPTED';
      }
    },
  });
  return {
    verify: review(`Our team verifies the submitted ${noun}`, 'MANUALLY_VERIFIED'),
    askForMore: review(
      `Our team asks for more evidence of the submitted ${noun}`,
      'FEEDBACK_REQUESTED',
      'Thanks for your documents. Please add one from the last month, then submit again.',
    ),
    reject: review(
      `Our team rejects the submitted ${noun}`,
      'REJECTED',
      'We could not accept your documents, as they do not show your name. Please upload others.',
    ),
  } satisfies Controls;
};
