import { MessageBar } from '../design-system/MessageBar';
import { Text } from '../design-system/Text';
import type { BagItem } from '../store/bag';

export const isSoldOut = ({ available }: BagItem) => available === false;

/** Why a bag can't be exchanged as it is. */
export const SoldOutBar = () => (
  <MessageBar status="warning">
    <Text>Um dos itens da sacola não está zure disponível. Revise a sacola para continuar sua troca.</Text>
  </MessageBar>
);
