/*
 * Shows stores on a map centred on the position held in the `location` state.
 */
import { View } from 'react-native';

import { ZOVMap } from '@/components/media/ZOVMap';
import type { Store } from '@/core/models/Store';
import { useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';

/**
 * Height and width of the visible area in degrees; 0.03 degrees of latitude is about 3.3 km.
 */
const SPAN = 0.03;

/** A map of the customer's surroundings with the stores. */
export function LocatorMap({ stores }: { stores: readonly Store[] }) {
  const { latitude, longitude } = useAppSelector((state) => state.location);
  // Serves as the initial region, so it sets where the map opens.
  const region = { latitude, longitude, latitudeDelta: SPAN, longitudeDelta: SPAN };
  return (
    <View style={styles.box}>
      <ZOVMap initialRegion={region} markers={stores} showsUserLocation />
    </View>
  );
}

const styles = createStyles({ box: { height: 190 } });
