/** Returns a text or number of the request as text; empty for anything else. */
export const textOf = (sent: unknown) => (typeof sent === 'string' || typeof sent === 'number' ? `${sent}` : '');
export const digitsOf = (sent: unknown) => textOf(sent).replace(/\D/g, '');

/** Whether a CPF has eleven digits, not all equal, and valid check digits. */
export function isCpf(sent: unknown) {
  const digits = digitsOf(sent);
  if (!/^(\d)(?!\1{10})\d{10}$/.test(digits)) return false;
  return [9, 10].every((length) => {
    const sum = Array.from(digits.slice(0, length), Number).reduce(
      (sum, digit, i) => sum + digit * (length + 1 - i),
      0,
    );
    return ((sum * 10) % 11) % 10 === Number(digits[length]);
  });
}

/**
 * Whether a password has 8 to 18 characters with a lower-case and an upper-case letter, a digit and a special
 * character.
 */
export const isSafePassword = (text: unknown) =>
  typeof text === 'string' && /^(?=.*[a-z])(?=.*[A-Z])(?=.*\d)(?=.*\W).{8,18}$/.test(text);

export function ageOf(birthDate: unknown) {
  const age = new Date(Date.now() - Date.parse(textOf(birthDate))).getUTCFullYear() - 1970;
  return Number.isNaN(age) ? undefined : age;
}
