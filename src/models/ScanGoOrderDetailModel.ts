import type { ScanAndGoProduct } from './ScanAndGoProduct';
import { ScanGoOrderListModel } from './ScanGoOrderListModel';

/** A past scan-and-go purchase with what was bought. */
export class ScanGoOrderDetailModel extends ScanGoOrderListModel {
  products = undefined as readonly ScanAndGoProduct[] | null | undefined;

  constructor(source?: object | null) {
    super();
    this.bind(source);
  }
}
