import { useState } from 'react';
import type { GlobalSheet } from 'src/shared/navigation/types';
import { useAppSelector } from 'src/shared/store/hooks';
import { getAppMode } from './appMode';
import { globalSheets } from './featureSheets';

/** The sheets that open by themselves, over whatever screen is in front. */
export function GlobalSheets() {
  const mode = useAppSelector(getAppMode);
  return globalSheets.map(
    (sheet, index) =>
      mode === (sheet.isForSignedOut ? 'signedOut' : 'signedIn') && <OnceNeeded key={index} {...sheet} />,
  );
}

/** Stays from then on, so that the sheet can slide out after its reason is gone. */
function OnceNeeded({ component: Sheet, when }: GlobalSheet) {
  const isNeeded = useAppSelector((state) => when?.(state) ?? true);
  const [wasNeeded, setWasNeeded] = useState(isNeeded);
  if (isNeeded && !wasNeeded) setWasNeeded(true);
  return wasNeeded && <Sheet />;
}
