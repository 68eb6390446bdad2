import { Text } from '../design-system/Text';
import { formatNumber } from './formatNumber';

interface CashLineProps {
  readonly cash: number | undefined;
}

/** What is paid in reais on top of the points, if anything is. */
export const CashLine = ({ cash }: CashLineProps) =>
  cash !== undefined && cash > 0 ? <Text align="right">{`+${formatNumber(cash)}`}</Text> : null;
