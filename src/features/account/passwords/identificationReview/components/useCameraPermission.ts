import { useEffect, useState } from 'react';

import { checkPermission, PERMISSION_STATUS, PERMISSION_TYPE } from '@/core/device/permissions';
import { requestSystemPermission } from '@/platform/permissions/permissions';

const { GRANTED, BLOCKED, DENIED } = PERMISSION_STATUS;
/** A phone stops asking by itself after the second refusal, a browser doesn't. */
const MOST_QUESTIONS = 2;

async function findPermission() {
  for (let questions = 0; ; questions++) {
    const status = await checkPermission(PERMISSION_TYPE.CAMERA);
    // What no answer of the customer can change is asked once at most.
    const isFinal = status === GRANTED || status === BLOCKED || (questions > 0 && status !== DENIED);
    if (isFinal || questions === MOST_QUESTIONS) return status;
    await requestSystemPermission(PERMISSION_TYPE.CAMERA).catch(() => {});
  }
}

/** Whether the app may use the camera; nothing as long as the customer is being asked. */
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
