/*
 * Registers customers who scan a till's code, and supplies the help page that explains it. Each
 * valid scan is appended to a list on the world, where other features can read who stands at which
 * till.
 */
import { names } from '../../data/brands.ts';
import { stores } from '../../data/stores.ts';
import { type Feature, ok, signedIn } from '../../routes.ts';

declare module '../../routes.ts' {
  interface World {
    /** Customers who identified at a till, newest last. */
    atTill: { readonly cpf: string; readonly storeId: number; readonly posId: string }[];
  }
}

/** Customers identify at a till by scanning its code. */
export const tills: Feature = (world) => {
  world.atTill = [];
  const { programme } = names[world.brand];
  world.information.mobile_payment = {
    elements: [
      { type: 'title', content: 'Identifique-se no caixa' },
      {
        type: 'text',
        content: `Leia o código QR do caixa com o seu celular e receba os descontos do ${programme} sem dizer o CPF.`,
      },
      { type: 'image', content: '{origin}/api/image/produtos/celular.svg' },
      { type: 'title', content: 'Onde funciona?' },
      { type: 'touchable', content: { text: 'Ver as lojas perto de você', action: 'pushToIdAvailableStores' } },
    ],
  };
  return {
    'POST /api/mobile-payment/:brand/conversation': signedIn(({ customer, body }) => {
      // A missing body or location leaves both values undefined, which ends in the 422 below
      // instead of an exception.
      const { storeId, posId } = body?.location ?? {};
      const store = stores.find(({ id }) => id === Number(storeId));
      if (body?.type !== 'simple' || body.origin !== 'store' || !store?.mobile_payment || !posId) {
        return { status: 422, body: { message: 'till.unknown' } };
      }
      // Stores the id of the store found, as a number, even if the request sent a string. The
      // list's new length serves as conversation id, so the first scan gets 1.
      world.atTill.push({ cpf: customer.cpf, storeId: store.id, posId: String(posId) });
      return ok({ conversationId: world.atTill.length });
    }),
  };
};
