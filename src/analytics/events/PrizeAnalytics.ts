/*
 * Reports what happens around prizes: banner clicks, redemptions, cancellations and opened
 * selectors. The field names differ between events, so the same product name is sent as
 * product_name for the detail click and as nome_premio for the selectors.
 */
import { ZOVAppProductEnum } from '@/core/enums/ZOVAppProductEnum';

import { withSafeReports, report } from './report';

const app_origin = ZOVAppProductEnum.FIDELITY;

interface OfProduct {
  readonly productName: string;
}
interface Retrieval {
  readonly isSuccess: boolean;
  readonly name: string;
  readonly quantity?: number;
}
interface Cancelation {
  readonly prize: string;
  readonly cancelationReason: string;
}

export const PrizeAnalytics = withSafeReports({
  clickBanner: () => report('click', { nome_oferta_md_carrossel: 'carrosel prize', app_origin }),
  // Refused redemptions are reported too, with REJECTED as the outcome. A missing quantity counts
  // as 1, while an explicit 0 stays 0.
  clickPrizeRetrieve: ({ isSuccess, name, quantity = 1 }: Retrieval) =>
    report('click_prize_retrive', {
      premio_pesgatado: isSuccess ? 'SUCCEED' : 'REJECTED',
      nome_premio_resgatado: name,
      quantidade: quantity,
      app_origin,
    }),
  // Sends its arguments under their own names and, unlike the other events here, without an app
  // origin.
  clickCancelPrizeRetrieve: ({ prize, cancelationReason }: Cancelation) =>
    report('click_cancel_prize_retrieve', { prize, cancelationReason }),
  prizeDetailClick: ({ productName }: OfProduct) =>
    report('prize_detail_click', { app_origin, product_name: productName }),
  openPrizeRedeemQuantitySelector: ({ productName }: OfProduct) =>
    report('open_prize_redeem_quantity_selector', { nome_premio: productName, app_origin }),
  openCancelationReasonSelector: ({ productName }: OfProduct) =>
    report('open_cancelation_reason_selector', { nome_premio: productName, app_origin }),
});
