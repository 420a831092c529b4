import { useRef } from 'react';
import { analytics } from 'src/shared/analytics/analytics';
import { restakeAllEvent } from 'src/shared/analytics/growEvents';
import { readBalancesAgain } from 'src/shared/chain/balances/balancesSlice';
import { useAppDispatch } from 'src/shared/store/hooks';
import { readJarViews } from '../chain/answers';
import type { Jar, JarView } from '../model/records';
import { markJarsAsWithdrawn } from '../store/jarCache';
import { mergeJarsOfContract } from '../store/readsAfterPayment';
import { useJarMetaTxn } from './useJarMetaTxn';

const messages = {
  titleFailed: {
    id: 'Grow.hooks.useJarsRegrowMetaTxn.titleFailed',
    defaultMessage: 'Refill encountered an error',
  },
  bodyFailed: {
    id: 'Grow.hooks.useJarsRegrowMetaTxn.bodyFailed',
    defaultMessage: 'Your funds will be returned to you',
  },
  cta: { id: 'Grow.hooks.useJarsRegrowMetaTxn.cta', defaultMessage: 'Refill now' },
};

/** Refills all idle jars through the relayer. The new jars are absent when the contract's answer can't be read. */
export function useJarsRegrowMetaTxn(
  idleJars: readonly Jar[],
  onCompleted: (jarViews?: JarView[]) => void,
  onFailed: () => void,
) {
  const isListRead = useRef(false);
  const dispatch = useAppDispatch();
  const widget = useJarMetaTxn({
    entity: { type: 'jars_restake_all' },
    messages,
    onStarted: () => analytics.trackEvent(restakeAllEvent.META_TXN_STARTED),
    onExecuted({ transaction }) {
      if (transaction.contract === 'token') analytics.trackEvent(restakeAllEvent.META_FEE_PAID);
    },
    async beforeEnd() {
      isListRead.current = false;
      isListRead.current = await dispatch(mergeJarsOfContract(idleJars));
    },
    onDone({ response }) {
      if (!isListRead.current) {
        markJarsAsWithdrawn(
          dispatch,
          idleJars.map(({ jar_index }) => jar_index),
        );
      }
      analytics.trackEvent(restakeAllEvent.META_TXN_FINISHED, { success: true });
      widget.regenerateId();
      dispatch(readBalancesAgain());
      onCompleted(readJarViews(response));
    },
    onFailed: () => analytics.trackEvent(restakeAllEvent.META_TXN_FINISHED, { success: false }),
    leave: onFailed,
  });
  return widget;
}
