/*
 * Counts down to a given moment and calls onFinish when it is reached. Each timeout stores the
 * remaining time, which renders the component again and lets the effect start the next timeout.
 */
import { useEffect, useState } from 'react';

import { ZOVText } from '@/components/text/ZOVText';
import { selectIsScreenReaderActive } from '@/core/app/selectors';
import { getText } from '@/core/getText';
import { useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';

import { spokenTime, formatSeconds } from './times';

interface Props {
  readonly expirationMoment: Date;
  readonly onFinish: () => void;
  readonly label: string;
}

const timeUntil = (moment: Date) => moment.getTime() - Date.now();

/** Shows the remaining waiting time. */
export function Countdown({ expirationMoment, onFinish, label }: Props) {
  const isReadOut = useAppSelector(selectIsScreenReaderActive);
  const [leftMs, setLeftMs] = useState(() => timeUntil(expirationMoment));

  useEffect(() => {
    // If the moment has already passed on mount, onFinish is called at once and no timer starts.
    if (!(timeUntil(expirationMoment) > 0)) {
      onFinish();
      return undefined;
    }
    // Reads the clock again instead of subtracting 1000, so late timers don't add up to a wrong
    // time.
    const timer = setTimeout(() => setLeftMs(timeUntil(expirationMoment)), 1000);
    return () => clearTimeout(timer);
  }, [leftMs, expirationMoment, onFinish]);

  // Rounds down and stops at zero: 94,600 ms become 94 seconds, written as "1:34".
  const seconds = Math.max(0, Math.floor(leftMs / 1000));
  const time = isReadOut ? spokenTime(seconds) : formatSeconds(seconds);
  return <ZOVText v4 textKey={`${getText(label)}${time}`} style={styles.text} />;
}

const styles = createStyles({
  text: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors', fontVariant: ['tabular-nums'] },
});
