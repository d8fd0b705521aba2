import { useEffect, useState } from 'react';

const SECOND = 1000;

/** The whole seconds that are left. It goes by the clock, since phones stop the timers of an app that isn't on show. */
export function useCountdown(seconds: number) {
  const [start, setStart] = useState(Date.now);
  const [now, setNow] = useState(start);
  const secondsLeft = Math.max(0, Math.ceil(seconds - (now - start) / SECOND));
  const isRunning = secondsLeft > 0;

  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => {
      const time = Date.now();
      setNow(time);
      // The clock may be set back.
      setStart((start) => Math.min(start, time));
    }, SECOND);
    return () => clearInterval(timer);
  }, [isRunning]);

  const restart = () => {
    const time = Date.now();
    setStart(time);
    setNow(time);
  };
  return { secondsLeft, isRunning, restart };
}
