import { BasketGroup } from '@/models/BasketGroup';

/** The cart of an answer that holds one. */
export function groupFrom(answer: object | null | undefined) {
  const group = new BasketGroup(answer);
  if (!group.id) throw new Error('no cart came');
  return group;
}
