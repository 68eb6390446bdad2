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

const NO_MARKERS: ZOVMapProps['markers'] = [];

/** Map that fills its parent, with a pin for each store. */
export const ZOVMap = ({ initialRegion, markers = NO_MARKERS, ...map }: ZOVMapProps) => (
  <MapView
    accessibilityLabel={getText('commons:map')}
    {...map}
    initialRegion={checkIfInitialRegionIsInvalid(initialRegion) ? DEFAULT_STORE_LOCATION : (initialRegion as Region)}
    markers={markers}
    markerPicture={images.MARKER}
  />
);

const FIELDS = ['latitude', 'longitude', 'latitudeDelta', 'longitudeDelta'] as const;

export const checkIfInitialRegionIsInvalid = (region: unknown) =>
  !isObject(region) || FIELDS.some((field) => region[field] === null || region[field] === undefined);
