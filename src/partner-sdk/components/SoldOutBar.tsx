/*
 * Pairs the check for a sold-out item with the warning to show for it.
 */
import { MessageBar } from '../design-system/MessageBar';
import { Text } from '../design-system/Text';
import type { BagItem } from '../store/bag';

/**
 * Only an explicit false counts, so an item without availability data isn't sold out.
 */
export const isSoldOut = ({ available }: BagItem) => available === false;

/** Explains that a sold-out item blocks the exchange. */
export const SoldOutBar = () => (
  <MessageBar status="warning">
    <Text>Um dos itens da sacola não está zure disponível. Revise a sacola para continuar sua troca.</Text>
  </MessageBar>
);
