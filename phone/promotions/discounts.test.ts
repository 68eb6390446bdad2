import { platforms, signIn, withPhone } from '../journey';

const access = async () => ({ granted: true, canAskAgain: true });
const ExpoLocation = {
  getForegroundPermissionsAsync: access,
  getBackgroundPermissionsAsync: access,
  getLastKnownPositionAsync: async () => ({ coords: { latitude: -23.5577, longitude: -46.6602 } }),
};

test.each(platforms)('Ana activates her offers on %s, changes the store and searches', (platform) =>
  withPhone(
    platform,
    async (phone, { world }) => {
      await signIn(phone);
      await phone.press('acessar descontos');
      await phone.press('Pular tutorial');
      await phone.see('Especiais para Você');
      await phone.press('Ativar todas ofertas');
      await phone.see('Todas as ofertas foram ativadas');
      expect(world.requests.filter((request) => /^POST .*\/promotion\/activate$/.test(request))).toHaveLength(1);

      await phone.press('Alterar loja');
      await phone.press('Selecionar loja Consolação, Rua Augusta, 1371 - Consolação, 0.66 quilômetros de distância');
      await phone.see('Consolação | Rua Augusta, 1371 - Consolação');
      await phone.press('Pesquisar por promoções');
      await phone.type('Pesquisar por promoções', 'leite');
      await phone.see('Leite Semidesnatado Vale Verde 1L');

      // A screen reader that is switched on while the app is open gets each card as a single element.
      phone.tell(platform === 'ios' ? 'screenReaderChanged' : 'touchExplorationDidChange', true);
      await phone.see(/^(Ativar|Ver detalhes sobre) Oferta.*Leite Semidesnatado Vale Verde 1L/);
    },
    { ExpoLocation },
  ),
);
