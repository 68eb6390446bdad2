/**
 * Maps postal codes to addresses, with `place` turning five strings into each entry. The keys are
 * strings of eight digits without a hyphen, since a number would lose the leading zero of
 * '01001000'. A code for a whole town has only city and state, and empty strings elsewhere. An
 * unknown code gives undefined at run time.
 */
export interface PostalCode {
  readonly street: string;
  readonly type: string;
  readonly district: string;
  readonly city: string;
  readonly state: string;
}

/**
 * All five parameters are strings, so swapping two of them still compiles; the type of street
 * comes before its name.
 */
const place = (type: string, street: string, district: string, city: string, state: string): PostalCode => ({
  type,
  street,
  district,
  city,
  state,
});

/** Known postal codes. Small towns have a single one for all streets. */
export const postalCodes: Readonly<Record<string, PostalCode>> = {
  '01001000': place('Praça', 'da Sé', 'Sé', 'São Paulo', 'SP'),
  '01310100': place('Avenida', 'Paulista', 'Bela Vista', 'São Paulo', 'SP'),
  '05422030': place('Rua', 'dos Pinheiros', 'Pinheiros', 'São Paulo', 'SP'),
  '22041001': place('Rua', 'Barata Ribeiro', 'Copacabana', 'Rio de Janeiro', 'RJ'),
  '30130010': place('Praça', 'Sete de Setembro', 'Centro', 'Belo Horizonte', 'MG'),
  '40140110': place('Avenida', 'Sete de Setembro', 'Barra', 'Salvador', 'BA'),
  '70040010': place('Setor', 'Bancário Norte', 'Asa Norte', 'Brasília', 'DF'),
  '80020310': place('Rua', 'XV de Novembro', 'Centro', 'Curitiba', 'PR'),
  '90010150': place('Rua', 'dos Andradas', 'Centro Histórico', 'Porto Alegre', 'RS'),
  '37470000': place('', '', '', 'São Lourenço', 'MG'),
};
