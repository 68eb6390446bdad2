/** A text or a number that the app sent, as text; empty for anything else. */
export const textOf = (sent: unknown) => (typeof sent === 'string' || typeof sent === 'number' ? `${sent}` : '');
export const digitsOf = (sent: unknown) => textOf(sent).replace(/\D/g, '');

/** Eleven digits, not all the same, whose last two check the others. */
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

/** 8 to 18 characters with a small and a capital letter, a digit and something else. */
export const isSafePassword = (text: unknown) =>
  typeof text === 'string' && /^(?=.*[a-z])(?=.*[A-Z])(?=.*\d)(?=.*\W).{8,18}$/.test(text);

export function ageOf(birthDate: unknown) {
  const age = new Date(Date.now() - Date.parse(textOf(birthDate))).getUTCFullYear() - 1970;
  return Number.isNaN(age) ? undefined : age;
}
