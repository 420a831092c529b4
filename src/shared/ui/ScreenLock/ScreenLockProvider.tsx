import {
  createContext,
  use,
  useCallback,
  useEffectEvent,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
  type ReactNode,
} from 'react';
import { useIntl } from 'react-intl';
import { deviceAuthentication } from 'platform/deviceAuthentication';
import { exitApp } from 'platform/exitApp';
import { ErrorReporter } from 'src/shared/errorReporter';
import { useAppState } from 'src/shared/hooks/useAppState';
import { useLatest } from 'src/shared/hooks/useLatest';
import { useSignedIn } from 'src/shared/hooks/useSignedIn';
import { useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { lockAuthenticationLevel, screenLock } from 'src/shared/store/config/sharedFlags';
import { useAppSelector } from 'src/shared/store/hooks';
import { getScreenLockEnabled } from 'src/shared/store/settings/settingsSelectors';
import { getIsLocked, setLocked, useIsLocked } from './lockState';

export const messages = {
  heading: { id: 'shared.ui.ScreenLock.ScreenLockProvider.heading', defaultMessage: 'Unlock your wallet' },
  cancel: { id: 'shared.ui.ScreenLock.ScreenLockProvider.cancel', defaultMessage: 'Cancel' },
};

/** How long the user may be away without being asked. */
const GRACE_PERIOD = 10 * 60 * 1000;

interface Lock {
  isBlocked: boolean;
  /** Whether there is a lock for the user to switch on. */
  isFeatureEnabled: boolean;
  /** Asks at the next return, however short the absence. */
  lockOnNextInactive: () => void;
  /** Asks once more. There after a question that has not opened the lock, where that can't end the app. */
  askAgain?: () => void;
}

const LockContext = createContext<Lock>({
  isBlocked: false,
  isFeatureEnabled: false,
  lockOnNextInactive: () => undefined,
});

export const useScreenLock = () => use(LockContext);

/** Hides the wallet while the app is away, and asks for the phone's owner at the start and after a long absence. */
export function ScreenLockProvider({ children }: { children: ReactNode }) {
  const intl = useIntl();
  const isSignedIn = useSignedIn();
  const isFeatureEnabled = useFeatureFlag(screenLock) && isSignedIn;
  const isActive = useAppSelector(getScreenLockEnabled) && isFeatureEnabled;
  const requiredLevel = useFeatureFlag(lockAuthenticationLevel);

  const leftAt = useRef(0);
  const isLockRequested = useRef(false);
  const isAsking = useRef(false);
  /** The last answer has not opened the lock, and the app has not been away since. */
  const isTurnedDown = useRef(false);
  const [isRefused, setRefused] = useState(false);

  // The shared state is set only after the first drawing, which must be covered too.
  const [isStarting, setStarting] = useState(true);
  const isBlocked = (useIsLocked() || isStarting) && isActive;

  const refuse = () => {
    isTurnedDown.current = true;
    setRefused(true);
  };

  const askOwner = () =>
    deviceAuthentication.authenticate(
      intl.formatMessage(messages.heading),
      intl.formatMessage(messages.cancel),
    );

  async function ask() {
    if (isAsking.current) return;
    isAsking.current = true;
    isTurnedDown.current = false;
    setRefused(false);
    // Once the question is due, only its answer opens the lock, whatever the clock says later.
    leftAt.current = -Infinity;
    try {
      const canAsk = (await deviceAuthentication.getEnrolledLevel()) >= requiredLevel;
      if (!canAsk || (await askOwner())) {
        setLocked(false);
      } else {
        refuse();
        exitApp();
      }
    } catch (error) {
      refuse();
      ErrorReporter.reportException(error);
    } finally {
      isAsking.current = false;
    }
  }

  const start = useEffectEvent(() => {
    setLocked(isActive);
    setStarting(false);
    if (isActive) void ask();
  });
  useLayoutEffect(() => start(), []);

  useLayoutEffect(() => {
    if (isActive) return;
    setLocked(false);
    isTurnedDown.current = false;
  }, [isActive]);

  useAppState({
    // Comes first. An iPhone's question makes the app inactive: its end is no return, and must not bring the next one.
    didBecomeActive: () => void (isTurnedDown.current = false),
    appStateDidChange(state) {
      if (!isActive) return;
      if (state === 'active' && getIsLocked()) {
        if (isTurnedDown.current) return;
        const absence = Date.now() - leftAt.current;
        // Less than none: the clock has been set back, and tells nothing.
        if (absence > GRACE_PERIOD || absence < 0) void ask();
        else setLocked(false);
      } else if (state !== 'active' && !getIsLocked()) {
        leftAt.current = Date.now() - (isLockRequested.current ? GRACE_PERIOD : 0);
        isLockRequested.current = false;
        setLocked(true);
      }
    },
  });

  const lockOnNextInactive = useCallback(() => {
    isLockRequested.current = true;
  }, []);
  const latestAsk = useLatest(ask);
  const askAgain = useCallback(() => void latestAsk.current(), [latestAsk]);
  const lock = useMemo(
    () => ({ isBlocked, isFeatureEnabled, lockOnNextInactive, askAgain: isRefused ? askAgain : undefined }),
    [isBlocked, isFeatureEnabled, lockOnNextInactive, isRefused, askAgain],
  );
  return <LockContext value={lock}>{children}</LockContext>;
}
