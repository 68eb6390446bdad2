import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';

import { prefersReducedMotion } from '../modal/Motion';
import type { DrawnMap } from './drawnMap';
import type { MapViewProps } from './MapView';

export function MapView({
  mapRef,
  initialRegion,
  markers,
  markerPicture,
  showsUserLocation,
  onPress,
  onMarkerPress,
  onRegionChangeComplete,
  accessibilityLabel,
}: MapViewProps) {
  const box = useRef<HTMLDivElement>(null);
  const region = useRef(initialRegion);
  const [map, setMap] = useState<DrawnMap>();

  const press = useEffectEvent<NonNullable<typeof onPress>>((event) => onPress?.(event));
  const pressMarker = useEffectEvent<NonNullable<typeof onMarkerPress>>((event) => onMarkerPress?.(event));
  const rest = useEffectEvent<NonNullable<typeof onRegionChangeComplete>>((shown) => onRegionChangeComplete?.(shown));

  useEffect(() => {
    const element = box.current;
    if (!element) return;
    let isGone = false;
    let made: DrawnMap | undefined;
    let draw: typeof import('./drawnMap').drawnMap | undefined;
    // The map can only compute its zoom once its element has a size.
    const fit = () => {
      if (made) made.resize();
      else if (draw && element.clientWidth && element.clientHeight) {
        made = draw(element, region.current, {
          onPress: (coordinate) => press({ nativeEvent: { coordinate } }),
          onMarkerPress: (id, coordinate) => pressMarker({ nativeEvent: { id, coordinate } }),
          onRest: rest,
        });
        setMap(made);
      }
    };
    const observer = new ResizeObserver(fit);
    void import('./drawnMap').then(({ drawnMap }) => {
      draw = drawnMap;
      if (!isGone) observer.observe(element);
    });
    return () => {
      isGone = true;
      observer.disconnect();
      made?.remove();
    };
  }, []);

  const picture = markerPicture === undefined ? undefined : String(markerPicture);
  useEffect(() => map?.setMarkers(markers, picture), [map, markers, picture]);

  useEffect(() => {
    if (!map || !showsUserLocation) return;
    let watch: number | undefined;
    let isGone = false;
    void navigator.permissions.query({ name: 'geolocation' }).then(({ state }) => {
      if (state !== 'granted' || isGone) return;
      watch = navigator.geolocation.watchPosition(({ coords }) => map.setUser(coords));
    });
    return () => {
      isGone = true;
      if (watch !== undefined) navigator.geolocation.clearWatch(watch);
    };
  }, [map, showsUserLocation]);

  useImperativeHandle(
    mapRef,
    () => ({
      animateToRegion(target, durationMs = 500) {
        region.current = target;
        map?.moveTo(target, prefersReducedMotion() ? 0 : durationMs);
      },
    }),
    [map],
  );

  return <div ref={box} role="region" aria-label={accessibilityLabel} style={style} />;
}

// A stacking context of its own, so that the map's layers don't cover what is drawn over it.
const style = { position: 'absolute', inset: 0, isolation: 'isolate', background: '#eceeef' } as const;
