import { useEffect, useState } from 'react';
import { getCodePushVersion } from './codepushInfo';

let cachedLabel: string | null = null;

/** The label of the running over-the-air update, null until it is known and while none runs. */
export function useCodePushVersion(): string | null {
  const [label, setLabel] = useState(cachedLabel);
  useEffect(() => {
    if (cachedLabel !== null) return;
    getCodePushVersion().then(
      (version) => {
        cachedLabel = version;
        setLabel(version);
      },
      () => undefined,
    );
  }, []);
  return label;
}
