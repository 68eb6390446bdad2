import type { ReactElement, Ref } from 'react';
import type { ImageRequireSource } from 'react-native';

import type { Coordinate, MapHandle, MapMarker, Region } from './map';

export interface MapViewProps {
  mapRef?: Ref<MapHandle> | undefined;
  initialRegion: Region;
  markers: readonly MapMarker[];
  /** Anchored at the middle of its lower edge. Undefined shows the map's default pin. */
  markerPicture: ImageRequireSource | undefined;
  /** Shown only if the location permission has already been granted. */
  showsUserLocation?: boolean | undefined;
  /** Ignored in browsers. */
  showsMyLocationButton?: boolean | undefined;
  /** Called when the map is pressed outside its markers. */
  onPress?: ((event: { nativeEvent: { coordinate: Coordinate } }) => void) | undefined;
  /** `id` is the marker's name. */
  onMarkerPress?: ((event: { nativeEvent: { id: string; coordinate: Coordinate } }) => void) | undefined;
  /** Called when the map has come to rest, also after its first render. */
  onRegionChangeComplete?: ((region: Region) => void) | undefined;
  accessibilityLabel?: string | undefined;
}

/** A map that fills its parent. */
export function MapView(props: MapViewProps): ReactElement;
