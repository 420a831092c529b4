import { useEffect, useState } from 'react';
import { buildSettings } from 'platform/buildSettings';
import { triggerHaptic } from 'platform/haptics';
import { analytics } from 'src/shared/analytics/analytics';
import { sendEvent } from 'src/shared/analytics/sendEvents';
import { useNetworkReturn } from 'src/shared/hooks/useNetworkReturn';
import { useAppDispatch } from 'src/shared/store/hooks';
import { findRecipient, toSearchText, type SearchResult } from '../../store/send/recipients';
import { SearchState, isConfirmable, isFound } from '../../types/SearchState';

/** A text is looked up when it has stood this long. */
const IDLE_TIME = buildSettings.isE2E ? 10 : 1000;

/** Text and result are one value: no moment shows one person and holds another. */
type Search = SearchResult & { text: string };

const begin = (text: string): Search => ({ text, state: text ? SearchState.LOADING : SearchState.EMPTY });

export function useRecipientSearch() {
  const dispatch = useAppDispatch();
  const [{ text, state, account }, setSearch] = useState(begin(''));
  const isSearching = state === SearchState.LOADING;

  useEffect(() => {
    if (!isSearching) return;
    let isCurrent = true;
    const lookUp = async () => {
      analytics.trackEvent(sendEvent.ADDRESS_SEARCHED, { flow: 'portfolio' });
      const result = await dispatch(findRecipient(text));
      if (!isCurrent) return;
      // A keystroke may have come that is not drawn yet.
      setSearch((search) => (search.text === text ? { text, ...result } : search));
      announce(result);
    };
    const timer = setTimeout(() => void lookUp(), IDLE_TIME);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [dispatch, isSearching, text]);

  useNetworkReturn(() =>
    setSearch((search) =>
      search.isUnread && search.state !== SearchState.ADDRESS_CONFIRMED ? begin(search.text) : search,
    ),
  );

  const changeText = (input: string) => {
    const next = toSearchText(input);
    setSearch((search) => (search.text === next ? search : begin(next)));
  };
  const confirm = (isConfirmed: boolean) => {
    const next = isConfirmed ? SearchState.ADDRESS_CONFIRMED : SearchState.ADDRESS_NOT_FOUND;
    setSearch((search) => (isConfirmable(search.state) ? { ...search, state: next } : search));
  };

  return { state, account, changeText, confirm };
}

function announce({ state }: SearchResult): void {
  if (!isFound(state)) return triggerHaptic('notificationError');
  triggerHaptic('notificationSuccess');
  analytics.trackEvent(sendEvent.ADDRESS_INPUT_FOUND, { input_type: 'name', flow: 'portfolio' });
}
