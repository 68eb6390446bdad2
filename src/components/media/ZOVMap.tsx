import { useMemo } from 'react';

import { images } from '#images';
import { getText } from '@/core/getText';
import type { Region } from '@/platform/map/map';
import { MapView, type MapViewProps } from '@/platform/map/MapView';
import { DEFAULT_STORE_LOCATION } from '@/utils/defaultStoreLocation';
import { isObject } from '@/utils/isObject';

export interface ZOVMapProps extends Partial<Omit<MapViewProps, 'initialRegion' | 'markerPicture'>> {
  /** If a value is missing, the map opens on the default region. */
  initialRegion?: { readonly [K in keyof Region]?: number | null | undefined } | null | undefined;
}

const NO_MARKERS: MapViewProps['markers'] = [];

/** Map that fills its parent, with a pin for each store whose position is known. */
export function ZOVMap({ initialRegion, markers = NO_MARKERS, ...map }: ZOVMapProps) {
  // A single pin without a position would make the whole screen fail.
  const placed = useMemo(
    () => markers.filter(({ latitude, longitude }) => isKnown(latitude) && isKnown(longitude)),
    [markers],
  );
  return (
    <MapView
      accessibilityLabel={getText('commons:map')}
      {...map}
      initialRegion={checkIfInitialRegionIsInvalid(initialRegion) ? DEFAULT_STORE_LOCATION : (initialRegion as Region)}
      markers={placed}
      markerPicture={images.MARKER}
    />
  );
}

const isKnown = (value: unknown) => value !== null && value !== undefined;

const FIELDS = ['latitude', 'longitude', 'latitudeDelta', 'longitudeDelta'] as const;

export const checkIfInitialRegionIsInvalid = (region: unknown) =>
  !isObject(region) || FIELDS.some((field) => !isKnown(region[field]));
