import { platforms, signIn, withPhone } from '../journey';

test('Ana hides the banner of her card, and requests the card from the menu', () =>
  withPhone('android', async (phone, { world }) => {
    await signIn(phone);
    await phone.press('Fechar');
    await phone.see('45 dias.');
    await phone.press('Continuar');
    await phone.press('acessar menu de opções');
    await phone.press(/^Peça já seu cartão/);
    await phone.see('Solicitar cartão');
    phone.tell('hardwareBackPress');

    world.cardOffers.campaigns.pre_approved = false;
    await phone.press('acessar menu de opções');
    await phone.press(/^Peça já seu cartão/);
    const { props } = await phone.see('Cartões', ({ name }) => name === 'RNCWebView');
    const { uri } = (props.newSource ?? props.source) as { uri: string };
    expect(uri).toMatch(/\/cartoes\?appVersion=[\d.]+$/);
  }));

test.each(platforms)('Ana requests a card, which is approved, on %s', (platform) =>
  withPhone(platform, async (phone, { world }) => {
    const choose = async (field: string, value: string) => {
      await phone.press(field);
      await phone.press(value);
    };
    await signIn(phone);
    await phone.press('Banner NUR');
    await phone.press('Gold');
    await phone.press('Solicitar cartão');
    await phone.see('Confira os seus dados:');
    await phone.press('contactNur:continue');
    await choose('nationality', 'Brasileira');
    await phone.type('Nome da mãe', 'Célia Moreira');
    await choose('maritalStatus', 'Casado(a)');
    await phone.press('personalNur:continue');
    await phone.press('addressNur:continue');
    await choose('occupationNature', 'Autônomo(a)');
    await choose('occupation', 'Dentista');
    await phone.press('occupationNur:continue');
    await choose('dueDate', '10');
    await phone.press('customCardNur:continue');
    await vi.waitFor(() => expect(world.cardOffers.decide('approved')).toBe(true), 10_000);
    await phone.see('Seu cartão foi aprovado!');
    expect(world.cardOffers.proposals[0]!.body).toMatchObject({
      personalData: { mothersName: 'Célia Moreira', phoneDDD: '11', mainIncomeValue: 2500 },
      cardData: { variant: 'Gold', dueDay: 10, sms: false },
    });
  }),
);
