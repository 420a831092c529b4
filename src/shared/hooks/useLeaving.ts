import { useEffect, useState } from 'react';

/** The value that has just been replaced, for as long as its view takes to leave. */
export function useLeaving<Value>(value: Value, duration: number): Value | undefined {
  const [seen, setSeen] = useState<{ value: Value; leaving?: Value }>({ value });
  if (seen.value !== value) setSeen({ value, leaving: seen.value });

  useEffect(() => {
    if (seen.leaving === undefined) return undefined;
    const timer = setTimeout(() => setSeen({ value: seen.value }), duration);
    return () => clearTimeout(timer);
  }, [seen, duration]);

  return seen.leaving;
}
