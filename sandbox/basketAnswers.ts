import { groupRecord } from './basketRecords.ts';
import { type Basket, type BasketGroup, Refusal } from './baskets.ts';
import type { Customer } from './data/customers.ts';
import { type Answer, type Call, ok, signedIn, type World } from './routes.ts';

/** Delays messages on the live channel, which would otherwise overtake the response. */
const PUBLISH_AFTER_MS = 30;

type SignedIn = Call & { readonly customer: Customer };

/** Builds the responses of the basket routes, and publishes changes. */
export function basketAnswers(world: World) {
  const tell = (group: BasketGroup, changed?: readonly Basket[]) => groupRecord(world, group, changed);

  /** Raises the group's version and publishes the group on the live channel. */
  function publish(group: BasketGroup) {
    group.version++;
    group.changedDate = new Date().toISOString();
    const prefix = group.department === 'ecom' || group.department === 'scango' ? 'mkp-' : '';
    const topic = `/topic/${prefix}${world.brand}-${group.customer.id}-${group.id}`;
    setTimeout(() => world.live.publish(topic, tell(group)), PUBLISH_AFTER_MS);
  }

  /** Turns a refusal into a response with the numeric code and the key that the app reads. */
  const answering = (answer: (call: SignedIn) => Answer) =>
    signedIn((call) => {
      try {
        return answer(call);
      } catch (error) {
        if (!(error instanceof Refusal)) throw error;
        return { status: error.code, body: { code: error.code, error: error.message } };
      }
    });

  /**
   * Handles a route that changes the group in its path. Responds with the whole group, unless `change` returns a
   * response.
   */
  const changing = (change: (group: BasketGroup, call: SignedIn) => Answer | void) =>
    answering((call) => {
      const group = world.baskets.find(call.params.group, call.customer);
      const answer = change(group, call);
      publish(group);
      return answer ?? ok(tell(group));
    });

  return { tell, publish, answering, changing };
}
