import type { Member, ProfileField } from '../services/memberChanges';

const genders: Record<NonNullable<Member['Gender_c']>, string> = {
  FEMALE: 'Feminino',
  MALE: 'Masculino',
  TRANSGENDER: 'Transgênero',
  OTHER: 'Não listado',
  UNKNOWN: 'Prefiro não responder',
};

const showPhone = (phone = '') => phone.replace(/^(\d{2})(\d{2})(\d)(\d{4})(\d{4})$/, '+$1 ($2) $3 $4-$5');

interface ProfileRow {
  /** The row on the profile. */
  readonly row: string;
  /** Title of the page that changes the field. */
  readonly title: string;
  /** Name in analytics. */
  readonly event: string;
  /** The value as the profile shows it. */
  readonly show: (member: Partial<Member>) => string | null | undefined;
  /** Selects the form, see `UpdateProfileInfoPage`. */
  readonly type: string;
}

/** The fields that can be changed, in the order of the profile. */
export const profileFields = {
  Email_c: { type: 'email', row: 'Email', title: 'Alterar E-mail', event: 'email', show: ({ Email_c }) => Email_c },
  Phone_c: {
    type: 'phone',
    row: 'Celular',
    title: 'Alterar Celular',
    event: 'celular',
    show: ({ Phone_c }) => showPhone(Phone_c),
  },
  Gender_c: {
    type: 'gender',
    row: 'Gênero',
    title: 'Alterar gênero',
    event: 'genero',
    show: ({ Gender_c }) => genders[Gender_c ?? 'UNKNOWN'],
  },
} as const satisfies Record<ProfileField, ProfileRow>;

export type ProfileFormType = (typeof profileFields)[ProfileField]['type'];
