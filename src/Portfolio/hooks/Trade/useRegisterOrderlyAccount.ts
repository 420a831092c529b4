import { useState } from 'react';
import { triggerHaptic } from 'platform/haptics';
import { analytics } from 'src/shared/analytics/analytics';
import { tradeEvent } from 'src/shared/analytics/tradeEvents';
import { BackgroundTasks } from 'src/shared/backgroundTasks';
import { updateNearBalance } from 'src/shared/chain/balances/balancesSlice';
import { useAppStore, type WalletStore } from 'src/shared/store/hooks';
import { watchSession } from 'src/shared/store/session/watchSession';
import { oneAtATime } from 'src/utils/oneAtATime';
import { logOf } from '../../trade/logOf';
import {
  findRegistrationSteps,
  getIsNearLow,
  RegistrationStep,
  type PendingStep,
} from '../../trade/registration';

export enum RegistrationState {
  IDLE,
  VALIDATING,
  REGISTERING,
  SUCCESS,
  ERROR,
}

/** A registration outlives its screen: the next screen's waits for it, and finds what it has left to do. */
const inOrder = oneAtATime();

/** Whoever has bought NEAR meanwhile can go on. */
async function withoutLackOfNear(store: WalletStore, steps: PendingStep[]): Promise<PendingStep[]> {
  if (steps[0]?.step !== RegistrationStep.LOW_NEAR) return steps;
  await store.dispatch(updateNearBalance());
  return getIsNearLow(store.getState()) ? steps : findRegistrationSteps(store);
}

/** Finds out what the user lacks to trade, and does it. */
export function useRegisterOrderlyAccount() {
  const store = useAppStore();
  const [state, setState] = useState(RegistrationState.IDLE);
  /** Absent until they have been worked out. */
  const [steps, setSteps] = useState<PendingStep[]>();

  /** Gives the steps; nothing when they could not be read. */
  async function validate(): Promise<PendingStep[] | undefined> {
    if (state !== RegistrationState.IDLE) return steps;
    setState(RegistrationState.VALIDATING);
    const found = await inOrder(() => findRegistrationSteps(store)).catch(() => undefined);
    setSteps(found);
    setState(RegistrationState.IDLE);
    return found;
  }

  async function run(session: ReturnType<typeof watchSession>): Promise<void> {
    let current: RegistrationStep = RegistrationStep.INIT;
    analytics.trackEvent(tradeEvent.ORDERLY_REGISTRATION_STARTED);
    setState(RegistrationState.REGISTERING);
    try {
      const pending = await withoutLackOfNear(store, steps ?? (await findRegistrationSteps(store)));
      setSteps(pending);
      try {
        for (const [index, { step, operation }] of pending.entries()) {
          current = step;
          // It may have waited for another one, and the next user has not asked for it.
          session.ensureCurrent();
          await operation();
          setSteps(pending.slice(index + 1));
        }
      } finally {
        // The steps are paid with NEAR, and so may be the trade.
        await store.dispatch(updateNearBalance());
      }
      analytics.trackEvent(tradeEvent.ORDERLY_REGISTRATION_SUCCEDED);
      triggerHaptic('notificationSuccess');
      setState(RegistrationState.SUCCESS);
    } catch (error) {
      const details = current === RegistrationStep.LOW_NEAR ? {} : logOf(error);
      analytics.trackEvent(tradeEvent.REGISTRATION_FLOW_ERROR, { ...details, step: current });
      setState(RegistrationState.ERROR);
      triggerHaptic('notificationError');
    }
  }

  return {
    state,
    /** What is still to do. */
    registrationSteps: steps ?? [],
    /** The steps are known. Otherwise `validate` has to be asked again before a trade. */
    isValidated: steps !== undefined,
    validate,
    register: () => {
      if (state === RegistrationState.REGISTERING || steps?.length === 0) return;
      const session = watchSession(store);
      void BackgroundTasks.run(() => inOrder(() => run(session)));
    },
    close: () => setState(RegistrationState.IDLE),
  };
}
