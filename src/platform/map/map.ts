export interface Coordinate {
  latitude: number;
  longitude: number;
}

/** The visible part of the map: its centre and its extent, in degrees. */
export interface Region extends Coordinate {
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface MapMarker extends Coordinate {
  /** Title of the marker, which also identifies it. */
  name: string;
}

export interface MapHandle {
  animateToRegion(region: Region, durationMs?: number): void;
}
