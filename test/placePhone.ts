type Place = { readonly latitude: number; readonly longitude: number } | 'unavailable';

/**
 * Sets the phone's location and its permission for the rest of the test. "prompt" leaves the system's question open
 * until `answer` is called.
 */
export function placePhone(place: Place, permission: PermissionState = 'granted') {
  let state = permission;
  let answer = (_state: 'granted' | 'denied') => {};
  const answered = new Promise<void>((resolve) => {
    answer = (given) => {
      state = given;
      resolve();
    };
  });
  const geolocation = {
    async getCurrentPosition(found: (position: object) => void, failed: (error: object) => void) {
      if (state === 'prompt') await answered;
      if (state === 'denied') failed({ code: 1 });
      else if (place === 'unavailable') failed({ code: 2 });
      else found({ coords: place });
    },
    watchPosition: () => 0,
    clearWatch() {},
  };
  const own = { geolocation, permissions: { query: () => Promise.resolve({ state }) } };
  for (const [name, value] of Object.entries(own)) {
    Object.defineProperty(navigator, name, { value, configurable: true });
    onTestFinished(() => void Reflect.deleteProperty(navigator, name));
  }
  return { answer };
}
