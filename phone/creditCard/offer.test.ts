import { signIn, withPhone } from '../journey';

test("Ana opens her card's offer from the home, and from the menu once its banner is gone", () =>
  withPhone('android', async (phone) => {
    const seePage = async () => {
      const { props } = await phone.see('Cartões', ({ name }) => name === 'RNCWebView');
      const { uri } = (props.newSource ?? props.source) as { uri: string };
      expect(uri).toMatch(/\/cartoes\/home\?app=true&appVersion=[\d.]+$/);
      expect(props.injectedJavaScript).toContain('USER_TOKENS');
      phone.tell('hardwareBackPress');
    };
    await signIn(phone);
    await phone.press('Banner NUR');
    await seePage();
    await phone.press('Fechar');
    await phone.see('45 dias.');
    await phone.press('Continuar');
    await phone.press('acessar menu de opções');
    await phone.press(/^Peça já seu cartão/);
    await seePage();
  }));
