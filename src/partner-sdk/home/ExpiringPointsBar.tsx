/*
 * Shows a bar with the number of points that expire this month, which opens the "Explore" page
 * when pressed; the amount is emphasised by markup within the text.
 */
import { MessageBar } from '../design-system/MessageBar';
import { navigate } from '../services/navigation';
import { formatToThousand } from '../utils/formatToThousand';
import type { PointsToExpire } from './TransactionProvider';

export const ExpiringPointsBar = ({ AccrualedTotal }: PointsToExpire) => (
  <MessageBar
    showIconNavigation
    text={`Você possui <b>${formatToThousand(AccrualedTotal)} orby</b> que expiram este mês. Troque já e não perca seus orby!`}
    onPress={() => navigate('Explore')}
  />
);
