/*
 * Turns the text of one field into a login option and signs in with it. Each keystroke tidies the
 * text into a ref and restarts a timer; when that fires, the detected option goes to the store and
 * the field's state is set, with a second timer that may later call the text wrong. A login does
 * not wait for these timers: it detects afresh from the same ref and runs the sign-in as a
 * background task. Both timers sit in one object that outlasts the renders and are cleared on
 * unmount.
 */
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { analytics } from 'src/shared/analytics/analytics';
import { universalLoginEvent } from 'src/shared/analytics/loginEvents';
import { BackgroundTasks } from 'src/shared/backgroundTasks';
import { useLatest } from 'src/shared/hooks/useLatest';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';
import { sleep } from 'src/utils/sleep';
import { useValidatePrivateKeyStrictly } from '../flags';
import { getInputStateBasedOnError, type InputState } from '../signIn/inputState';
import { detectLoginOption, isIncompleteSeedPhrase } from '../signIn/loginOptions';
import {
  authenticationActions,
  getHasUserSelectedLoginOption,
  getSelectedLoginOption,
  type LoginOption,
} from '../store';
import { useLoginWithPrivateKey } from './useLoginWithPrivateKey';
import { useLoginWithRavovozodUsername } from './useLoginWithRavovozodUsername';

/** How long the user may pause before an option picked by hand is overruled, or half a phrase is called wrong. */
const LONG_PAUSE = 3500;
/**
 * For text that fits no option and is not the beginning of a phrase either.
 */
const SHORT_PAUSE = 2000;
/** The button stays busy until the wallet has taken the screen's place. */
const SUCCESS_HOLD = 2000;

type Timer = ReturnType<typeof setTimeout>;

/** Recognises what is typed into the one field, and signs in with it. */
export function useUniversalLogin(initialInput: string | undefined, initialInputState: InputState) {
  const intl = useIntl();
  const store = useAppStore();
  const isStrict = useLatest(useValidatePrivateKeyStrictly());
  const loginOption = useAppSelector(getSelectedLoginOption);
  const [inputState, setInputState] = useState(initialInputState);
  const [isInputEmpty, setInputEmpty] = useState(!initialInput);
  const [isLoading, setLoading] = useState(false);
  const { loginWithPrivateKey, loginWithSeedPhrase } = useLoginWithPrivateKey();
  const loginWithRavovozodUsername = useLoginWithRavovozodUsername(setInputState);

  // A ref, so that a timer or a login reads what was typed last and not what an earlier render
  // saw.
  const text = useRef(initialInput ?? '');
  // Kept beside isLoading because a ref changes at once: a second press before the next render is
  // already turned away.
  const isRunning = useRef(false);
  // The same object on every render, so the cleanup below can hold on to it and still find timers
  // that were set later.
  const timers = useRef<{ detection?: Timer; complaint?: Timer }>({}).current;

  const detect = () => detectLoginOption(text.current, isStrict.current);
  const select = (option: LoginOption) =>
    store.dispatch(authenticationActions.setSelectedLoginOption({ option }));

  // Runs before the first picture, which would show the option of an earlier visit.
  useLayoutEffect(() => {
    const option = detectLoginOption(text.current, isStrict.current);
    store.dispatch(authenticationActions.setSelectedLoginOption({ option }));
    return () => Object.values(timers).forEach(clearTimeout);
  }, [isStrict, store, timers]);

  useEffect(() => {
    // On the first run loginOption may still be the one rendered before the layout effect chose
    // anew. The comparison with the store keeps that stale option out of the statistics.
    const isCurrent = loginOption === getSelectedLoginOption(store.getState());
    if (!isCurrent || loginOption === 'unknown') return;
    analytics.trackEvent(universalLoginEvent.OPTION_DETECTED, { option: loginOption });
  }, [loginOption, store]);

  const runDetection = () => {
    // A complaint about the earlier text must not land on the new one.
    clearTimeout(timers.complaint);
    const option = detect();
    select(option);
    setInputState(option === 'unknown' ? 'default' : 'valid');
    if (option !== 'unknown' || text.current === '') return;
    // Counted from the detection, not from the keystroke: after a pick by hand, unfit text is
    // called wrong 3500 + 2000 = 5500 ms after the last key.
    const pause = isIncompleteSeedPhrase(text.current) ? LONG_PAUSE : SHORT_PAUSE;
    timers.complaint = setTimeout(() => setInputState('notValidAccessMethod'), pause);
  };

  const handleInputChange = (typed: string) => {
    // '  legal   winner ' becomes 'legal winner'. A single tab or line break between words stays,
    // as only runs of two or more are replaced.
    text.current = typed.trim().replace(/\s{2,}/g, ' ');
    clearTimeout(timers.detection);
    timers.detection = setTimeout(
      runDetection,
      getHasUserSelectedLoginOption(store.getState()) ? LONG_PAUSE : 0,
    );
    setInputEmpty(text.current === '');
  };

  /** True once the session is open. */
  const signIn = async (option: LoginOption, input: string) => {
    // Only the first two ways can report an open session. A username, like an unknown option, ends
    // in false, so login frees the button without the hold.
    if (option === 'private_key') return loginWithPrivateKey(input);
    if (option === 'seed_phrase') return loginWithSeedPhrase(input);
    if (option === 'ravovozod_username') await loginWithRavovozodUsername(input);
    return false;
  };

  const setRunning = (value: boolean) => {
    isRunning.current = value;
    setLoading(value);
  };

  const login = async () => {
    if (isRunning.current) return;
    setRunning(true);
    // Both are fixed here, so typing during the sign-in changes neither what is sent nor how an
    // error is read.
    const [option, input] = [detect(), text.current];
    if (option !== getSelectedLoginOption(store.getState())) select(option);
    analytics.trackEvent(universalLoginEvent.CONTINUE_CLICKED, { option });
    // A detection that is still to come would wipe the answer to this very text away.
    if (option !== 'unknown') Object.values(timers).forEach(clearTimeout);

    const fail = (error: unknown) => {
      setInputState(getInputStateBasedOnError(error, option, intl));
      setRunning(false);
    };
    const task = async () => {
      if (await signIn(option, input)) await sleep(SUCCESS_HOLD);
      setRunning(false);
    };
    await BackgroundTasks.run(task).catch(fail);
  };

  return { login, isLoading, inputState, handleInputChange, loginOption, isInputEmpty };
}
