import { isValidCpf } from '@/utils/masking';

/** Accepts a CPF with or without punctuation. */
export const isValidCPF = (value: unknown) =>
  typeof value === 'string' && /^[\d\s.-]*$/.test(value) && isValidCpf(value);

export const formatToCPF = <T extends string | null | undefined>(value: T) =>
  value ? value.replace(/(\d{3})(\d{3})(\d{3})(\d{2})/, '$1.$2.$3-$4') : value;
