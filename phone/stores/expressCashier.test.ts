import { HOME, signIn, withPhone } from '../journey';

const granted = async () => ({ granted: true, canAskAgain: true });
const answers = {
  ExpoLocation: {
    getForegroundPermissionsAsync: granted,
    getBackgroundPermissionsAsync: granted,
    getLastKnownPositionAsync: async () => ({ coords: { latitude: -23.5577, longitude: -46.6602 } }),
  },
};

test('Ana books a till on her phone, goes at once and rates', () =>
  withPhone(
    'android',
    async (phone, { world }) => {
      await signIn(phone);
      phone.openLink('/caixa-express');
      await phone.press('AGENDAR');
      const hour = /^\d\d:\d\d$/;
      await phone.press(hour);
      await phone.press('AGENDAR');
      await phone.see('Aguarde o seu horário');
      await phone.press('Estou pronto, quero ir agora');
      await phone.press('SIM');
      await phone.see('Seu horário chegou!');
      await phone.press('FUI ATENDIDO');
      await phone.press('SIM');
      await phone.see('Pronto!');
      await phone.press('AVALIAR');
      await phone.press('5 estrelas');
      await phone.press('AVALIAR');
      await phone.see(HOME);
      expect(world.expressCashier.appointments).toEqual([expect.objectContaining({ status: 'FINALIZADO', rating: 5 })]);
    },
    answers,
  ));
