import type { Customer } from '../../data/customers.ts';
import type { Feature } from '../../routes.ts';

interface WalletPrize {
  readonly id: string;
  readonly name: string;
  readonly type: 'voucher' | 'product' | 'service' | 'bonus' | 'mgm';
  readonly value: number;
  readonly image: string;
  readonly currency: 'coins' | 'livelo' | 'money';
  readonly date: string;
}

declare module '../../routes.ts' {
  interface World {
    /** What customers have redeemed, by customer id. */
    walletPrizes: Map<string, WalletPrize[]>;
    /** Cashback has become a shopping voucher of so many reais. */
    addVoucherPrize: (customer: Customer, value: number) => void;
  }
}

const picture = (name: string) => `{origin}/api/image/premios/${name}.svg`;

/** The redeemed prizes, among the fields that the prizes' back-end answers. */
export const wallet: Feature = (world) => {
  const ana = world.accounts.byCpf('52998224725')!.id;
  world.walletPrizes = new Map([
    [
      ana,
      [
        {
          id: 'w-301',
          name: 'Par de ingressos de cinema',
          type: 'service',
          value: 1500,
          image: picture('prize-cinema'),
          currency: 'coins',
          date: '2026-01-18T12:00:00Z',
        },
        {
          id: 'w-302',
          name: 'Vale compra de R$ 20',
          type: 'voucher',
          value: 20,
          image: picture('prize-voucher'),
          currency: 'money',
          date: '2026-02-25T15:30:00Z',
        },
        {
          id: 'w-303',
          name: 'Cafeteira italiana',
          type: 'product',
          value: 2800,
          image: picture('prize-cafeteira'),
          currency: 'coins',
          date: '2025-12-02T09:10:00Z',
        },
      ],
    ],
  ]);
  world.addVoucherPrize = ({ id }, value) => {
    const prizes = world.walletPrizes.get(id) ?? [];
    const name = `Vale compra de R$ ${value.toFixed(2).replace('.', ',')}`;
    const date = new Date().toISOString();
    const own = { id: `w-${400 + prizes.length}`, type: 'voucher', currency: 'money' } as const;
    world.walletPrizes.set(id, [...prizes, { ...own, name, value, image: picture('prize-voucher'), date }]);
  };
  world.settings.images = { myPrizes: { wallet: { partnerBanner: picture('partner-banner') } } };
  world.prizeFields.walletList = ({ customer }, { types }) =>
    (world.walletPrizes.get(customer.id) ?? []).filter(({ type }) => (types as readonly string[]).includes(type));
  return {};
};
