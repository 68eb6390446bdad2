import { formatNumber } from '../components/formatNumber';
import type { ChosenValues, PrizeRecord, Sku } from '../providers/prizeRecord';

interface Prices {
  /** In points. */
  readonly orbyPriceGroup?: number | null;
  /** In reais. */
  readonly orbyPriceGroupReais?: number | null;
}

/** A shopping voucher with a certain value. */
export interface VoucherSku extends Omit<Sku, 'listPrices' | 'salePrices'> {
  readonly listPrices?: Prices | null;
  readonly salePrices?: Prices | null;
  readonly partnerProductId?: string;
  readonly benefitType?: string;
}

/** SKUs with a percentage off instead of an amount. */
const discounts = new Set(['DES_0000004', 'DES_0000005', 'INSTA_0000002', 'INSTA_0000003']);

/** Value of the voucher: "R$ 50,00" or "15%". */
export function getVoucherValue({ repositoryId, displayName = '', listPrices }: VoucherSku) {
  if (discounts.has(repositoryId)) return `${displayName.split('%')[0]!.replace(' ', '')}%`;
  return formatNumber(listPrices?.orbyPriceGroupReais) ?? '';
}

/** Options for the partner, which the voucher already determines. */
const sellerKeys = new Set(['sku-cartProductType_orby_seller', 'sku-notCartProductType_orby_seller']);

/** Values to preselect on the prize's page for this voucher. */
export function preselectionOf({ productVariantOptions = [] }: PrizeRecord, sku: VoucherSku): ChosenValues {
  const keys = productVariantOptions.map(({ mapKeyPropertyAttribute }) => mapKeyPropertyAttribute);
  return Object.fromEntries(
    keys.flatMap((key) => {
      const value = sku.dynamicPropertyMapLong?.[key];
      return sellerKeys.has(key) || value === undefined ? [] : [[key, value]];
    }),
  );
}
