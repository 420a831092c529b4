import { useEffect, useRef, useState } from 'react';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useAppStore } from 'src/shared/store/hooks';
import { sleep } from 'src/utils/sleep';
import type { ErrorPopupHandle } from '../components/ErrorPopup';
import type { NftParams } from '../Navigator';
import { SummaryReading } from '../store/battleSummary';

/** The end of a battle, once the server knows it. A load that fails shows the popup, which offers another. */
export function useBattleSummary({ battleId, mode, reading: begun }: NftParams['BattleSummary']) {
  const store = useAppStore();
  const [summary, setSummary] = useState(begun?.summary);
  const [attempt, setAttempt] = useState(0);
  const failurePopupRef = useRef<ErrorPopupHandle>(null);

  useEffect(() => {
    const reading = (attempt === 0 && begun) || new SummaryReading({ store, battleId, mode });
    reading.end.then(
      () => reading.isWanted && setSummary(reading.summary),
      () =>
        reading.isWanted &&
        failurePopupRef.current?.show({ onButtonPress: () => setAttempt((before) => before + 1) }),
    );
    return () => {
      reading.isWanted = false;
    };
  }, [attempt, battleId, begun, mode, store]);

  return { summary, failurePopupRef };
}

/** An answer that takes longer is awaited on the summary's own screen. In milliseconds. */
const PATIENCE = 600;

/** Puts a battle's summary in this screen's place. It slides in with the result, if that is to be had soon. */
export function useOpenSummary() {
  const store = useAppStore();
  const { replace } = useAppNavigation();
  const isOpening = useRef(false);
  return async (battle: NftParams['BattleSummary']) => {
    if (isOpening.current) return;
    isOpening.current = true;
    const reading = new SummaryReading({ store, ...battle });
    await Promise.race([reading.end.catch(() => undefined), sleep(PATIENCE)]);
    replace('BattleSummary', { ...battle, reading });
  };
}
