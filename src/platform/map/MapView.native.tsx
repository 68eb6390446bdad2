import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import NativeMapView, { Marker, PROVIDER_DEFAULT, PROVIDER_GOOGLE } from 'react-native-maps';

import type { MapViewProps } from './MapView';

// On iOS Google Maps needs a key in the build.
const provider = process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY ? PROVIDER_GOOGLE : PROVIDER_DEFAULT;

export const MapView = ({ mapRef, markers, markerPicture, onPress, ...map }: MapViewProps) => (
  <NativeMapView
    {...map}
    ref={mapRef as Ref<NativeMapView>}
    provider={provider}
    style={StyleSheet.absoluteFill}
    onPress={(event) => {
      // Some systems report a press on a marker here as well.
      if (event.nativeEvent.action !== 'marker-press') onPress?.(event);
    }}
  >
    {markers.map(({ name, latitude, longitude }) => (
      <Marker
        key={`${name} ${latitude} ${longitude}`}
        identifier={name}
        title={name}
        coordinate={{ latitude, longitude }}
        image={markerPicture}
      />
    ))}
  </NativeMapView>
);
