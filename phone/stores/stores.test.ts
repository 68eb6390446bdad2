import { platforms, withPhone } from '../journey';

const position = { coords: { latitude: -23.5577, longitude: -46.6602 } };
const asked = { granted: false, canAskAgain: true };

test.each(platforms)('a guest on %s allows the location and hands a store over to the maps', async (platform) => {
  const opened: unknown[] = [];
  let access = asked;
  const allow = async () => {
    access = { granted: true, canAskAgain: true };
    return access;
  };
  const openURL = async (address: unknown) => void opened.push(address);
  const answers = {
    ExpoLocation: {
      getForegroundPermissionsAsync: async () => access,
      getBackgroundPermissionsAsync: async () => asked,
      requestForegroundPermissionsAsync: allow,
      requestBackgroundPermissionsAsync: allow,
      getLastKnownPositionAsync: async () => position,
    },
    IntentAndroid: { openURL },
    LinkingManager: { openURL },
  };
  await withPhone(
    platform,
    async (phone) => {
      await phone.press('Lojas do\nRuvena');
      await phone.press('Paulista, 0.00Km, Avenida Paulista, 2064 - Bela Vista, São Paulo');
      await phone.press('ABRIR NO MAPA');
      const [place, name] = ['-23.5577,-46.6602', 'Paulista'];
      const addresses = { android: `geo:0,0?q=${place}(${name})`, ios: `maps:0,0?q=${name}@${place}` };
      await vi.waitFor(() => expect(opened).toEqual([addresses[platform]]));
    },
    answers,
  );
});
