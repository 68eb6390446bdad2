import { useEffect, useState } from 'react';

import { emitter } from '@/core/emitter';

import { ZOVAlert, type ZOVAlertProps } from './ZOVAlert';

export type GlobalAlert = Partial<Omit<ZOVAlertProps, 'isVisible' | 'isAboveAll'>>;

const GLOBAL_ALERT_EVENT = 'GLOBAL_ALERT_EVENT';

/**
 * Alert that any code can show, mounted once beside the navigation. The latest alert is visible. An alert below it
 * reappears afterwards if its callbacks are still waiting for an answer.
 */
export function ZOVGlobalAlert() {
  const [alerts, setAlerts] = useState<readonly GlobalAlert[]>([]);
  const alert = alerts.at(-1);

  useEffect(
    () =>
      emitter.on(GLOBAL_ALERT_EVENT, (raised?: GlobalAlert) =>
        setAlerts((others) => [...others.filter(hasCallbacks), { ...raised }]),
      ),
    [],
  );

  // Removes only the answered alert: its handler may have raised the next one.
  const close = () => setAlerts((all) => all.filter((other) => other !== alert));
  const confirm = () => {
    try {
      alert?.onConfirm?.();
    } catch (error) {
      // Cancels when the confirm handler throws, so that the caller's promise settles.
      alert?.onCancel?.();
      throw error;
    } finally {
      close();
    }
  };
  const cancel = () => {
    close();
    alert?.onCancel?.();
  };

  return (
    <ZOVAlert
      {...alert}
      isAboveAll
      isVisible={!!alert}
      onConfirm={confirm}
      onCancel={alert?.onCancel || alert?.onCancelText ? cancel : undefined}
    />
  );
}

const hasCallbacks = ({ onConfirm, onCancel }: GlobalAlert) => !!(onConfirm || onCancel);

ZOVGlobalAlert.GLOBAL_ALERT_EVENT = GLOBAL_ALERT_EVENT;
ZOVGlobalAlert.show = (alert: GlobalAlert) => emitter.emit(GLOBAL_ALERT_EVENT, alert);
