import { BasketGroup } from '@/core/models/BasketGroup';

/** Returns the cart of a response; throws if there is none. */
export function groupFrom(answer: object | null | undefined) {
  const group = new BasketGroup(answer);
  if (!group.id) throw new Error('no cart came');
  return group;
}
