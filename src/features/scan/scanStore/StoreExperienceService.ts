import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

type Id = string | number;

/** What a store's scan-and-go corner offers and asks for. */
export interface ExtensionInfo {
  readonly modes?: { readonly scanGo?: boolean; readonly virtualMenu?: boolean };
  readonly parameters?: {
    /** Who has paid reads a code at the exit. */
    readonly hasPaymentValidation?: boolean;
    readonly hasAlcoholicBeverageValidation?: boolean;
  };
  /** What the store's codes for alcoholic beverages and at the exit hold. */
  readonly alcoholicBeverageHash?: string;
  readonly exitHash?: string;
}

/** What tells the back-end that the customer is in the store. */
interface Whereabouts {
  readonly extensionId: Id;
  readonly location?: { readonly latitude: number; readonly longitude: number } | undefined;
  /** The name of the Wi-Fi. */
  readonly ssid?: string | undefined;
}

export class StoreExperienceService extends BaseService {
  constructor() {
    super(API.ECOMMERCE);
  }

  getExtensionParameters(storeId: Id, { extensionId, location, ssid }: Whereabouts) {
    const wifi = ssid ? `wifiName=${encodeURIComponent(ssid)}` : '';
    const place = location ? `&lat=${location.latitude}&lng=${location.longitude}` : '';
    // Both ids come from a code that anybody may have printed.
    const [store, extension] = [storeId, extensionId].map((id) => encodeURIComponent(id));
    return this.get<ExtensionInfo | null>(`sx/parameter/store/storeId/${store}/extension/${extension}?${wifi}${place}`);
  }
}
