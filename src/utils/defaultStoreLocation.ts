/** The map's region until the customer's position is known. */
export const DEFAULT_STORE_LOCATION = {
  latitude: -23.573336,
  longitude: -46.654993,
  latitudeDelta: 50,
  longitudeDelta: 0,
} as const;
