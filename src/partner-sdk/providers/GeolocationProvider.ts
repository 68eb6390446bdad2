import { useCallback, useState } from 'react';

import { createProvider } from './createProvider';
import { useParams } from './ParamsProvider';
import { useMemberState } from './useMemberState';

interface Position {
  readonly coords: { readonly latitude: number; readonly longitude: number };
}

const TIMEOUT_MS = 16_000;

/** The device's position, if the host provides one, and the postal code entered last. */
export const [GeolocationProvider, useGeolocation] = createProvider(() => {
  const { Geolocation } = useParams();
  const [position, setPosition] = useState<Partial<Position['coords']>>({});
  const [cep, setCEP] = useMemberState('');
  const [loading, setLoading] = useState(false);

  const getGeolocation = useCallback(() => {
    setLoading(true);
    const end = () => setLoading(false);
    const take = ({ coords: { latitude, longitude } }: Position) => {
      setPosition({ latitude, longitude });
      end();
    };
    try {
      Geolocation.getCurrentPosition(take, end, { timeout: TIMEOUT_MS });
    } catch {
      // Hosts pass no geolocation service; only the standalone app does.
      end();
    }
  }, [Geolocation]);

  return { latitude: position.latitude, longitude: position.longitude, cep, setCEP, loading, getGeolocation };
});
