import type { AddressChangerRequest, OrderUpdate } from '@/features/address-changer/api';
import type { Call, Me, Routes } from '../api.ts';
import { add, find, Refusal } from '../api.ts';
import { ADDRESS_CHANGER_PRICE } from '../offers.ts';
import type { World } from '../world.ts';

type Change = {
  id: string;
  session: string;
  request: AddressChangerRequest;
  status: 'CREATED' | OrderUpdate['status'];
};

export const start = (): Change[] => [];

/** The payment provider's word counts for more than the app's "FAILED". */
const statusOf = ({ session, status }: Change, world: World) => {
  const order = world.orders.find(({ id }) => id === session);
  return status !== 'APPROVED' && order?.state === 'paid' ? 'PAID' : status;
};

const receiptFor = ({ account }: Me, { amount, slotMoveDestinationAddress: home }: AddressChangerRequest) => ({
  to: account.email,
  subject: 'Your change of address',
  text: `Thank you for your payment of £${amount}. ZozerOrud is telling your providers that you move to ${home.postcode}.`,
  button: 'Open Dovrel',
  link: '/home/services',
});

export const routes: Routes = {
  'POST /address-changer/zozerorud': ({ me, world, body }: Call<AddressChangerRequest>) => {
    if (body.amount !== ADDRESS_CHANGER_PRICE) throw new Refusal(400, 'The price of the address changer has changed.');
    if (body.slotMoveServices.length === 0) throw new Refusal(400, 'Choose at least one service.');
    world.closeCheckouts(me.addressChanger.map((change) => change.session));
    const { id: session } = world.checkout({
      title: 'Address changer',
      amount: Math.round(body.amount * 100),
      paid: body.successUrl,
      declined: body.cancelUrl,
      left: body.cancelUrl,
      receipt: receiptFor(me, body),
    });
    return {
      orderId: add(me.addressChanger, { session, request: body, status: 'CREATED' }).id,
      stripeSession: session,
    };
  },
  'GET /address-changer/order/status': ({ me, world, query }) => ({
    status: statusOf(find(me.addressChanger, query.orderId), world),
  }),
  'PUT /address-changer/order': ({ me, world, body }: Call<OrderUpdate>) => {
    const change = me.addressChanger.find(({ id }) => id === body.orderId);
    if (!change) throw new Refusal(404, 'We can’t find this order.');
    const status = statusOf(change, world);
    if (status === 'APPROVED') return;
    if (body.status === 'APPROVED' && status !== 'PAID')
      throw new Refusal(409, 'We haven’t received your payment yet.');
    change.status = body.status;
  },
};
