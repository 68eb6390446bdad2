import { platforms, withPhone } from '../journey';
import { openPartnerHome } from './openPartnerHome';

const [ANA, BRUNO] = ['52998224725', '11144477735'];

test.each(platforms)('Ana sends points to Bruno with a code, and goes shopping at an online store (%s)', (platform) => {
  const opened: string[] = [];
  const openURL = async (address: string) => void opened.push(address);
  return withPhone(
    platform,
    async (phone, { world }) => {
      const { orby, messages } = world;
      const balances = () => [ANA, BRUNO].map((cpf) => orby.balances.get(cpf));
      const back = () => (platform === 'android' ? phone.tell('hardwareBackPress') : phone.press('Voltar'));
      orby.features['affiliates-embedded'] = true;
      const [ofAna = 0, ofBruno = 0] = balances();

      await openPartnerHome(phone);
      await phone.press('Enviar orby');
      await phone.see(/^É muito fácil/);
      await phone.press('Enviar orby');
      await phone.type('CPF', BRUNO);
      await phone.press('Confirmar e selecionar valor');
      await phone.see('Quantos orby você quer enviar para B. Carvalho Lima?');
      await phone.type('Quantidade de orby', '7000');
      await phone.press('Confirmar e ir para resumo');
      await phone.press('Confirmar envio');
      await phone.see('Você recebeu um código para validar seu celular');
      await phone.type('Código de 6 dígitos', messages.at(-1)!.code!);
      await phone.press('Validar e continuar');
      await phone.see('orby enviados com sucesso!');
      expect(balances()).toEqual([ofAna - 7000, ofBruno + 7000]);
      await phone.press('Nova transação');
      await phone.see('Para quem você quer enviar orby?');
      await back();

      await phone.press('Juntar orby');
      await phone.press('Farmavia, 4 orby por real');
      await phone.press('Ganhar orby na loja parceira');
      await phone.see('Explorar prêmios');
      expect(orby.storeVisits).toEqual([{ cpf: ANA, partner: 'Farmavia' }]);
      expect(opened).toEqual([expect.stringContaining('/web/orby/app')]);
    },
    { IntentAndroid: { openURL }, LinkingManager: { openURL } },
  );
});
