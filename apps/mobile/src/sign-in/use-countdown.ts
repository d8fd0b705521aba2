import { useEffect, useState } from 'react';

const SECOND = 1000;

/** The whole seconds that are left. It goes by the clock, since phones stop the timers of an app that isn't on show. */
export function useCountdown(seconds: number) {
  const [end, setEnd] = useState(() => Date.now() + seconds * SECOND);
  const [now, setNow] = useState(Date.now);
  const secondsLeft = Math.max(0, Math.ceil((end - now) / SECOND));
  const isRunning = secondsLeft > 0;

  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => setNow(Date.now()), SECOND);
    return () => clearInterval(timer);
  }, [isRunning]);

  const restart = () => {
    setNow(Date.now());
    setEnd(Date.now() + seconds * SECOND);
  };
  return { secondsLeft, isRunning, restart };
}
