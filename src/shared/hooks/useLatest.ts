import { useEffect, useRef } from 'react';

/** A value as last drawn, for what runs on after the view has changed or gone. */
export function useLatest<Value>(value: Value) {
  const latest = useRef(value);
  useEffect(() => {
    latest.current = value;
  });
  return latest;
}
