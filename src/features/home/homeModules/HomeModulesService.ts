/*
 * Requests the sections and menus of the home, for a position if one is known. The types describe
 * the parts of the response, whose lists may all be absent.
 */
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

export interface HomeSection {
  readonly id: string;
  readonly bannerGroupId?: string;
  readonly transitionTimeSeconds?: number;
}

export interface MenuEntry {
  readonly id: string;
}

/** Response of the back-end. The settings file holds a fallback of the same shape. */
export interface HomeModules {
  readonly home: { readonly sections?: readonly HomeSection[] };
  readonly menu: {
    readonly fast?: readonly MenuEntry[];
    readonly list?: readonly MenuEntry[];
    readonly social?: readonly MenuEntry[];
  };
}

interface ModulesRequest {
  readonly latitude?: number | undefined;
  readonly longitude?: number | undefined;
  readonly timeout?: number | undefined;
}

export class HomeModulesService extends BaseService {
  constructor() {
    super(API.HOME_MODULES);
  }

  fetchHomeModules({ latitude, longitude, timeout }: ModulesRequest) {
    // The coordinates go out as a pair: a latitude without a longitude gives null, so half a
    // position is not sent.
    const place = latitude && longitude ? { lat: latitude, lng: longitude } : null;
    // Without a timeout the options stay empty, instead of carrying an undefined value.
    return this.get<HomeModules>('', place, timeout ? { timeout } : {});
  }
}
