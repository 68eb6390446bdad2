import { LocationNotice } from '../notices/LocationNotice';
import { ZOVNoConnectionStripe } from '../notices/ZOVNoConnectionStripe';

interface ScreenNoticesProps {
  /** Under a top bar they take room of their own: over it they would cover the way back. */
  isUnderBar: boolean;
  hasLocationStripe: boolean;
}

/** Notices about connection and location, at the top of a screen. */
export const ScreenNotices = ({ isUnderBar, hasLocationStripe }: ScreenNoticesProps) => (
  <>
    {hasLocationStripe && <LocationNotice absoluteOnTop={!isUnderBar} />}
    <ZOVNoConnectionStripe />
  </>
);
