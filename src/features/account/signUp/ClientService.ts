/*
 * Reads, creates and changes the customer's record through the `client` endpoints, with the same
 * extra headers on each request.
 */
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import { originHeader } from '@/core/http/originHeader';

/** Older endpoints of the customer's registration. */
export class ClientService extends BaseService {
  constructor() {
    super(API.ECOMMERCE, { headers: { ...originHeader, betaFeatures: 'true' } });
  }

  loggedUser() {
    return this.get<{ readonly content: object }>('client');
  }

  /**
   * Shares its path with `edit`; only the HTTP method, POST or PUT, tells a new record from a
   * change.
   */
  save(record: object) {
    return this.post('client/save?userOrigin=app', record);
  }

  edit(record: object) {
    return this.put('client/save?userOrigin=app', record);
  }
}
