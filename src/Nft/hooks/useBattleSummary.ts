import { useEffect, useRef, useState } from 'react';
import { useAppStore } from 'src/shared/store/hooks';
import type { ErrorPopupHandle } from '../components/ErrorPopup';
import { loadBattleSummary, type BattleSummary } from '../store/battleSummary';
import type { BattleMode } from '../store/enums';

/** The end of a battle, once the server knows it. A load that fails shows the popup, which offers another. */
export function useBattleSummary(battleId: string, mode: BattleMode) {
  const store = useAppStore();
  const [summary, setSummary] = useState<BattleSummary>();
  const [attempt, setAttempt] = useState(0);
  const failurePopupRef = useRef<ErrorPopupHandle>(null);

  useEffect(() => {
    let isOpen = true;
    const isWanted = () => isOpen;
    loadBattleSummary({ store, battleId, mode, isWanted }).then(
      (loaded) => isOpen && setSummary(loaded),
      () =>
        isOpen && failurePopupRef.current?.show({ onButtonPress: () => setAttempt((before) => before + 1) }),
    );
    return () => {
      isOpen = false;
    };
  }, [attempt, battleId, mode, store]);

  return { summary, failurePopupRef };
}
