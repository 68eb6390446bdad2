import { signIn, withPhone } from '../journey';

test("Ana opens a banner and a prize from the partner programme's home, and going back restores the page", () =>
  withPhone('android', async (phone, { world }) => {
    await signIn(phone);
    phone.openLink('/meus-premios');
    await phone.press('Pular tutorial');
    await phone.press('Minhas Trocas');
    await phone.press('Voltar');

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
