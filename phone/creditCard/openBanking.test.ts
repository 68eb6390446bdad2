import { platforms, signIn, withPhone } from '../journey';

test.each(platforms)('Ana signs in at the bank, reads her bill and signs out on %s', async (platform) => {
  const opened: string[] = [];
  const openURL = (url: string) => Promise.resolve(opened.push(url));
  const links = { canOpenURL: () => Promise.resolve(true), openURL };
  await withPhone(
    platform,
    async (phone) => {
      await signIn(phone);
      await phone.press('Acessar');
      await phone.press('Continuar');
      await vi.waitFor(() => expect(opened).toHaveLength(1), 10_000);
      phone.openLink(`/auth-open-banking${new URL(opened[0]!).search}`);
      await phone.see('Limite utilizado');
      await phone.press('Acessar');
      await phone.press('Minha Fatura');
      await phone.see('-R$ 39,90');
      await phone.press('Pagar');
      await phone.see(/^99990\.00009/);
      await phone.press('Voltar');
      await phone.see('Lançamentos');
      await phone.press('Voltar');
      await phone.press('Menu');
      await phone.press('Encerrar sessão do cartão');
      await phone.press('Encerrar');
      await phone.see('Conhecer');
    },
    { IntentAndroid: links, LinkingManager: links },
  );
});
