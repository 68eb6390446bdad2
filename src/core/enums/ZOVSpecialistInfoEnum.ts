/** Attributes of a specialist's recommendation. */
export const ZOVSpecialistInfoEnum = {
  SPECIALIST_COMMENT: 'frase_especialista',
  SPECIALIST_NAME: 'nome_chef',
  SPECIALIST_TITLE: 'nome_restaurante',
  IMAGE_URL: 'imagem_chef',
} as const;
/**
 * Union of the attribute names, which are Portuguese: the specialist's name is under `nome_chef`,
 * not `SPECIALIST_NAME`.
 */
export type ZOVSpecialistInfoEnum = (typeof ZOVSpecialistInfoEnum)[keyof typeof ZOVSpecialistInfoEnum];
