export interface Coordinate {
  latitude: number;
  longitude: number;
}

/** The part of the world that a map shows: its middle and how far it reaches, in degrees. */
export interface Region extends Coordinate {
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface MapMarker extends Coordinate {
  /** What the marker is told apart by, and its title. */
  name: string;
}

export interface MapHandle {
  animateToRegion(region: Region, durationMs?: number): void;
}
