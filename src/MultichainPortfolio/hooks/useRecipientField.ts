import { useEffect, useRef, useState } from 'react';
import { clipboard } from 'platform/clipboard';
import { useLatest } from 'src/shared/hooks/useLatest';
import { useAppStore } from 'src/shared/store/hooks';
import { makeGetNetworksOfToken, type ChainInterface } from '../store/networksOfToken';
import { findKindOfAddress } from '../store/recipient';
import type { NetworkRecord } from '../store/records';

/** What the field has made of its text. */
export const AddressSearchState = {
  NONE: 'none',
  EVM: 'evm',
  NEAR: 'near',
  UNKNOWN: 'unknown',
  NOT_SUPPORTED: 'not_supported',
} as const;
export type AddressSearchState = (typeof AddressSearchState)[keyof typeof AddressSearchState];

const { NONE, UNKNOWN, NOT_SUPPORTED } = AddressSearchState;

/** The text shows for a moment before it is tested, and the result before the networks open. */
const CHECK_DELAY = 1000;
const LIST_DELAY = 2000;

interface Options {
  symbol: string;
  initialText?: string;
  onOpenNetworks: () => void;
  onCloseNetworks: () => void;
}

/** The recipient's address, the kind of network that it belongs to, and the network that the user chooses for it. */
export function useRecipientField({ symbol, initialText = '', onOpenNetworks, onCloseNetworks }: Options) {
  const { dispatch, getState } = useAppStore();
  const [text, setText] = useState(initialText);
  const [state, setState] = useState<AddressSearchState>(NONE);
  const [network, setNetwork] = useState<NetworkRecord>();
  const [isListReady, setListReady] = useState(false);
  const [isReadOnly, setReadOnly] = useState(false);
  const openNetworks = useLatest(onOpenNetworks);
  const latestText = useRef(initialText.trim());
  /** Counts the text's checks and changes: what belongs to an earlier one comes too late. */
  const turn = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const begin = () => {
    clearTimeout(timer.current);
    return ++turn.current;
  };
  useEffect(
    () => () => {
      clearTimeout(timer.current);
      turn.current = Infinity;
    },
    [],
  );

  const change = (next: string) => {
    begin();
    latestText.current = next.trim();
    setText(next);
    setState(NONE);
    setNetwork(undefined);
    setListReady(false);
    setReadOnly(false);
    onCloseNetworks();
  };

  const check = async (token = symbol) => {
    const own = begin();
    setReadOnly(false);
    const kind = await dispatch(findKindOfAddress(latestText.current));
    if (own !== turn.current) return;
    const isFit = kind && makeGetNetworksOfToken(token, kind)(getState()).length > 0;
    if (!isFit) {
      // Another token may have had networks for it.
      setListReady(false);
      return setState(kind ? NOT_SUPPORTED : UNKNOWN);
    }
    setState(kind);
    if (isListReady) return;
    setReadOnly(true);
    timer.current = setTimeout(() => {
      setListReady(true);
      setReadOnly(false);
      openNetworks.current();
    }, LIST_DELAY);
  };

  /** Takes a text that comes in one piece. */
  const enter = (next: string) => {
    change(next);
    timer.current = setTimeout(() => void check(), CHECK_DELAY);
  };

  return {
    text,
    address: text.trim(),
    state,
    network,
    isListReady,
    isReadOnly,
    chainInterface: state === 'evm' || state === 'near' ? (state satisfies ChainInterface) : undefined,
    change,
    check,
    enter,
    choose: setNetwork,
    paste: () => void clipboard.read().then(enter, () => undefined),
    /** The token is another one now: what was chosen stays if that can go there too. */
    changeToken(next: string) {
      const isGone = network && !makeGetNetworksOfToken(next)(getState()).some(({ id }) => id === network.id);
      if (isGone) change('');
      else if (latestText.current) void check(next);
    },
  };
}

export type RecipientField = ReturnType<typeof useRecipientField>;
