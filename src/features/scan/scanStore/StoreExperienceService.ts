import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

type Id = string | number;

/** What a store's scan-and-go area offers and requires. */
export interface ExtensionInfo {
  readonly modes?: { readonly scanGo?: boolean; readonly virtualMenu?: boolean };
  readonly parameters?: {
    /** Customers must scan a code at the exit after the payment. */
    readonly hasPaymentValidation?: boolean;
    readonly hasAlcoholicBeverageValidation?: boolean;
  };
  /** Expected content of the QR codes for alcoholic beverages and at the exit. */
  readonly alcoholicBeverageHash?: string;
  readonly exitHash?: string;
}

/** Shows the back-end that the customer is in the store. */
interface Whereabouts {
  readonly extensionId: Id;
  readonly location?: { readonly latitude: number; readonly longitude: number } | undefined;
  /** Name of the Wi-Fi network. */
  readonly ssid?: string | undefined;
}

export class StoreExperienceService extends BaseService {
  constructor() {
    super(API.ECOMMERCE);
  }

  getExtensionParameters(storeId: Id, { extensionId, location, ssid }: Whereabouts) {
    const wifi = ssid ? `wifiName=${encodeURIComponent(ssid)}` : '';
    const place = location ? `&lat=${location.latitude}&lng=${location.longitude}` : '';
    // Encoded, since both ids come from a QR code that anybody may have printed.
    const [store, extension] = [storeId, extensionId].map((id) => encodeURIComponent(id));
    return this.get<ExtensionInfo | null>(`sx/parameter/store/storeId/${store}/extension/${extension}?${wifi}${place}`);
  }
}
