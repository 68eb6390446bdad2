import { addThousandSeparator } from '@/utils/addThousandSeparator';

/** Formats an amount in reais: "R$ 1.234,50". Returns undefined for anything but a finite number. */
export function formatNumber(value: unknown) {
  if (typeof value !== 'number' || !Number.isFinite(value)) return undefined;
  const [whole = '', cents] = value.toFixed(2).split('.');
  return `R$ ${addThousandSeparator(whole)},${cents}`;
}
