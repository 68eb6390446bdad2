import { freightsOf, nextSlots, type Slot } from './slots.ts';
import { stores } from './stores.ts';

/** A way to deliver goods. */
export interface DeliveryType {
  readonly typeid: number;
  /** Name by which the app recognises it. */
  readonly name: string;
  readonly price: string;
  /** Slots of the next days; empty when all are taken. */
  readonly slots: () => readonly Slot[];
  /** Minutes until the delivery, for types without slots. */
  readonly withinMinutes?: number;
  readonly text?: string;
  /** Maximum of units. */
  readonly mostItems?: number;
}

/** Pick-up at a store. */
export const PICK_UP = { typeId: 7, type: 'driveThru', name: 'Razovu & Vedaze' };

const soon = () => nextSlots();
const fromTomorrow = () => nextSlots().filter(({ day }) => day > new Date());
const full = () => [];
/** A slot that begins now, at any time of day. */
function atOnce(): readonly Slot[] {
  const now = new Date();
  return [{ day: now, from: now.getHours(), until: now.getHours() + 1 }];
}

const traditional: DeliveryType = { typeid: 1, name: 'ENTREGA TRADICIONAL', price: '7.90', slots: fromTomorrow };
const express: DeliveryType = { typeid: 2, name: 'ENTREGA EXPRESS', price: '14.90', slots: soon };
const forNow: DeliveryType = {
  typeid: 3,
  name: 'PRA JÁ',
  price: '12.90',
  slots: atOnce,
  withinMinutes: 45,
  text: 'Até 20 itens',
  mostItems: 20,
};
const fullDrugstore: DeliveryType = { typeid: 4, name: 'DROGARIA', price: '5.90', slots: full };
const wine: DeliveryType = { typeid: 5, name: 'TRADICIONAL ADEGA', price: '0.00', slots: fromTomorrow };
const fastWine: DeliveryType = { typeid: 6, name: 'EXPRESS 4H ADEGA', price: '9.90', slots: soon };

interface Region {
  readonly city: string;
  /** Delivery types by shop. Other shops don't deliver there. */
  readonly types: Readonly<Record<string, readonly DeliveryType[]>>;
}

const near = [traditional, express];
const regions: readonly (readonly [codes: RegExp, Region])[] = [
  [
    /^0[1-5]/,
    {
      city: 'São Paulo',
      types: {
        ecom: [express, fullDrugstore, traditional, forNow],
        adega: [wine, fastWine],
        samehour: [express],
        cozivo: [express],
        shopgo: [express],
      },
    },
  ],
  [/^2[0-3]/, { city: 'Rio de Janeiro', types: { ecom: near, adega: [wine], shopgo: [express] } }],
  [/^3[01]/, { city: 'Belo Horizonte', types: { ecom: near, adega: [wine] } }],
  [/^8[0-2]/, { city: 'Curitiba', types: { ecom: near } }],
  // Every slot of the next days is taken.
  [/^4[01]/, { city: 'Salvador', types: { ecom: [{ ...traditional, slots: full }] } }],
];

/** Returns the delivery types of a shop for a postal code; empty where it doesn't deliver. */
export function deliveriesTo(cep: string, department: string) {
  const region = regions.find(([codes]) => codes.test(cep))?.[1];
  const types = region?.types[department] ?? [];
  const store = stores.find(({ city }) => city === region?.city);
  return store ? types.map((type) => ({ type, store })) : [];
}

/** Returns the slots of all delivery types to a postal code, or of one. */
export const schedulesOf = (department: string, cep: string, typeId: number) =>
  deliveriesTo(cep, department)
    .filter(({ type }) => !typeId || type.typeid === typeId)
    .map(({ type: { typeid, name, price, slots }, store }) => ({
      typeId: typeid,
      name,
      type: 'delivery',
      regionName: store.name,
      freightsScheduled: freightsOf(slots(), name, typeid, price),
    }));
