/*
 * Lets a signed-in customer list the reasons, read the warning and then cancel a product in the
 * wallet. The warning that the check returns also decides whether points come back.
 * `world.walletPrizes` and `world.orby` are read per request, so they may be set up after this
 * feature.
 */
import { type Feature, ok, signedIn } from '../../routes.ts';

declare module '../../routes.ts' {
  interface World {
    prizeCancelation: {
      /**
       * Shown to the customer before a cancellation that costs the points. Cancellations are free while it is empty.
       */
      warning: string;
    };
  }
}

const reasons = [
  { id: 4, description: 'Outro motivo', relevance: 9 },
  { id: 1, description: 'Resgatei por engano', relevance: 1 },
  { id: 3, description: 'Não consigo retirar na loja', relevance: 3 },
  { id: 2, description: 'Quero trocar por outro prêmio', relevance: 2 },
];

/** Cancellation of redeemed prizes, which returns the points. */
export const prizeCancelation: Feature = (world) => {
  const state = { warning: '' };
  world.prizeCancelation = state;
  return {
    'GET /api/fidelity/reason/cancellation': signedIn(() => ok(reasons)),
    'GET /api/fidelity/activation/check/:id': signedIn(() => ok({ message: state.warning })),
    'POST /api/fidelity/activation/cancelate': signedIn(({ customer, body }) => {
      const prize = world.walletPrizes.get(customer.id)?.find(({ id }) => id === body.id);
      // A missing prize fails the type test too, so an unknown id, a voucher and an unlisted
      // reason get the same answer.
      if (prize?.type !== 'product' || !reasons.some(({ id }) => id === body.cancellationId)) {
        return { status: 422, body: { message: 'Este prêmio não pode ser cancelado.' } };
      }
      if (prize.cancelledAt) return { status: 422, body: { message: 'Este prêmio já foi cancelado.' } };
      // Marks the wallet's own object, which is what stops a second call from returning the points
      // twice.
      prize.cancelledAt = new Date().toISOString();
      const { balances } = world.orby;
      // A balance of 200 and a prize of 500 give 700.
      if (!state.warning) balances.set(customer.cpf, (balances.get(customer.cpf) ?? 0) + prize.value);
      return ok({ message: 'Prêmio cancelado' });
    }),
  };
};
