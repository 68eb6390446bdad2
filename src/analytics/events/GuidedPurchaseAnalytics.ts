/*
 * Reports presses on guided purchase discounts, on the activation of all of them and on opened
 * categories. Single discounts pass through discountOf, which builds a field name from the
 * category, so the keys of the event vary with the data.
 */
import { analyticsParameter, anayliticsParameterMapper } from '@/utils/analyticsParameters';

import { withSafeReports, report } from './report';

interface Discount {
  readonly categoryName: string;
  readonly productName: string;
  readonly origin: string | undefined;
  readonly offerCode: string | number;
  readonly showCase?: string | null;
  readonly showCaseName?: string | null;
  readonly [field: string]: unknown;
}

/**
 * The result becomes part of a field name: "Frutas e Verduras" gives "FrutaseVerduras". Other
 * characters stay as they are.
 */
const withoutSpaces = (text: string) => text.replaceAll(' ', '');

/**
 * Further fields come after the fixed ones and override them on a clash; the showcase parameters
 * come last.
 */
function discountOf({ categoryName, productName, origin, showCase, showCaseName, offerCode, ...further }: Discount) {
  return {
    [`descricao_md_${withoutSpaces(categoryName)}`]: productName,
    id_desconto: String(offerCode),
    app_origin: origin,
    ...further,
    ...anayliticsParameterMapper({}, [
      analyticsParameter(showCase, 'nome_vitrine'),
      analyticsParameter(showCaseName, 'tipo_vitrine'),
    ]),
  };
}

export const GuidedPurchaseAnalytics = withSafeReports({
  clickBuyOnlineNavigation: (discount: Discount) => report('click_compre_md', discountOf(discount)),
  clickActive: (discount: Discount) =>
    report('click_active_md', {
      ...discountOf(discount),
      [`ativacao_md_${withoutSpaces(discount.categoryName)}`]: 'SUCCEED',
      productName: discount.productName,
    }),
  clickActiveAll: () => report('click_active_all_promotions', {}),
  openCollapsedCategory: (categoryName: string, categoryId: string | number) =>
    report('click_active_md_categoria', { categoryName, categoryId }),
});
