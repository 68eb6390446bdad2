/*
 * Posts one record per answer to the client API. The origin header is handed to the base class in
 * the constructor, so the method doesn't pass it.
 */
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import { originHeader } from '@/core/http/originHeader';
import type { PermissionResponse } from '@/core/models/PermissionResponse';

/** Reports the customer's answers to permission requests. */
export class PermissionResponseService extends BaseService {
  constructor() {
    super(API.CLIENT, { headers: originHeader });
  }

  setPermissionResponse(record: PermissionResponse) {
    return this.post('clients/answer-permission', record);
  }
}
