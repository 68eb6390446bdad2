import { maskTypedText } from '@/utils/maskTypedText';

// Excludes offer fields that are named after a category, such as "descricao_md_Celulares".
const personalField =
  /^(?!(descricao|ativacao)_md_).*(cpf|cnpj|e-?mail|phone|telefone|celular|passw|senha|cvv|card-?_?(number|holder)|address(?!-?_?id)|endereco|zip-?_?code)|^(cep|rg|street|complement|birth-?_?date|(access|refresh)?-?_?token)$/i;

const email = /[\w.+-]+(@|%40)[\w-]+(\.[\w-]+)+/g;
const cpf = /(?<!\d)\d{3}\.\d{3}\.\d{3}-?\d{2}(?!\d)/g;

/** Fields with entered text, or errors that quote it. They may contain a phone number or CPF as plain digits. */
const typedField = /^(searchTerm|termo_busca|lastSearchTerm|q|error|error_message)$/;

/**
 * Replacer for `JSON.stringify`. Removes fields that may contain a CPF, e-mail, phone number, address, card, password
 * or token, and masks such values inside texts.
 */
export function withoutPersonalData(field: string, value: unknown) {
  if (personalField.test(field)) return undefined;
  if (typeof value !== 'string') return value;
  const text = value.replace(cpf, '***');
  // Checks for an @ first, since the regular expression is slow on long texts.
  const masked = /@|%40/.test(text) ? text.replace(email, '***') : text;
  return typedField.test(field) ? maskTypedText(masked) : masked;
}
