import { postalCodes } from './data/postalCodes.ts';

export interface FreightOption {
  readonly name: string;
  /** In reais. */
  readonly cost: number;
  readonly days: number;
}

/** Days from São Paulo by state. Other states, among them the federal district, have no delivery. */
const daysTo: Readonly<Record<string, number>> = { SP: 2, RJ: 3, MG: 3, PR: 4, SC: 5, RS: 6, ES: 5, BA: 8 };

/**
 * Returns how the distribution centre and other sellers deliver to a postal code, cheapest first; empty when they
 * don't.
 */
export function freightTo(zipCode: unknown, units: number): readonly FreightOption[] {
  const days = daysTo[postalCodes[String(zipCode).replace(/\D/g, '')]?.state ?? ''];
  if (!days) return [];
  // Each further unit costs a fifth of the first.
  const cost = (first: number) => Math.round((first + days * 2) * (1 + (Math.max(1, units) - 1) / 5) * 100) / 100;
  return [
    { name: 'Econômica', cost: cost(9.9), days: days * 2 + 1 },
    { name: 'Expressa', cost: cost(24.9), days },
  ];
}
