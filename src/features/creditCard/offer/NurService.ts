/*
 * Sends the requests of the credit card feature. Those that load data from the e-commerce API
 * share `read`, which takes the `content` out of the response, while the pictures come from
 * another API and are unwrapped separately. Nothing is caught here, so handling errors is left to
 * the callers.
 */
import settings from '#settings';
import type { ZOVNurJourneyEnum } from '@/core/enums/ZOVNurJourneyEnum';
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

import type { NurCardInfo, NurJourneyImages, NurOfferStatus, OfferedJourney } from './CardOffer';
import type { NurAcquireRequest } from './NurAcquireRequest';

interface Wrapped<T> {
  readonly content?: T | null;
}

/** Back-end of the store's own credit card. */
export class NurService extends BaseService {
  constructor() {
    super(API.ECOMMERCE);
  }

  getJourney() {
    return this.read<OfferedJourney>('nur-card/journey');
  }

  getImagesJourney(journey: ZOVNurJourneyEnum) {
    // The pictures aren't under the API given to the constructor, so the full address is built
    // here and `useRawUrl` is set.
    const address = `${API.MY_PRIZES}/${settings.BRAND}/nur-admin/journey/${journey}`;
    return this.get<Wrapped<NurJourneyImages>>(address, null, { useRawUrl: true }).then((body) => body?.content);
  }

  getInfoCards() {
    return this.read<{ readonly cards: readonly NurCardInfo[] }>('nur-card/offeredCards');
  }

  getOffer() {
    return this.read<NurOfferStatus>('nur-card/offerStatus');
  }

  acquireCard(request: NurAcquireRequest) {
    // An error doesn't prove that the proposal was not received, since the response alone may be
    // lost.
    return this.post('nur-card/acquire', request);
  }

  getDueDays(variant: string, creditBrand: string) {
    return this.read<{ readonly dueDays: readonly number[] }>('nur-card/dueDays', { variant, creditBrand });
  }

  getNationalities() {
    return this.getDomain('nationality');
  }

  getStates() {
    return this.getDomain('state');
  }

  getMaritalStatus() {
    return this.getDomain('maritalStatus');
  }

  getGender() {
    return this.getDomain('gender');
  }

  getOccupationNature() {
    return this.getDomain('natureOfOccupation');
  }

  getOccupation() {
    return this.getDomain('profession');
  }

  /** Fetches the options of one field of the proposal. */
  private getDomain(name: string) {
    return this.read<readonly string[]>(`nur-card/domain/${name}`);
  }

  /**
   * Callers have to expect null or undefined, for the lists of options too: a response without a
   * body or without `content` is no error here.
   */
  private async read<T>(path: string, query?: Record<string, string>) {
    return (await this.get<Wrapped<T> | undefined>(path, query))?.content;
  }
}
