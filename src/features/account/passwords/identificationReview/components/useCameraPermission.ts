import { useEffect, useState } from 'react';

import { checkPermission, PERMISSION_STATUS, PERMISSION_TYPE } from '@/core/device/permissions';
import { requestSystemPermission } from '@/platform/permissions/permissions';

const { GRANTED, BLOCKED, DENIED } = PERMISSION_STATUS;
/** Phones stop asking after the second refusal, browsers don't. */
const MOST_QUESTIONS = 2;

async function findPermission() {
  for (let questions = 0; ; questions++) {
    const status = await checkPermission(PERMISSION_TYPE.CAMERA);
    // A status that the customer can't change is requested only once.
    const isFinal = status === GRANTED || status === BLOCKED || (questions > 0 && status !== DENIED);
    if (isFinal || questions === MOST_QUESTIONS) return status;
    await requestSystemPermission(PERMISSION_TYPE.CAMERA).catch(() => {});
  }
}

/** Returns the status of the camera permission; undefined while the customer is being asked. */
export function useCameraPermission() {
  const [status, setStatus] = useState<PERMISSION_STATUS>();
  useEffect(() => {
    let isGone = false;
    void findPermission().then((found) => isGone || setStatus(found));
    return () => {
      isGone = true;
    };
  }, []);
  return status;
}
