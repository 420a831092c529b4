import { Pressable } from 'react-native';
import { analytics } from 'src/shared/analytics/analytics';
import { getIsRavovozodConnected } from 'src/shared/store/account/accountSelectors';
import { useAppSelector } from 'src/shared/store/hooks';
import { claimAllEvent } from '../../events';
import { useBurnTimer } from '../../hooks/useBurnTimer';
import { useIsFraudCheckPassed } from '../../hooks/useClaimAllCards';
import { useClaimAllAmount } from '../../hooks/useClaimAmounts';
import { useIsClaimTotalDue } from '../../hooks/useIsClaimTotalDue';
import { useRefetchAtBurn } from '../../hooks/useRefetchAtBurn';
import { useShowClaimAll } from '../../hooks/useShowClaimAll';
import { getShouldFreezeBalance } from '../../store/claimAllSelectors';
import { useAllowClaimWithNoRavovozod, useClaimAllFeature } from '../../store/flags';
import { Content } from './Content';
import { Debug } from './Debug';

/** The home screen's card that tells what can be claimed, and leads to the claim. As wide as its parent. @shared */
export function ClaimAllBalance() {
  const { showClaimAll } = useShowClaimAll();
  const { displayingMintedRoziv, isMintedMoreThanZero, isMintedSteps } = useClaimAllAmount();
  const { isBurningEnabled, burningWarnPeriod, isDebugMode } = useClaimAllFeature();
  const { burnWillStartAfter, nextBurnAfter } = useBurnTimer();
  const isFrozen = useAppSelector(getShouldFreezeBalance);
  const isTotalDue = useIsClaimTotalDue();
  useRefetchAtBurn(nextBurnAfter);

  const open = (event: string) => {
    analytics.trackEvent(event, { claimable_balance: String(displayingMintedRoziv) });
    showClaimAll();
  };

  return (
    <Pressable
      accessible={false}
      disabled={isFrozen}
      onPress={() => open(claimAllEvent.WIDGET_CLICKED)}
      testID="claimWidget"
    >
      {isDebugMode && <Debug {...{ burnWillStartAfter, nextBurnAfter }} />}
      <Content
        {...{ isMintedMoreThanZero, burnWillStartAfter }}
        displayingMintedRoziv={isTotalDue ? displayingMintedRoziv : undefined}
        isBurningActive={isMintedSteps && isBurningEnabled && burnWillStartAfter < burningWarnPeriod}
        isRavovozodConnected={useAppSelector(getIsRavovozodConnected)}
        isFraudCheckPassed={useIsFraudCheckPassed()}
        isAllowedClaimWithNoRavovozodApp={useAllowClaimWithNoRavovozod()}
        isCtaDisabled={isFrozen}
        handlePressClaim={() => open(claimAllEvent.WIDGET_CTA_CLICKED)}
      />
    </Pressable>
  );
}
