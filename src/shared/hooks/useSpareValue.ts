import { useEffect, useState } from 'react';
import { inSpareTime } from 'platform/spareTime';

/** A value that follows in spare time: what it redraws shares no frame with the work that changed it. */
export function useSpareValue<Value extends string | number>(value: Value): Value {
  const [shown, setShown] = useState(value);
  useEffect(() => (value === shown ? undefined : inSpareTime(() => setShown(value))), [shown, value]);
  return shown;
}
