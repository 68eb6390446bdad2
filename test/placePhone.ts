type Place = { readonly latitude: number; readonly longitude: number } | 'refused' | 'unavailable';

const codes = { refused: 1, unavailable: 2 };

/** Where the phone is for the rest of the test, and whether the app may know. */
export function placePhone(place: Place, permission: PermissionState = place === 'refused' ? 'denied' : 'granted') {
  const geolocation = {
    getCurrentPosition(found: (position: object) => void, failed: (error: object) => void) {
      if (typeof place === 'string') failed({ code: codes[place] });
      else found({ coords: place });
    },
  };
  const permissions = { query: () => Promise.resolve({ state: permission }) };
  vi.stubGlobal(
    'navigator',
    Object.create(navigator, { geolocation: { value: geolocation }, permissions: { value: permissions } }),
  );
}
