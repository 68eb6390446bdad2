import { Platform, type TextInputProps } from 'react-native';

type Kind = Pick<TextInputProps, 'autoComplete' | 'textContentType' | 'inputMode' | 'autoCapitalize' | 'autoCorrect'>;

const plain: Kind = { autoCapitalize: 'none', autoCorrect: false };
const digits: Kind = { ...plain, inputMode: 'numeric' };
const words: Kind = { autoCapitalize: 'words', autoCorrect: false };
// React Native's types lack the browsers' values for parts of an address, and phones don't support them.
const ofBrowsers = (word: string) => (Platform.OS === 'web' ? (word as Kind['autoComplete']) : undefined);

/** Settings for autofill and keyboard by kind of content. */
const kinds = {
  // Customers sign in with their CPF, so password managers store it as the user name.
  cpf: { ...digits, autoComplete: 'username' },
  password: { ...plain, autoComplete: 'current-password' },
  newPassword: { ...plain, autoComplete: 'new-password' },
  code: { ...digits, autoComplete: 'one-time-code' },
  email: { ...plain, autoComplete: 'email', inputMode: 'email' },
  cellphone: { ...plain, autoComplete: 'tel-national', textContentType: 'telephoneNumber', inputMode: 'tel' },
  name: { ...words, autoComplete: 'name' },
  firstName: { ...words, autoComplete: 'given-name' },
  lastName: { ...words, autoComplete: 'family-name' },
  nickName: words,
  // The browsers' value, which phones also accept.
  birthDate: { ...digits, autoComplete: 'bday' as 'birthdate-full' },
  zipCode: { ...digits, autoComplete: 'postal-code' },
  street: { ...words, autoComplete: 'street-address' },
  neighborhood: { ...words, autoComplete: ofBrowsers('address-level3'), textContentType: 'sublocality' },
  city: {
    ...words,
    autoComplete: ofBrowsers('address-level2') ?? 'postal-address-locality',
    textContentType: 'addressCity',
  },
  cardNumber: { ...digits, autoComplete: 'cc-number' },
  // Android has no autofill value for the name on a card.
  cardName: { ...words, autoComplete: Platform.OS === 'android' ? 'name' : 'cc-name' },
  cardExpiry: { ...digits, autoComplete: 'cc-exp' },
  cardCode: { ...digits, autoComplete: 'cc-csc' },
} satisfies Record<string, Kind>;

export type FieldKind = keyof typeof kinds;

const byName: Readonly<Record<string, Kind | undefined>> = kinds;

/** Returns the settings for a kind, or for the field's name if no kind is given. */
export const kindOf = (kind?: FieldKind, name = ''): Kind => (kind ? kinds[kind] : byName[name]) ?? {};
