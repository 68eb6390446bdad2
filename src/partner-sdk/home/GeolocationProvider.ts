import { createProvider } from '../providers/createProvider';

export interface Geolocation {
  latitude: number;
  longitude: number;
  /** A postal code that the member has typed. */
  cep: string;
  loading: boolean;
  getGeolocation(): void;
  setCEP(cep: string): void;
}

export const [GeolocationProvider, useGeolocation] = createProvider((): Partial<Geolocation> => ({}));
