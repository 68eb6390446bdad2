/** One of the things that were chosen about a prize, such as its colour. */
export interface VariantOption {
  readonly optionName?: string | null;
  readonly optionValue?: string | number | null;
}

const PARTNER_OPTION = 'Navegue por parceiros';

/** "Cor: Azul, Tamanho: M". The partner has a place of its own. */
export const variantSummary = (options: readonly VariantOption[] | null | undefined) =>
  (options ?? [])
    .filter(({ optionName, optionValue }) => optionName !== PARTNER_OPTION && optionValue != null)
    .map(({ optionName, optionValue }) => `${optionName}: ${optionValue}`)
    .join(', ');
