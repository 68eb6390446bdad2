/*
 * Asks the back-end which Brazilian state contains a position, passing the coordinates as `lat`
 * and `lng`.
 */
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

export class LocationService extends BaseService {
  constructor() {
    super(API.FIDELITY);
  }

  getCurrentState({ latitude, longitude }: { readonly latitude: number; readonly longitude: number }) {
    return this.get<{ readonly state_short: string }>('location/state', { lat: latitude, lng: longitude });
  }
}
