import { useRef, useState } from 'react';
import { useAppStore } from 'src/shared/store/hooks';
import { Battle } from '../model/Battle';
import type { NftParams } from '../Navigator';
import { getFinalGameResult } from '../store/nftGameSelectors';

interface Ends {
  /** What it leads to is awaited too: until then the loader stands. */
  onDone: () => unknown;
  onFail: (error: unknown) => void;
}

/** The battle of a run, as the game's server has it. It is asked one thing at a time: a second press does nothing. */
export function useBattle(setup: NftParams['NftGameplay'], awaitedFirst?: 'run') {
  const store = useAppStore();
  const [battle] = useState(() => new Battle(store, setup));
  const isBusy = useRef(false);
  const lastPurpose = useRef<'run' | 'score'>(undefined);
  const [waitingFor, setWaitingFor] = useState<'run' | 'score' | undefined>(awaitedFirst);

  const ask = (purpose: 'run' | 'score', request: () => Promise<void>) => async (ends: Ends) => {
    if (isBusy.current) return;
    isBusy.current = true;
    lastPurpose.current = purpose;
    setWaitingFor(purpose);
    try {
      await request();
    } catch (error) {
      return ends.onFail(error);
    } finally {
      isBusy.current = false;
    }
    await ends.onDone();
    setWaitingFor(undefined);
  };

  return {
    getId: () => battle.id,
    /** Instead of a run there is a summary. */
    isOver: () => battle.isOver,
    begin: () => battle.begin(),
    prepare: ask('run', () => battle.prepare()),
    submit: ask('score', () => battle.submit()),
    submitLater: () => battle.submitLater(),
    /** Lasts after a failure, until another try or `giveUpRetry`. */
    waitingFor,
    /** Returns to the score that was played before a retry that has failed. Tells whether there is one. */
    giveUpRetry(): boolean {
      const isRetry = lastPurpose.current === 'run' && !!getFinalGameResult(store.getState());
      if (isRetry) setWaitingFor(undefined);
      return isRetry;
    },
  };
}
