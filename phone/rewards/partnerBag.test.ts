import { platforms, withPhone } from '../journey';
import { openPartnerHome } from './openPartnerHome';

test.each(platforms)('Ana adds a prize of another partner to her bag, and removes it (%s)', (platform) =>
  withPhone(platform, async (phone, { world }) => {
    await openPartnerHome(phone);

    await phone.press(/Cafeteira expressa 15 bar/);
    await phone.press('Alterar parceiro');
    await phone.press(/^Kelmar/);
    await phone.press('Voltagem, Selecione');
    await phone.press('220 V');
    await phone.see('10.490 orby');
    await phone.press('Trocar agora');
    await phone.see('Sacola 1');
    await phone.see('Voltagem: 220 V');
    await phone.press('Quantidade, 1');
    await phone.press('2');
    await phone.see('20.980 orby');
    await phone.see('Transferir pontos Vezi para Orby');

    await phone.press('Excluir Cafeteira expressa 15 bar');
    await phone.press('Excluir item');
    await phone.see('Explorar');
    expect(world.orby.bags.linesOf('52998224725')).toEqual([]);
  }),
);
