import { platforms, signIn, withPhone } from '../journey';

test.each(platforms)('Ana finds an exchange, its code and how to use it (%s)', (platform) =>
  withPhone(platform, async (phone) => {
    const back = () => (platform === 'android' ? phone.tell('hardwareBackPress') : phone.press('Voltar'));
    await signIn(phone);
    phone.openLink('/meus-premios');
    await phone.press('Pular tutorial');
    await phone.press('Minhas Trocas');
    await phone.press('Concluídas');
    await phone.see(/Secador de cabelo/);
    await phone.press('Recentes');
    await phone.press(/Combo Burgara com batata/);
    await phone.see('QR Code');
    await phone.press('Regras de utilização');
    await phone.see('Como trocar');
    await back();
    await phone.press('Pagamento');
    await phone.see('Utilizando saldo orby');
    await phone.press('Informações do pedido');
    await phone.see('Quantidade de itens');
    await back();
    await phone.see('Utilizando saldo orby');
    await back();
    await phone.see('Minhas trocas');
  }),
);
