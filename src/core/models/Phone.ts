import { ZOVPhoneTypeEnum } from '@/core/enums/ZOVPhoneTypeEnum';
import { cellphoneMask } from '@/utils/masks';

import { BaseModel, type Mapper } from './BaseModel';

export class Phone extends BaseModel {
  static readonly types = {
    contact: 'contactPhone',
    contactCell: 'contactCellPhone',
    home: 'home',
    cell: 'cell',
    commercial: 'commercial',
  } as const;

  id = 0;
  prefix = '';
  phoneNumber = '';
  type = '';

  constructor(source?: Partial<Phone> | null, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}

/** Returns the first mobile number. */
export const findCellphone = <T extends Partial<Phone>>(phones: readonly T[]) =>
  phones.find(({ type }) => type === ZOVPhoneTypeEnum.CELL);

/** Returns the formatted number; empty without an area code, since the mask would take its first digits for one. */
export const formatCellphone = ({ prefix, phoneNumber }: Partial<Phone> = {}) =>
  prefix && phoneNumber ? cellphoneMask(`${prefix}${phoneNumber}`) : '';
