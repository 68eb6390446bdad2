/*
 * Offers a fixed list of promotional events to signed-in customers and records who joined which
 * one in a set that lives as long as this feature instance, while the augmented reality routes
 * give fixed empty answers.
 */
import { type Feature, ok, signedIn } from '../../routes.ts';

/** Promotional events, which each customer can join once. */
export const events: Feature = () => {
  // Holds one "customer id, space, event code" string per participation, so a customer may join
  // several events but none twice.
  const participants = new Set<string>();
  const promoted = [
    {
      name: 'Semana do churrasco',
      event_code: 'CHURRASCO',
      type: 'prize',
      image_button: '{origin}/api/image/banners/faixa-churrasco.svg',
      image_modal: '{origin}/api/image/banners/evento-churrasco.svg',
      landing_page_url: '{origin}/web/folheteria',
    },
  ];
  return {
    'GET /api/events/promote-events': signedIn(() => ok(promoted)),
    'POST /api/events/promote-events': signedIn(({ customer, body }) => {
      // The has() test must come before add(), or the first attempt would be refused too.
      const entry = `${customer.id} ${body?.event_code}`;
      if (participants.has(entry)) return { status: 400, body: { message: 'Você já participou deste evento.' } };
      participants.add(entry);
      return ok({ registered: true });
    }),
    'GET /api/events/augmented-reality/promotions': signedIn(() => ok([])),
    'POST /api/events/augmented-reality/promotions': signedIn(() => ok({})),
  };
};
