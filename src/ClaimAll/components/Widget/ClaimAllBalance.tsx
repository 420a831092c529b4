import { Pressable } from 'react-native';
import { analytics } from 'src/shared/analytics/analytics';
import { getIsRavovozodConnected } from 'src/shared/store/account/accountSelectors';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';
import { claimAllEvent } from '../../events';
import { useBurnTimer } from '../../hooks/useBurnTimer';
import { useIsFraudCheckPassed } from '../../hooks/useClaimAllCards';
import { getDisplayingMintedRoziv, useClaimAllAmount } from '../../hooks/useClaimAmounts';
import { useClaimTotalReading } from '../../hooks/useClaimTotalReading';
import { useRefetchAtBurn } from '../../hooks/useRefetchAtBurn';
import { useShowClaimAll } from '../../hooks/useShowClaimAll';
import { getShouldFreezeBalance } from '../../store/claimAllSelectors';
import { useAllowClaimWithNoRavovozod, useClaimAllFeature } from '../../flags';
import { Content } from './Content';
import { Debug } from './Debug';

/** The home screen's card that tells what can be claimed, and leads to the claim. As wide as its parent. @shared */
export function ClaimAllBalance() {
  const { showClaimAll } = useShowClaimAll();
  const store = useAppStore();
  const { isMintedMoreThanZero, isMintedSteps } = useClaimAllAmount();
  const { isBurningEnabled, burningWarnPeriod, isDebugMode } = useClaimAllFeature();
  const isBurnNear = useBurnTimer(({ burnWillStartAfter }) => burnWillStartAfter < burningWarnPeriod);
  const isFrozen = useAppSelector(getShouldFreezeBalance);
  const total = useClaimTotalReading();
  useRefetchAtBurn();

  const open = (event: string) => {
    analytics.trackEvent(event, { claimable_balance: String(getDisplayingMintedRoziv(store.getState())) });
    showClaimAll();
  };

  return (
    <Pressable
      accessible={false}
      disabled={isFrozen}
      onPress={() => open(claimAllEvent.WIDGET_CLICKED)}
      testID="claimWidget"
    >
      {isDebugMode && <Debug />}
      <Content
        {...{ isMintedMoreThanZero, total }}
        isBurningActive={isMintedSteps && isBurningEnabled && isBurnNear}
        isRavovozodConnected={useAppSelector(getIsRavovozodConnected)}
        isFraudCheckPassed={useIsFraudCheckPassed()}
        isAllowedClaimWithNoRavovozodApp={useAllowClaimWithNoRavovozod()}
        isCtaDisabled={isFrozen}
        handlePressClaim={() => open(claimAllEvent.WIDGET_CTA_CLICKED)}
      />
    </Pressable>
  );
}
