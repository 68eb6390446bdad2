import { ToastrService } from '@/core/app/ToastrService';
import { getText } from '@/core/getText';
import { openOutside } from '@/platform/linking/openOutside';
import { IS_IOS } from '@/utils/platform';

/** Calls the brand's call centre, or shows its number on devices that can't make calls. */
export async function callCentre() {
  const phone = getText('contact:phone');
  const isCalling = await openOutside(`${IS_IOS ? 'telprompt' : 'tel'}:${phone}`);
  if (!isCalling) ToastrService.show(getText('contact:unavailable', { phone }));
}
