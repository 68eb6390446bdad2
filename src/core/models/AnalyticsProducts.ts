/*
 * Carries cart and purchase data in the field names of Firebase, Adobe and AppsFlyer, one class
 * per format. The classes hold no logic of their own; each constructor lets `bind` fill the
 * fields. Without a mapper, `bind` skips keys that the instance lacks, so a new field needs an
 * initial value here or its data is dropped.
 */
import { BaseModel, type Mapper } from './BaseModel';

type Value = string | number | null | undefined;

/** Product of the cart in Firebase's format. */
export class AnalyticsFirebaseCartProducts extends BaseModel {
  nome: Value = '';
  plu: Value = '';
  preco_unit: Value = '';
  qtd: Value = '';
  preco_total: Value = '';
  item_id: Value = '';

  /**
   * A mapper runs from field to source key: { plu: 'id' } sets `plu` from `source.id`, or to
   * undefined if the source has no `id`.
   */
  constructor(source?: object, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}

export class AnalyticsAdobeProducts extends BaseModel {
  item_id: Value = '';
  quantity: Value = '';
  price: Value = '';
  value: Value = '';
  PLU_Qtd: Value = '';

  constructor(source?: object, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}

export class AnalyticsAppsflyerCartProducts extends BaseModel {
  PLU: Value = '';
  app_origin: Value = '';
  bpartner: Value = '';
  cliente_id: Value = '';
  af_currency: Value = '';
  item_category: Value = '';
  af_content_id: Value = '';
  item_name: Value = '';
  af_quantity: Value = '';
  af_price: Value = '';

  constructor(source?: object, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}

export class AnalyticsAppsflyerPurchase extends BaseModel {
  af_revenue: Value = '';
  af_content_id: Value | Value[] = '';
  af_currency: Value = '';
  af_quantity: Value | Value[] = '';
  af_price: Value | Value[] = '';
  af_order_id: Value = '';
  af_receipt_id: Value = '';

  constructor(source?: object, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}
