import { LocationNotice } from '../notices/LocationNotice';
import { ZOVNoConnectionStripe } from '../notices/ZOVNoConnectionStripe';

interface ScreenNoticesProps {
  /** Whether a top bar is shown. The notices then take up space, since they would otherwise cover the back button. */
  isUnderBar: boolean;
  hasLocationStripe: boolean;
}

/** Notices about connection and location at the top of a screen. */
export const ScreenNotices = ({ isUnderBar, hasLocationStripe }: ScreenNoticesProps) => (
  <>
    {hasLocationStripe && <LocationNotice absoluteOnTop={!isUnderBar} />}
    <ZOVNoConnectionStripe />
  </>
);
