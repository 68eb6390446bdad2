/** Selected option of a prize, such as its colour. */
export interface VariantOption {
  readonly optionName?: string | null;
  readonly optionValue?: string | number | null;
}

const PARTNER_OPTION = 'Navegue por parceiros';

/** Returns a summary such as "Cor: Azul, Tamanho: M". Leaves out the partner, which is shown separately. */
export const variantSummary = (options: readonly VariantOption[] | null | undefined) =>
  (options ?? [])
    .filter(({ optionName, optionValue }) => optionName && optionName !== PARTNER_OPTION && (optionValue ?? '') !== '')
    .map(({ optionName, optionValue }) => `${optionName}: ${optionValue}`)
    .join(', ');
