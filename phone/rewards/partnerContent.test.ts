import { withPhone } from '../journey';
import { openPartnerHome } from './openPartnerHome';

test("Ana opens a banner and a prize from the partner programme's home, and going back restores the page", () =>
  withPhone('android', async (phone, { world }) => {
    await openPartnerHome(phone);

    await phone.press(/^Tecnologia por orby/);
    await phone.see('Foram encontrados 7 prêmios para sua busca.');
    phone.tell('hardwareBackPress');
    await phone.press(/Cafeteira expressa 15 bar/);
    await phone.see('Detalhe do prêmio');
    await phone.see('Sobre o parceiro');
    phone.tell('hardwareBackPress');
    await phone.see('Para você trocar agora');
    const contents = world.requests.filter((one) => one.includes('/content/'));
    expect(contents).toEqual([...new Set(contents)]);
  }));

/** Returns native modules that record the addresses which the app opens outside. */
function watchOpened() {
  const opened: string[] = [];
  const openURL = (url: string) => Promise.resolve(opened.push(url));
  return { opened, natives: { IntentAndroid: { openURL }, LinkingManager: { openURL } } };
}

const openForeignPage: Parameters<typeof withPhone>[1] = async (phone, { world }) => {
  const configuration = {
    'slideMedia-mobile': { src: 'orby/cafe.svg' },
    'slideMediaAlt-mobile': 'Promoção de verão',
    'slideMediaLink-mobile': 'WebView::https://promo.example/',
    'slideTitle-mobile': 'Promoção',
  };
  const components = [{ name: '_OrbySimpleBanner', repositoryId: '1', configuration }];
  world.orby.pages['ruvena-home'] = { displayName: 'Início', regions: [{ components }] };
  await openPartnerHome(phone);
  await phone.press('Promoção de verão');
};

test('a foreign page of a banner opens in the browser on Android, where the web view would give it the camera', () => {
  const { opened, natives } = watchOpened();
  return withPhone(
    'android',
    async (phone, sandbox) => {
      await openForeignPage(phone, sandbox);
      await vi.waitFor(() => expect(opened).toEqual(['https://promo.example/']));
    },
    natives,
  );
});

test('it opens inside on iPhones, which ask before it uses the camera, and can open no other app', () => {
  const { opened, natives } = watchOpened();
  return withPhone(
    'ios',
    async (phone, sandbox) => {
      await openForeignPage(phone, sandbox);
      const page = await phone.see('Promoção', ({ name }) => name === 'RNCWebView');
      expect(page.props.mediaCapturePermissionGrantType).toBe('prompt');
      for (const url of ['intent://other', 'telvodelivery://', 'tel:08000000000']) {
        phone.send(page, 'topShouldStartLoadWithRequest', { url, lockIdentifier: 1, navigationType: 'other' });
        phone.send(page, 'topOpenWindow', { targetUrl: url });
      }
      await vi.waitFor(() => expect(opened).toEqual(['tel:08000000000', 'tel:08000000000']));
    },
    natives,
  );
});
