import {
  type ProductRow,
  ZOVProductList,
  type ZOVProductListProps,
} from '@/features/catalogue/products/list/ZOVProductList';

import { ZOVSearchCardProductConnected } from './ZOVSearchCardProductConnected';

const renderCard = ({ item, isSuggestion, styleProps }: ProductRow) => (
  <ZOVSearchCardProductConnected product={item} isSuggestion={isSuggestion} styleProps={styleProps} />
);

/** Products of the catalogue that can be added to the scheduled purchase. */
export const ZOVSearchProductList = (props: Omit<ZOVProductListProps, 'customRenderItem'>) => (
  <ZOVProductList {...(props as ZOVProductListProps)} customRenderItem={renderCard} />
);
