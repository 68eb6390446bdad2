import { Text } from '../design-system/Text';
import { formatNumber } from './formatNumber';

interface CashLineProps {
  readonly cash: number | undefined;
}

/** Amount paid in reais in addition to the points. Hidden when there is none. */
export const CashLine = ({ cash }: CashLineProps) =>
  cash !== undefined && cash > 0 ? <Text align="right">{`+${formatNumber(cash)}`}</Text> : null;
