/*
 * Keeps the redeemed prizes of each customer and exposes them as lists, detail pages and an
 * activation in the prizes' GraphQL back-end. The features behind `world.orby` and
 * `world.prizeFields` must have run before, because both are taken from `world` at the start.
 * `world.vouchers` is read when a bonus is used, so it can come later. Activation and cancellation
 * change the stored objects, and the next list or page shows the result.
 */
import type { Customer } from '../../data/customers.ts';
import { picture, prizesOfAna, type WalletPrize } from '../../data/walletPrizes.ts';
import type { Feature } from '../../routes.ts';

declare module '../../routes.ts' {
  interface World {
    /** Redeemed prizes by customer id. */
    walletPrizes: Map<string, WalletPrize[]>;
    /** Adds the voucher that cashback was turned into. `value` is in reais. */
    addVoucherPrize: (customer: Customer, value: number) => void;
  }
}

/** Adds the redeemed prizes to the fields of the prizes' back-end. */
export const wallet: Feature = (world) => {
  const { accounts, orby, prizeFields } = world;
  // The account has to exist already; without it, reading `id` fails at startup.
  const prizes = new Map([[accounts.byCpf('52998224725')!.id, prizesOfAna()]]);
  world.walletPrizes = prizes;
  const prizesOf = ({ id }: Customer) => prizes.get(id) ?? [];
  // Numbers the prize by the length of the list: with 4 prizes, the next is `w-404`. This depends
  // on lists that do not shrink, so a cancelled prize must be marked and not removed, or ids would
  // repeat.
  const add = (customer: Customer, prize: Omit<WalletPrize, 'id' | 'date'>) => {
    const list = prizesOf(customer);
    const added = { ...prize, id: `w-${400 + list.length}`, date: new Date().toISOString() };
    // Stores a new array, since the empty list that `prizesOf` returns for a new customer is not
    // in the map. The prize objects themselves stay the same.
    prizes.set(customer.id, [...list, added]);
    return added;
  };
  world.addVoucherPrize = (customer, value) => {
    // 12.5 becomes `R$ 12,50`.
    const name = `Vale compra de R$ ${value.toFixed(2).replace('.', ',')}`;
    const wideImage = picture('prize-voucher-wide');
    add(customer, { type: 'voucher', currency: 'money', name, value, image: picture('prize-voucher'), wideImage });
  };
  world.settings.images = { myPrizes: { wallet: { partnerBanner: picture('partner-banner') } } };

  // Includes products, which the app never requests: no other list opens their pages.
  prizeFields.walletList = ({ customer }, { types }) =>
    prizesOf(customer).filter(({ type }) => [...(types as readonly string[]), 'product'].includes(type));

  const page = (prize: WalletPrize) => ({
    id: prize.id,
    prizeId: prize.prizeId ?? prize.id,
    currency: prize.currency,
    description: prize.name,
    image: prize.wideImage ?? prize.image,
    instructions: prize.instructions ?? '',
    regulation: prize.regulation ?? null,
    code: null,
    integrationCode: prize.access?.code ?? null,
    integrationPassword: prize.access?.password ?? null,
    integrationType: prize.access ? 'code' : null,
    activated_at: prize.date,
    redeem_at: prize.usedAt ?? null,
    valid_until: prize.validUntil ?? null,
    cancelled_at: prize.cancelledAt ?? null,
    type: prize.type,
    value: prize.value,
    isRedeemable: !!prize.isRedeemable,
    isActivable: !!prize.isRedeemable,
    isCancellable: prize.type === 'product' && !prize.cancelledAt,
    updateData: !!prize.asksForPhone,
  });
  // Maps the type of a prize to the start of its resolver's name; they differ for `service`, which
  // is served by `partnerWalletDetail`.
  const pages = { product: 'product', voucher: 'voucher', service: 'partner', bonus: 'bonus', mgm: 'mgm' } as const;
  for (const [type, field] of Object.entries(pages)) {
    prizeFields[`${field}WalletDetail`] = ({ customer }, { id }) => {
      // The type must match as well, so a product's id is not found through the voucher page.
      const prize = prizesOf(customer).find((one) => one.id === id && one.type === type);
      if (!prize) throw new Error('Prêmio não encontrado.');
      return page(prize);
    };
  }

  /** Uses a bonus, or redeems a partner's offer again. */
  prizeFields.activateBonus = ({ customer }, { bonusId }) => {
    // Compares with the same id that `page` sends as `prizeId`, which falls back to the prize's
    // own id.
    const prize = prizesOf(customer).find((one) => (one.prizeId ?? one.id) === bonusId);
    if (!prize?.isRedeemable) throw new Error('Este prêmio não pode mais ser resgatado.');
    if (prize.type === 'bonus') {
      // A bonus works once: this flag makes a second activation fail above. Its value then goes
      // both to the voucher balance and to the wallet as a voucher.
      prize.isRedeemable = false;
      prize.usedAt = new Date().toISOString();
      world.vouchers.set(customer.id, (world.vouchers.get(customer.id) ?? 0) + prize.value);
      world.addVoucherPrize(customer, prize.value);
      return { id: prize.id };
    }
    const points = orby.balances.get(customer.cpf) ?? 0;
    if (points < prize.value) throw new Error('Você não tem pontos suficientes para este prêmio.');
    orby.balances.set(customer.cpf, points - prize.value);
    const number = 1000 + prizesOf(customer).length;
    // The copy keeps the offer's details and stays redeemable, while `add` overwrites the id and
    // date. With 4 prizes in the wallet, the code is `NOVO-1004` and the password 7028.
    return { id: add(customer, { ...prize, access: { code: `NOVO-${number}`, password: String(number * 7) } }).id };
  };
  return {};
};
