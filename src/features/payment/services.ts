/*
 * Creates one instance of each payment service, shared by all importers.
 */
import { LegacyPaymentService } from './LegacyPaymentService';
import { NALPaymentService } from './NALPaymentService';

export const legacyService = new LegacyPaymentService();
export const nalService = new NALPaymentService();
