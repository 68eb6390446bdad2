/*
 * Creates one instance of each payment service when the module loads, so that importers share the
 * same objects.
 */
import { LegacyPaymentService } from './LegacyPaymentService';
import { MarketplacePaymentService } from './MarketplacePaymentService';
import { NALPaymentService } from './NALPaymentService';

export const legacyService = new LegacyPaymentService();
export const marketplaceService = new MarketplacePaymentService();
export const nalService = new NALPaymentService();
