export const FETCH_S3 = 'SPECIAL_PRODUCTS.FETCH_S3';
export const FETCH_S3_ADEGA = 'SPECIAL_PRODUCTS.FETCH_S3_ADEGA';

interface Special {
  readonly category: string;
}

/** Opens a page of specials. */
export const fetchS3 = (special: Special) => ({ type: FETCH_S3, payload: special }) as const;
/** The same in the wine store. */
export const fetchS3Adega = (special: Special) => ({ type: FETCH_S3_ADEGA, payload: special }) as const;
