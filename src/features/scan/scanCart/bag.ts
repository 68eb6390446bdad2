/** Id of the disposable bag, which the cart treats as a product. */
export const BAG_ID = 324_495;
