/*
 * Adds the product lines to the purchase summary that it inherits, including its date and time
 * methods.
 */
import type { ScanAndGoProduct } from './ScanAndGoProduct';
import { ScanGoOrderListModel } from './ScanGoOrderListModel';

/** Past scan-and-go purchase with its products. */
export class ScanGoOrderDetailModel extends ScanGoOrderListModel {
  products = undefined as readonly ScanAndGoProduct[] | null | undefined;

  constructor(source?: object | null) {
    super();
    // Binds again here because the products initialiser runs after the parent constructor and
    // would discard products bound there.
    this.bind(source);
  }
}
