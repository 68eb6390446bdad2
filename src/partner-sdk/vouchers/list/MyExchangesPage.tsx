/*
 * Picks the exchanges list by the store's `selectMultItens` flag: grouped by order, or as single
 * vouchers.
 */
import { selectMultItens } from '../../store/configFeature';
import { useOrbySelector } from '../../store/hooks';
import { MyExchangesMultiItems } from './MyExchangesMultiItems';
import { MyExchangesNoCart } from './MyExchangesNoCart';

export const MyExchangesPage = () =>
  useOrbySelector(selectMultItens) ? <MyExchangesMultiItems /> : <MyExchangesNoCart />;
