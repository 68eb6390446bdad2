import { isSoldOut } from '../components/SoldOutBar';
import { TotalFoot } from '../components/TotalFoot';
import { useOrbySelector } from '../store/hooks';

const look = { iconRight: true, iconSource: 'chevron-right' } as const;

/** Total of the bag and the button to the confirmation, disabled while a prize is sold out. */
export function BagFooter({ onConfirm }: { readonly onConfirm: () => void }) {
  const { data, cartAmount, loading, isUpdating, isDeleting, error } = useOrbySelector(({ bag }) => bag);
  const areAllAvailable = data.length > 0 && !data.some(isSoldOut);
  return (
    <TotalFoot
      total={cartAmount}
      isBusy={loading || isUpdating || isDeleting}
      isBlocked={!areAllAvailable || error}
      button={look}
      onConfirm={onConfirm}
    />
  );
}
