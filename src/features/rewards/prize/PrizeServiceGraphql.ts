/*
 * Sends GraphQL documents about prizes as POST requests and returns the reply in its envelope.
 * Each public method picks a document and its variables and hands them to one private helper,
 * which also gives the reply its type. The envelope is passed on as it comes, so callers must look
 * at the errors before they use the data.
 */
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

import type { PrizePreview } from './preview';

/**
 * GraphQL reports failures inside the body, so a reply can arrive normally and still carry errors
 * and no data.
 */
interface Envelope<Data> {
  readonly data?: Data | null;
  /** Not empty when the request has failed. */
  readonly errors?: readonly { readonly customMessage?: string }[] | null;
}

/**
 * Names before a colon are aliases: the reply says `points` where the schema says `progress`, so
 * changing an alias changes what readers of the preview receive.
 */
const PREVIEW = `{
  orbySecurityCode { pinCode }
  points: progress
  goals {
    id
    moneyToSpend: value
    coinsAchieved: coins_achieved
    isAchieved: is_achieved
    isAvailable: is_available
    activatedAt: activated_at
    order
    points
  }
  orbyStatus { isActive }
  orbyCreditsRule {
    moneyAmount
    orby
    defaultRule { moneyAmount orby startsAt isLinkedToGoal }
    promotionalRule { moneyAmount orby startsAt endsAt isLinkedToGoal }
  }
  allMissions {
    id startsAt endsAt name description image completedAt orbyCredits goal maxConclusions timesAchieved
  }
}`;

const DETAIL = `query prizeDetail($prizeId: String!) {
  prizeDetail(prizeId: $prizeId) {
    id
    name: description
    image
    coins
    type
    updateData: update_data
    outOfStock: out_of_stock
    instructions
    regulation
  }
}`;

const ACTIVATION = `mutation activateBonus($bonusId: String!) {
  activateBonus(bonusId: $bonusId) { id }
}`;

/** The part of the prizes' back-end that speaks GraphQL. */
export class PrizeServiceGraphql extends BaseService {
  constructor() {
    super(`${API.MY_PRIZES}/graphql`);
  }

  getMyPrizesBalancePreview() {
    return this.ask<PrizePreview>(PREVIEW);
  }

  getPrize(prizeId: string) {
    return this.ask<{ readonly prizeDetail: unknown }>(DETAIL, { prizeId });
  }

  /** Creates the customer's goals for the month unless they exist. */
  createCustomerBaseline() {
    return this.ask<unknown>('mutation { createBaseline { year_month } }');
  }

  activateBonus(bonusId: string) {
    return this.ask<{ readonly activateBonus: { readonly id: string } }>(ACTIVATION, { bonusId });
  }

  /**
   * `Data` is not checked at run time; it has to match the fields which the document selects.
   */
  private ask<Data>(query: string, variables?: object) {
    return this.post<Envelope<Data>>('', { query, variables });
  }
}
