/*
 * Defines the requests for saved payment cards and the shapes of their responses. Listing, saving
 * and deleting share one path and differ in the HTTP method; the kind of a card and the
 * provisional card have paths of their own. The class holds no state, and its methods can be
 * called in any order.
 */
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import type { RequestSettings } from '@/core/http/request';

/**
 * A saved card as the safe returns it. `tokenId` identifies the card when it is deleted.
 */
export interface SafeToken {
  readonly holderName: string;
  readonly maskedCardNumber: string;
  /** "08/2027" */
  readonly validTo: string;
  readonly expired: boolean;
  readonly nurCard: boolean;
  readonly cardCode: string;
  readonly tokenId: string;
  readonly dateCreated: string;
  readonly cardBrand: string;
}

/** Provisional card: pays with the co-branded card before it arrives. */
export interface NurVoucher {
  readonly cardCode: string;
  readonly expirationDate: string;
  readonly cardName: string;
  readonly limit: number;
  readonly transactionLimit: number;
}

export interface CardToSave {
  readonly cardNumber: string;
  readonly expirationDate: string;
  readonly holderName: string;
}

const SAFE = 'v2/checkout/cardSafe';

/** Requests to the safe in which the back-end stores the customer's payment cards. */
export class LegacyMyCardsService extends BaseService {
  /**
   * The optional settings let a subclass add headers to the requests.
   */
  constructor(settings?: RequestSettings) {
    super(API.ECOMMERCE, settings);
  }

  getMyCards() {
    // The type describes the expected response but checks nothing at runtime.
    return this.get<{ readonly content: { readonly tokens: readonly SafeToken[] } }>(SAFE);
  }

  saveCard(card: CardToSave) {
    return this.post(SAFE, card);
  }

  /**
   * Encodes the id, so that a `/` in it is sent as `%2F` and isn't read as part of the path.
   */
  deleteCard(tokenId: string) {
    return this.delete(SAFE, encodeURIComponent(tokenId));
  }

  /** Returns the code of the card's kind. */
  getCardType(cardNumber: string) {
    return this.get<{ readonly content: string }>(`v2/checkout/card/${cardNumber}`);
  }

  getNurVoucher() {
    // `content` may be null or absent, so callers have to handle both.
    return this.get<{ readonly content?: NurVoucher | null }>('v2/checkout/nurVoucher');
  }
}
