import { postalCodes } from './data/postalCodes.ts';

export interface FreightOption {
  readonly name: string;
  /** In reais. */
  readonly cost: number;
  readonly days: number;
}

/** Days on the road from São Paulo. Other states, the federal district among them, aren't delivered to. */
const daysTo: Readonly<Record<string, number>> = { SP: 2, RJ: 3, MG: 3, PR: 4, SC: 5, RS: 6, ES: 5, BA: 8 };

/** How the distribution centre and other sellers reach a postal code, the cheapest way first; none when they don't. */
export function freightTo(zipCode: unknown, units: number): readonly FreightOption[] {
  const days = daysTo[postalCodes[String(zipCode).replace(/\D/g, '')]?.state ?? ''];
  if (!days) return [];
  // Each further unit travels for a fifth.
  const cost = (first: number) => Math.round((first + days * 2) * (1 + (Math.max(1, units) - 1) / 5) * 100) / 100;
  return [
    { name: 'Econômica', cost: cost(9.9), days: days * 2 + 1 },
    { name: 'Expressa', cost: cost(24.9), days },
  ];
}
