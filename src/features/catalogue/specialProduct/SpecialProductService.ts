/*
 * Fetches the banner and tabs of a special by its term, from a path that starts with the shop type
 * if one is given.
 */
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

import type { SpecialMenu } from './actions';

/** Banner and tabs of a special. */
interface MenuFile {
  readonly bannerImg?: string;
  readonly menus?: readonly Partial<SpecialMenu>[] | null;
}

export class SpecialProductService extends BaseService {
  constructor() {
    super(API.SPECIAL_PRODUCT);
  }

  getS3Menus(category: string, ecomType?: string) {
    // Escapes the term so that it stays one path segment: "a/b" becomes "a%2Fb".
    const term = encodeURIComponent(category);
    return this.noAuthenticationGet<MenuFile>(ecomType ? `${ecomType}/${term}` : term);
  }
}
