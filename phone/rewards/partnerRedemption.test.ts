import { platforms, withPhone } from '../journey';
import { openPartnerHome } from './openPartnerHome';

const ANA = '52998224725';

test.each(platforms)('Ana exchanges her bag with a code, finds the prize and cancels it (%s)', (platform) =>
  withPhone(platform, async (phone, { world }) => {
    const { orby, messages } = world;
    const whisky = orby.prizes.find(({ name }) => name === 'Uísque 8 anos')!;
    orby.bags.add(ANA, whisky, whisky.offers[0]!, null);
    const enterCode = async () => {
      await phone.see('Você recebeu um código para validar seu celular');
      await phone.type('Código de 6 dígitos', messages.at(-1)!.code!);
      await phone.press('Validar e continuar');
    };

    await openPartnerHome(phone);
    await phone.press(/^Sacola 1/);
    await phone.press('Ir para confirmação');
    await phone.press('Confirmar troca');
    await enterCode();
    await phone.see('Excelente troca!');
    expect(orby.balances.get(ANA)).toBe(7355);

    await phone.press('Ir para minhas trocas');
    await phone.press(/Uísque 8 anos/);
    await phone.press('Quero cancelar este item');
    await phone.press('Fiz a troca por engano.');
    await phone.press('Cancelar Item');
    await enterCode();
    await phone.see('Item cancelado com sucesso');
    expect(orby.balances.get(ANA)).toBe(12_345);
  }),
);
