/** The product that a disposable bag is. */
export const BAG_ID = 324_495;
