/*
 * Presets `BaseService` with the e-commerce address and its Accept and origin headers. These
 * headers exist only in the default argument, so a subclass that passes its own `baseConfig` has
 * to include those it needs.
 */
import { API } from './API';
import { BaseService } from './BaseService';
import type { RequestSettings } from './request';

const NAL = { Accept: 'application/vnd.nal.v1.2021+json' };

export class EcomBaseService extends BaseService {
  constructor(
    baseUrl: string = API.ECOMMERCE,
    baseConfig: RequestSettings = { headers: { ...NAL, ...BaseService.getOriginHeader() } },
  ) {
    super(baseUrl, baseConfig);
  }

  static getNalHeader() {
    return NAL;
  }

  static getOmsHeader() {
    return { accept: 'application/vnd.oms.v1.2022+json' };
  }

  static getMarketPlaceHeader() {
    return { Accept: 'application/vnd.marketplace.v1+json' };
  }
}
