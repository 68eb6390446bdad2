import { ZOVMaskEnum } from '@/core/enums/ZOVMaskEnum';
import { MaskService } from '@/core/form/MaskService';
import type { Mapper } from '@/core/models/BaseModel';
import { CreateUser } from '@/core/models/CreateUser';
import { CreateUserAddress } from '@/core/models/CreateUserAddress';
import { SignUpAddressMapOut } from '@/core/models/fieldMaps';
import { normalizePhone } from '@/core/models/phones';
import { birthInstant } from '@/utils/birthDay';

type Values = Readonly<Record<string, unknown>>;

interface Options {
  readonly map: Mapper;
  /** Whether to change the registration of the signed-in customer. */
  readonly isEdit?: boolean;
  /** Whether the form's birth date already has the back-end's format. */
  readonly isShopAndGo?: boolean;
}

const REGISTERED = 'Cadastral';
/** Keyboards add blanks to suggested names. */
const trim = (value: unknown) => (typeof value === 'string' ? value.trim() : value);
const text = (value: unknown) => (typeof value === 'string' || typeof value === 'number' ? String(value) : '');
/** Returns the key of a select field's value, which is the whole selected item. */
const selectedKey = (value: unknown) => text((value as { readonly key?: unknown } | null | undefined)?.key ?? value);

function addressOf(values: Values) {
  const address = new CreateUserAddress({ ...values, state: selectedKey(values.state) }, SignUpAddressMapOut);
  const isNamed = address.name && address.addressee;
  return Object.assign(address, {
    ...(isNamed ? {} : { name: REGISTERED, addressee: REGISTERED }),
    ...(values.addressId ? { id: values.addressId } : {}),
    complement: address.complement || '',
    type: CreateUserAddress.types.home,
  });
}

/** Returns the request for a form with customer data. An incomplete address is left out. */
export function createRecord(values: Values, { map, isEdit = false, isShopAndGo = false }: Options) {
  const address = addressOf(values);
  const { number, city, neighborhood, state, cep } = address;
  const isWhole = !!(number && city && neighborhood && state && cep);
  return new CreateUser(
    {
      ...values,
      firstName: trim(values.firstName),
      lastName: trim(values.lastName),
      phoneList: [normalizePhone(text(values.cellPhone))],
      gender: selectedKey(values.gender),
      wantToBeFidelity: true,
      acceptPrivacyPolicy: true,
      fullRegister: isWhole,
      address: isWhole ? address : undefined,
      cpfcnpj: isEdit ? undefined : MaskService.toRawValue(ZOVMaskEnum.CPF, text(values.cpfcnpj)),
      birthDate: isShopAndGo || !values.birthDate ? values.birthDate : birthInstant(text(values.birthDate)),
      nick: trim(values.nick) || '',
    },
    map,
  );
}
