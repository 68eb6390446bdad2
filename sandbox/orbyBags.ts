/*
 * Keeps the members' bags in memory and describes them in the form that the endpoints return.
 * Reading and changing both start from `linesOf`, which gives an empty list for a member without a
 * bag, so no bag has to be created first. `withCartToken` stands apart from the class: it finds
 * the member for a request's token before the wrapped endpoint runs.
 */
import type { OrbyMember } from './data/orby/members.ts';
import { type Offer, type Prize, sellerOf } from './data/orby/prizes.ts';
import type { Orby } from './orby.ts';
import { type Answer, type Call, type Handler, unauthorized } from './routes.ts';

interface BagLine {
  readonly commerceItemId: string;
  readonly prize: Prize;
  readonly offer: Offer;
  readonly phone: string | null;
  /**
   * The one field that changes: `add` raises it on the stored line itself.
   */
  quantity: number;
}

/** Bags of the members, by CPF. */
export class OrbyBags {
  private readonly bags = new Map<string, BagLine[]>();
  /**
   * Shared by all bags and never reset, so a removed line's id isn't given out again.
   */
  private lastId = 0;

  /** Oldest line first. */
  linesOf = (cpf: string): readonly BagLine[] => this.bags.get(cpf) ?? [];
  totalOf = (cpf: string) => this.linesOf(cpf).reduce((sum, { offer, quantity }) => sum + offer.points * quantity, 0);
  empty = (cpf: string) => void this.bags.delete(cpf);

  add(cpf: string, prize: Prize, offer: Offer, phone: string | null) {
    const lines = this.linesOf(cpf);
    // The phone counts too: the same offer for two numbers makes two lines, while repeats without
    // a phone merge, as null equals null.
    const same = lines.find((line) => line.offer.sku === offer.sku && line.phone === phone);
    if (same) same.quantity++;
    else {
      const commerceItemId = `ci${(this.lastId += 1)}`;
      // Appending keeps the oldest line first. The list must be stored, since the empty one from
      // `linesOf` isn't in the map.
      this.bags.set(cpf, [...lines, { commerceItemId, prize, offer, phone, quantity: 1 }]);
    }
  }

  remove(cpf: string, commerceItemId: string) {
    const lines = this.linesOf(cpf);
    // An unknown id changes nothing, and removing the last line leaves an empty list, which reads
    // like no bag.
    this.bags.set(
      cpf,
      lines.filter((line) => line.commerceItemId !== commerceItemId),
    );
  }

  /** Response to every request about the bag. */
  recordOf(cpf: string) {
    // Amounts count units but `numberOfItems` counts lines: an offer of 500 points added twice
    // gives an amount of 1000 and one item.
    const lines = this.linesOf(cpf);
    return {
      items: lines.map(({ commerceItemId, prize, offer, phone, quantity }) => {
        const variant = Object.entries(offer.choice).map(([optionName, optionValue]) => ({ optionName, optionValue }));
        return {
          commerceItemId,
          productId: prize.id,
          catRefId: offer.sku,
          quantity,
          unitPrice: offer.points,
          amount: offer.points * quantity,
          displayName: prize.name,
          partnerName: sellerOf(prize, offer),
          primaryThumbImageURL: `${prize.picture}.svg`,
          variant,
          variantText: variant.map(({ optionName, optionValue }) => `${optionName}: ${optionValue}`).join(', '),
          available: prize.obstacle !== 'soldOutInBag',
          ...(phone && { additionalInfo: { phone } }),
        };
      }),
      orbySaleAmount: this.totalOf(cpf),
      numberOfItems: lines.length,
    };
  }
}

/** Wraps an endpoint that takes the bag's own token, which identifies the member. */
export const withCartToken =
  ({ cartTokens }: Orby, answer: (call: Call & { readonly member: OrbyMember }) => Answer): Handler =>
  (call) => {
    // The map holds bare tokens, so the scheme is cut off before the lookup.
    const member = cartTokens.get((call.headers.authorization ?? '').replace('Bearer ', ''));
    return member ? answer({ ...call, member }) : unauthorized('Invalid cart token');
  };
