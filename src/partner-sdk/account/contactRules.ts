const SHORTEST_EMAIL = 6;

export const isEmail = (text: string) =>
  text.length >= SHORTEST_EMAIL && /^[\w.%+-]+@[a-z\d.-]+\.[a-z]{2,}$/i.test(text);

/** Whether the digits, starting with country code 55, form a mobile number other than the current one. */
export const isNewPhone = (digits: string, current: string) =>
  /^55\d{2}9\d{8}$/.test(digits) && !/^\d{4}(\d)\1{8}$/.test(digits) && digits !== current;
