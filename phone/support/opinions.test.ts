import { signIn, withPhone } from '../journey';

test('Ana opens a receipt, answers a survey and rates the app', () => {
  const asked: string[] = [];
  return withPhone(
    'ios',
    async (phone, { world }) => {
      world.remoteConfig.inappReviewConfigs = { numberOfSections: 1 };
      await signIn(phone);
      await phone.see('Gostaríamos de saber sua opinião');
      await phone.press('Sim');
      await vi.waitFor(() => expect(asked).toEqual(['stars']), 5000);

      phone.openLink('/cupom-fiscal');
      await phone.press('Últimos 3 meses');
      await phone.press(/Cupom fiscal disponível$/);
      await phone.see('Cupom Fiscal Digital', ({ name }) => name.includes('WebView'));

      phone.openLink('/research/pesquisa/a1');
      await phone.press('PRÓXIMO');
      await phone.press(/Muito bom/);
      await phone.press('PRÓXIMO');
      await phone.press(/Preço/);
      await phone.press('PRÓXIMO');
      await phone.press(/Sim/);
      await phone.press('CONCLUIR');
      await phone.see('Pesquisa Concluída');
    },
    { ExpoStoreReview: { isAvailableAsync: async () => true, requestReview: async () => void asked.push('stars') } },
  );
});
