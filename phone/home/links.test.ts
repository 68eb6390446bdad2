import { HOME, platforms, signIn, withPhone } from '../journey';

test('a link opens its screen, and the back button leads back', () =>
  withPhone('android', async (phone) => {
    await signIn(phone);
    phone.openLink('/minhas-preferencias');
    await phone.see('Quer agilidade na hora do pagamento?');
    phone.tell('hardwareBackPress');
    await phone.see(HOME);
  }));

test.each(platforms)('the menu opens an installed partner app on %s', async (platform) => {
  const opened: unknown[] = [];
  // `canOpenURL` works only for apps that the build lists, `openURL` for all.
  const links = {
    canOpenURL: (url: string) => Promise.resolve(url.startsWith('http')),
    openURL: (url: string) => Promise.resolve(opened.push(url)),
  };
  await withPhone(
    platform,
    async (phone) => {
      await signIn(phone);
      await phone.press('acessar menu de opções');
      await phone.press(/^Telvo/);
      await vi.waitFor(() => expect(opened).toEqual(['telvodelivery://']));
    },
    { IntentAndroid: links, LinkingManager: links },
  );
});

test('web pages can open other apps only for known kinds of links', async () => {
  const opened: unknown[] = [];
  const openURL = (url: string) => Promise.resolve(opened.push(url));
  await withPhone(
    'android',
    async (phone) => {
      await phone.press('Sobre o Programa Fidelidade');
      await phone.press(/^Política de Privacidade/);
      const page = await phone.see(/^Política/, ({ name }) => name === 'RNCWebView');
      for (const targetUrl of ['intent://other', 'tel:08000000000']) phone.send(page, 'topOpenWindow', { targetUrl });
      await vi.waitFor(() => expect(opened).toEqual(['tel:08000000000']));
    },
    { IntentAndroid: { openURL } },
  );
});
