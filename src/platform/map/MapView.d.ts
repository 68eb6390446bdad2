import type { ReactElement, Ref } from 'react';
import type { ImageRequireSource } from 'react-native';

import type { Coordinate, MapHandle, MapMarker, Region } from './map';

export interface MapViewProps {
  mapRef?: Ref<MapHandle> | undefined;
  initialRegion: Region;
  markers: readonly MapMarker[];
  /** A marker stands on the middle of its lower edge. Without it the map has a pin of its own. */
  markerPicture: ImageRequireSource | undefined;
  /** Only where the customer has allowed it already. */
  showsUserLocation?: boolean | undefined;
  /** Phones only. */
  showsMyLocationButton?: boolean | undefined;
  /** A press beside the markers. */
  onPress?: ((event: { nativeEvent: { coordinate: Coordinate } }) => void) | undefined;
  /** `id` is the marker's name. */
  onMarkerPress?: ((event: { nativeEvent: { id: string; coordinate: Coordinate } }) => void) | undefined;
  /** The map has come to rest, also after it was first shown. */
  onRegionChangeComplete?: ((region: Region) => void) | undefined;
  /** Accessibility label. */
  accessibilityLabel?: string | undefined;
}

/** A map that fills its parent. */
export function MapView(props: MapViewProps): ReactElement;
