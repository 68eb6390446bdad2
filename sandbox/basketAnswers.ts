import { groupRecord } from './basketRecords.ts';
import { type Basket, type BasketGroup, Refusal } from './baskets.ts';
import type { Customer } from './data/customers.ts';
import { type Answer, type Call, ok, signedIn, type World } from './routes.ts';

/** The live channel is faster than the answer that it follows. */
const PUBLISH_AFTER_MS = 30;

type SignedIn = Call & { readonly customer: Customer };

/** How the back-end answers for baskets, and tells everybody of a change. */
export function basketAnswers(world: World) {
  const tell = (group: BasketGroup, changed?: readonly Basket[]) => groupRecord(world, group, changed);

  /** Counts a change of the group, and tells it on the live channel. */
  function publish(group: BasketGroup) {
    group.version++;
    group.changedDate = new Date().toISOString();
    const prefix = group.department === 'ecom' || group.department === 'scango' ? 'mkp-' : '';
    const topic = `/topic/${prefix}${world.brand}-${group.customer.id}-${group.id}`;
    setTimeout(() => world.live.publish(topic, tell(group)), PUBLISH_AFTER_MS);
  }

  /** Refusals carry the numeric code and the key that the app goes by. */
  const answering = (answer: (call: SignedIn) => Answer) =>
    signedIn((call) => {
      try {
        return answer(call);
      } catch (error) {
        if (!(error instanceof Refusal)) throw error;
        return { status: error.code, body: { code: error.code, error: error.message } };
      }
    });

  /** Does something to the group that the path names. Answers the whole group unless `change` answers itself. */
  const changing = (change: (group: BasketGroup, call: SignedIn) => Answer | void) =>
    answering((call) => {
      const group = world.baskets.find(call.params.group, call.customer);
      const answer = change(group, call);
      publish(group);
      return answer ?? ok(tell(group));
    });

  return { tell, publish, answering, changing };
}
