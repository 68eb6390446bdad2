/*
 * Defines each programme once and arranges the same four objects in a separate order for each
 * host. The lists share these objects, so a changed title or logo shows up for all hosts. A host's
 * code without an entry yields undefined, which callers must handle.
 */
import { Images } from '../design-system/images/Images';
import type { PartnerCode } from './memberBody';

export interface PartnerProgramme {
  readonly title: string;
  readonly partner: PartnerCode;
  /**
   * Borrows the type of one logo, so the other logos must be assignable to it.
   */
  readonly Logo: (typeof Images)['Ruvix'];
}

const clubeKelmar: PartnerProgramme = { title: 'Clube Kelmar', partner: 'KE', Logo: Images.ClubeKelmar };
const ruvix: PartnerProgramme = { title: 'Ruvix', partner: 'RU', Logo: Images.Ruvix };
const saludra: PartnerProgramme = { title: 'Saludra & você', partner: 'SL', Logo: Images.SaludraVoce };
const farmavia: PartnerProgramme = { title: 'Sua Farmavia', partner: 'FV', Logo: Images.SuaFarmavia };

/** Partners' programmes by the host's code, the host's own first. */
export const partnerProgrammes: Readonly<Partial<Record<string, readonly PartnerProgramme[]>>> = {
  KE: [clubeKelmar, ruvix, saludra, farmavia],
  RU: [ruvix, clubeKelmar, saludra, farmavia],
  FV: [farmavia, saludra, ruvix, clubeKelmar],
  SL: [saludra, farmavia, ruvix, clubeKelmar],
};
