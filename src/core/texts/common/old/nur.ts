import type { Texts } from '../../Texts';

export const nurOldTexts = {
  'nur-pre-approved:address:unknowncep': 'Não sei meu CEP',
  'nur-pre-approved:address:without-number': 'Sem Número',
  'nur-pre-approved:occupation:income:invalid': 'Valor inferior a renda mínima necessária',
  'nur-pre-approved:personal:rg:date:error:date-incomplete': 'Digite a data corretamente',
  'nur-pre-approved:personal:rg:date:error:less-than-birth-date': 'Data de emissão inferior à data de nascimento',
  'nur-pre-approved:personal:rg:date:error:over-today': 'Data de emissão superior à data de hoje',
} satisfies Texts;
