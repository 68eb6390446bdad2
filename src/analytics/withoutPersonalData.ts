import { maskTypedText } from '@/utils/maskTypedText';

// Offers have fields named after their category, such as "descricao_md_Celulares".
const personalField =
  /^(?!(descricao|ativacao)_md_).*(cpf|cnpj|e-?mail|phone|telefone|celular|passw|senha|cvv|card-?_?(number|holder)|address(?!-?_?id)|endereco|zip-?_?code)|^(cep|rg|street|complement|birth-?_?date|(access|refresh)?-?_?token)$/i;

const email = /[\w.+-]+(@|%40)[\w-]+(\.[\w-]+)+/g;
const cpf = /(?<!\d)\d{3}\.\d{3}\.\d{3}-?\d{2}(?!\d)/g;

/** Fields with text that customers have typed, and error messages that may repeat it. */
const typedField = /^(searchTerm|termo_busca|lastSearchTerm|q|error|error_message)$/;

/**
 * For `JSON.stringify`: leaves out every field that may hold a CPF, an e-mail, a telephone, an address, a card, a
 * password or a token, and masks them inside texts.
 */
export function withoutPersonalData(field: string, value: unknown) {
  if (personalField.test(field)) return undefined;
  if (typeof value !== 'string') return value;
  const text = value.replace(cpf, '***');
  // The search for an address is slow in long texts.
  const masked = /@|%40/.test(text) ? text.replace(email, '***') : text;
  return typedField.test(field) ? maskTypedText(masked) : masked;
}
