import { ZOVProductPromotionTypeEnum as Type } from '@/core/enums/ZOVProductPromotionTypeEnum';
import { getText } from '@/core/getText';
import { withComma } from '@/utils/Money';

interface OfferLabel {
  readonly type?: string | null;
  readonly promoPercent?: number;
  readonly promoAbsolute?: number;
  readonly promoValue1?: number;
  readonly promoValue2?: number;
}

const cents = (value: number) => withComma(Number(value));
const whole = (value: number) => Number(value).toFixed(0);

/** Returns a discount's name, such as "10% DE DESCONTO"; "" when its numbers are missing. */
export function offerName(label: OfferLabel, isLowerCase = false) {
  const { type, promoPercent, promoAbsolute, promoValue1, promoValue2 } = label;
  const text = (key: string, params: Record<string, string | number>) =>
    getText(isLowerCase ? `${key}:lowercase` : key, params);

  if (type === Type.PERCENT && promoPercent) {
    return text('vertical-discountcard:percentdiscount', { value: promoPercent });
  }
  if (type === Type.ABSOLUTE && promoAbsolute) {
    return text('vertical-discountcard:absolutediscount', { value: cents(promoAbsolute) });
  }
  if (type === Type.PACK && promoValue1 && promoValue2) {
    return text('vertical-discountcard:packabsoulutediscount', { unit: whole(promoValue1), value: whole(promoValue2) });
  }
  // The remaining names have no lower-case text.
  if (type === Type.UNIT && promoValue1 && promoValue2) {
    return getText('vertical-discountcard:packpercentdiscount', { value: promoValue1, unit: promoValue2 });
  }
  if (type === Type.ABSOLUTE_CASHBACK) {
    return promoAbsolute
      ? getText('vertical-discountcard:absolutecashback', { value: cents(promoAbsolute) })
      : getText('vertical-discountcard:onlycashback');
  }
  if (type === Type.PERCENT_CASHBACK) {
    return promoPercent
      ? getText('vertical-discountcard:percentcashback', { value: promoPercent })
      : getText('vertical-discountcard:onlycashback');
  }
  return '';
}
