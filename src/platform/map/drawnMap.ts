/*
 * Wraps a Leaflet map behind a small handle, translating between the app's regions in degrees and
 * Leaflet's bounds. Presses, marker presses and the region at the end of a move flow out through
 * the events. Places flow in through setMarkers, which compares them with the pins kept from the
 * call before. The listeners are attached before the first fitBounds, because that call already
 * ends a move and so reports the starting region before the handle is returned.
 */
import 'leaflet/dist/leaflet.css';
import { divIcon, latLngBounds, type LatLng, map as createMap, marker, tileLayer } from 'leaflet';

import settings from '#settings';

import type { Coordinate, MapMarker, Region } from './map';
import { markerFace, titleFace, userFace } from './markerFaces';

interface Events {
  onPress: (coordinate: Coordinate) => void;
  onMarkerPress: (id: string, coordinate: Coordinate) => void;
  onRest: (region: Region) => void;
}

export type DrawnMap = ReturnType<typeof drawnMap>;

/** Draws a map that can be moved and zoomed by drag, wheel and keyboard. */
export function drawnMap(element: HTMLElement, region: Region, events: Events) {
  // The bounds reach 40 degrees past the date line on both sides. A viscosity of 1 stops a drag at
  // that edge, rather than letting it go over and slide back.
  const map = createMap(element, {
    attributionControl: false,
    zoomControl: false,
    // Allows fractional zoom levels, so that a region fits exactly and pinching ends where the fingers let go.
    zoomSnap: 0,
    minZoom: 2,
    maxZoom: 18,
    maxBounds: latLngBounds([-80, -220], [84, 220]),
    maxBoundsViscosity: 1,
  });
  map.addLayer(tileLayer(settings.URL_MAP_TILES, { updateWhenZooming: false, keepBuffer: 4 }));
  map.on('click', ({ latlng }) => events.onPress(coordinateOf(latlng)));
  // Declared before the first fitBounds, whose moveend already reads it.
  let pins = new Map<string, ReturnType<typeof pin>>();
  /** Excludes pins outside the visible area from the tab order. */
  const hideDistantPins = () => {
    const bounds = map.getBounds();
    for (const one of pins.values()) {
      const face = one.getElement();
      if (face) face.inert = !bounds.contains(one.getLatLng());
    }
  };
  // The reported extent is what the screen shows, which can exceed the region asked for: a wide
  // region on a tall screen gains latitude.
  map.on('moveend', () => {
    hideDistantPins();
    const [bounds, { lat, lng }] = [map.getBounds(), map.getCenter()];
    events.onRest({
      latitude: lat,
      longitude: lng,
      latitudeDelta: bounds.getNorth() - bounds.getSouth(),
      longitudeDelta: bounds.getEast() - bounds.getWest(),
    });
  });
  map.fitBounds(boundsOf(region), { animate: false });

  // The anchor puts the middle of the icon's lower edge on the coordinate, and the popup opens 36
  // pixels above that point.
  const pin = ({ name, latitude, longitude }: MapMarker, picture: string | undefined) => {
    const press = () => events.onMarkerPress(name, { latitude, longitude });
    return marker([latitude, longitude], {
      title: name,
      icon: divIcon({ className: '', html: markerFace(picture), iconSize: [44, 44], iconAnchor: [22, 44] }),
    })
      .bindPopup(titleFace(name), { closeButton: false, offset: [0, -36] })
      .on('click', press)
      .on('keypress', ({ originalEvent }) => originalEvent.key === 'Enter' && press())
      .addTo(map);
  };
  // Joins the map at the first setUser call, so it isn't seen at 0, 0.
  const user = marker([0, 0], {
    icon: divIcon({ className: '', html: userFace(), iconSize: [20, 20] }),
    interactive: false,
    keyboard: false,
  });

  return {
    /** Reuses existing markers, so that an open title stays open. */
    setMarkers(places: readonly MapMarker[], picture: string | undefined) {
      const former = pins;
      pins = new Map();
      for (const place of places) {
        // Places with equal name and position share one pin. A moved place gets a new key, hence a
        // new pin, and its old one is removed below.
        const key = `${place.name} ${place.latitude} ${place.longitude}`;
        if (!pins.has(key)) pins.set(key, former.get(key) ?? pin(place, picture));
      }
      for (const [key, gone] of former) if (!pins.has(key)) gone.remove();
      hideDistantPins();
    },
    setUser: ({ latitude, longitude }: Coordinate) => void user.setLatLng([latitude, longitude]).addTo(map),
    moveTo(target: Region, durationMs: number) {
      // Leaflet counts in seconds: 500 ms becomes 0.5. A duration of 0 jumps instead.
      if (durationMs > 0) map.flyToBounds(boundsOf(target), { duration: durationMs / 1000 });
      else map.fitBounds(boundsOf(target), { animate: false });
    },
    // Leaflet remembers the size of its element, so it must be told when that changes.
    resize: () => void map.invalidateSize({ pan: false }),
    remove: () => void map.remove(),
  };
}

const coordinateOf = ({ lat, lng }: LatLng): Coordinate => ({ latitude: lat, longitude: lng });

/**
 * The deltas are full extents, so half goes to either side: latitude -23 with a delta of 2 spans
 * -24 to -22.
 */
const boundsOf = ({ latitude, longitude, latitudeDelta, longitudeDelta }: Region) =>
  latLngBounds(
    [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
    [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
  );
