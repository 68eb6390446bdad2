/*
 * Holds the fixed choices for a credit card application: the cards of each brand, the options of
 * the form's selects and the due days. A card's variant links the parts, since dueDaysOf derives
 * the days from it. Within a brand, a variant costs the same with either credit brand.
 */
import type { Brand } from './brands.ts';

/**
 * One card on offer, identified within its brand by variant and creditBrand together, as neither
 * is unique alone.
 */
interface OfferedCard {
  /**
   * Internacional has four due days, 5 to 20; any other value gets six, from 1 to 25. A new
   * variant therefore gets the longer list unless dueDaysOf is changed too.
   */
  readonly variant: 'Internacional' | 'Gold' | 'Platinum';
  readonly creditBrand: 'Visa' | 'Mastercard';
  /** In reais per year; 0.01 stands for a free card. */
  readonly annuity: number;
}

/** The store's credit cards that customers can apply for. */
export const offeredCards: Record<Brand, readonly OfferedCard[]> = {
  ru: [
    { variant: 'Internacional', creditBrand: 'Visa', annuity: 0.01 },
    { variant: 'Gold', creditBrand: 'Visa', annuity: 394.8 },
    { variant: 'Platinum', creditBrand: 'Visa', annuity: 598.8 },
    { variant: 'Internacional', creditBrand: 'Mastercard', annuity: 0.01 },
    { variant: 'Gold', creditBrand: 'Mastercard', annuity: 394.8 },
  ],
  ke: [
    { variant: 'Internacional', creditBrand: 'Visa', annuity: 156 },
    { variant: 'Gold', creditBrand: 'Visa', annuity: 312 },
    { variant: 'Internacional', creditBrand: 'Mastercard', annuity: 156 },
  ],
};

/** Options of the proposal's selects. */
export const domains: Readonly<Record<string, readonly string[]>> = {
  nationality: ['Brasileira', 'Angolana', 'Argentina', 'Boliviana', 'Chilena', 'Haitiana', 'Portuguesa', 'Venezuelana'],
  state: ['Bahia', 'Ceará', 'Distrito Federal', 'Minas Gerais', 'Paraná', 'Pernambuco', 'Rio de Janeiro', 'São Paulo'],
  gender: ['Feminino', 'Masculino', 'Outros', 'Prefiro não informar'],
  maritalStatus: ['Solteiro(a)', 'Casado(a)', 'União estável', 'Divorciado(a)', 'Viúvo(a)'],
  natureOfOccupation: ['Assalariado(a)', 'Autônomo(a)', 'Aposentado(a)', 'Empresário(a)', 'Funcionário(a) público(a)'],
  profession: [
    'Administrador(a)',
    'Advogado(a)',
    'Analista de sistemas',
    'Arquiteto(a)',
    'Comerciante',
    'Contador(a)',
    'Cozinheiro(a)',
    'Dentista',
    'Enfermeiro(a)',
    'Engenheiro(a)',
    'Jornalista',
    'Médico(a)',
    'Motorista',
    'Pedreiro(a)',
    'Professor(a)',
    'Psicólogo(a)',
    'Vendedor(a)',
    'Outros',
  ],
};

/** Due days that a card offers. */
export const dueDaysOf = (variant: string) => (variant === 'Internacional' ? [5, 10, 15, 20] : [1, 5, 10, 15, 20, 25]);
