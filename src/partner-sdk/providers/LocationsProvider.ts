/*
 * Looks up a partner's stores by postal code or position and shares the latest result with the
 * pages. A lookup clears the old stores and records its SKU at once, then fills in stores, address
 * and radius when the response arrives. Each caller also gets its own LookupResult, so it can act
 * without waiting for a render.
 */
import { useCallback, useRef, useState } from 'react';

import { apiClient } from '../services/clients';
import { pruneNulls } from '../utils/pruneNulls';
import { createProvider } from './createProvider';
import { useParams } from './ParamsProvider';
import { useMemberState } from './useMemberState';

/** A partner's store where a prize can be collected. */
export interface StoreLocation {
  readonly name: string;
  readonly address1?: string;
  readonly distance?: number | string;
  readonly city?: string;
  readonly stateAddress?: string;
  readonly latitude?: number;
  readonly longitude?: number;
}

interface LocationsResponse {
  readonly locations?: readonly StoreLocation[];
  readonly memberAddress?: string;
  readonly radius?: number | string;
}

export type LookupResult = 'found' | 'not found' | 'error';

const CEP_LENGTH = 8;
/**
 * Hyphens and spaces don't count: '01310-100' has eight digits and passes, '0131010' has seven and
 * doesn't.
 */
export const isWholeCep = (postalCode: string) => postalCode.replace(/[^\d.\\]/g, '').length === CEP_LENGTH;

const none: readonly StoreLocation[] = [];

/** A partner's stores near a postal code or position that have a SKU in stock. */
export const [LocationsProvider, useLocations] = createProvider(() => {
  const { partner } = useParams();
  const [locations, setLocations] = useState(none);
  /** SKU of the latest lookup. */
  const [locationsSku, setSku] = useState('');
  /** Address that the back-end found for the postal code or position. */
  const [addressLine, setAddressLine] = useMemberState('');
  const [radius, setRadius] = useState<number | string>('');
  /** Undefined until the first lookup. */
  const [loading, setLoading] = useState<boolean>();
  // Keeps the previous lookup's outcome while a new one runs.
  const [hasLookupFailed, setFailed] = useState(false);
  const latest = useRef(0);

  /** Never rejects. Does nothing without a complete postal code or a position. */
  const getLocations = useCallback(
    async (
      postalCode = '',
      latitude: number | string = '',
      longitude: number | string = '',
      partnerCode = '',
      sku = '',
    ): Promise<LookupResult> => {
      // Returns before any state changes, so the stores of an earlier lookup stay listed.
      if (!isWholeCep(postalCode) && !(latitude && longitude)) return 'not found';

      // If lookup 2 starts while 1 is pending, 1 later finds latest at 2 and leaves the shared
      // state alone.
      const request = ++latest.current;
      setLoading(true);
      setLocations(none);
      setSku(sku);
      const place = postalCode ? `postalCode=${encodeURIComponent(postalCode)}` : `lat=${latitude}&lon=${longitude}`;
      // An empty sku adds no parameter. With partner RU and sku 206RU this gives
      // '&partnerCode=RU&sku=206RU'.
      const goods = `&partnerCode=${encodeURIComponent(partnerCode || partner)}${sku && `&sku=${encodeURIComponent(sku)}`}`;
      let response: LocationsResponse = {};
      let hasFailed = false;
      try {
        const { data } = await apiClient.get<LocationsResponse | undefined>(`locations?${place}${goods}`);
        // An empty body counts as no stores, not as a failure.
        response = pruneNulls(data ?? {});
      } catch {
        hasFailed = true;
      }
      const found = Array.isArray(response.locations) ? response.locations.filter(({ name }) => name) : none;
      if (request === latest.current) {
        setLocations(found);
        setAddressLine(response.memberAddress ?? '');
        setRadius(response.radius ?? '');
        setFailed(hasFailed);
        setLoading(false);
      }
      // An outdated lookup still reports its own result to its caller.
      if (hasFailed) return 'error';
      return found.length > 0 ? 'found' : 'not found';
    },
    [partner, setAddressLine],
  );

  return { locations, locationsSku, addressLine, radius, loading, hasLookupFailed, setLocations, getLocations };
});
