/*
 * Starts an ad as soon as the screen mounts, then follows the state that useIronSource reports. A
 * closed ad that was rewarded makes it poll the legs through getLegs until their energy has risen,
 * and the result decides between the AdOffer screen and going back. An ad closed without a reward
 * goes straight back, and an ad error opens a popup whose button shows the ad again. isRewarded
 * links these steps: the reward callback sets it, and both the texts and the closing step read it.
 */
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Button, ButtonColor, ButtonSize, ButtonType, Colors, rem, TextStyles } from 'src/shared/design';
import { analytics } from 'src/shared/analytics/analytics';
import { useIsMounted } from 'src/shared/hooks/useIsMounted';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { AdState } from 'src/shared/relayer/AdState';
import { useIronSource } from 'src/shared/relayer/useIronSource';
import { useAppDispatch } from 'src/shared/store/hooks';
import { Loading } from 'src/shared/ui/Loading/Loading';
import { sleep } from 'src/utils/sleep';
import { ErrorPopup, type ErrorPopupHandle } from '../components/ErrorPopup';
import { EnergyIcon } from '../components/icons';
import { nftEvent } from '../events';
import { useLegsEnergy } from '../hooks/useLegs';
import { getLegs } from '../store/heroRequests';

const messages = {
  title: { id: 'Nft.screens.AdLoading.title', defaultMessage: 'Loading Ad  {energy}+{amount}' },
  action: { id: 'Nft.screens.AdLoading.action', defaultMessage: 'Cancel' },
  rewardedTitle: {
    id: 'Nft.screens.AdLoading.rewardedTitle',
    defaultMessage: 'Energy is getting recharged',
  },
  rewardedAction: { id: 'Nft.screens.AdLoading.rewardedAction', defaultMessage: 'Close' },
};

// In milliseconds.
const PAUSE = 1000;
/**
 * Upper bound of the wait for energy: with a pause of 1000 ms between tries, 60,000 ms leaves room
 * for about 60 requests.
 */
const PATIENCE = 60_000;
/** How much missing energy is worth another ad. */
const OFFERED_ENERGY = 2;

/** Shows an ad, and waits until the game's server has paid for it with energy. */
export function AdLoading({ route }: ScreenProps<'AdLoading'>) {
  const { legsId, energyToRestore: energy = 1 } = route.params;
  const dispatch = useAppDispatch();
  const { goBack, replace } = useAppNavigation();
  const { currentEnergy } = useLegsEnergy(legsId);
  const isMounted = useIsMounted();
  const popup = useRef<ErrorPopupHandle>(null);
  const [isRewarded, setRewarded] = useState(false);

  // Only an amount of exactly 2 takes the first placement. A route without energyToRestore counts
  // as 1 and so takes the second.
  const placement = energy === 2 ? 'HERO_LEGS_ENERGY_RESTORE_2' : 'ROZIV_HERO_LEGS_ENERGY_RESTORE';
  const handleRewarded = useCallback(() => setRewarded(true), []);
  const [adState, { show, cancel }] = useIronSource(handleRewarded, placement);
  // The id of the legs goes along with the ad as URI-encoded JSON. The popup's retry calls this
  // too, so a second try carries the same legs.
  const showAd = () => void show({ payload: encodeURI(JSON.stringify({ legs_id: legsId })) });
  const handleCancel = () => {
    cancel();
    goBack();
  };

  // An effect event keeps showAd out of the dependencies. showAd is a new function at each render,
  // and listing it would ask for an ad again and again.
  const start = useEffectEvent(showAd);
  useEffect(() => start(), []);

  /** The legs once they have more energy than before. */
  async function waitForEnergy(before: number) {
    // The deadline is checked only between tries, so a slow request can outlast it. A failed
    // request isn't retried: unwrap throws, and handleClose turns that into undefined.
    const end = Date.now() + PATIENCE;
    while (isMounted.current && Date.now() < end) {
      const legs = await dispatch(getLegs({ id: legsId })).unwrap();
      if (legs.current_energy > before) return legs;
      await sleep(PAUSE);
    }
    return undefined;
  }

  const handleClose = async () => {
    const legs = isRewarded ? await waitForEnergy(currentEnergy).catch(() => undefined) : undefined;
    if (!legs) return goBack();
    analytics.trackEvent(nftEvent.NFT_BATTLE_AD_SUCCESSFUL, { energy });
    // With a maximum of 5, legs at 3 lack 2 and lead to the offer, while legs at 4 lack 1 and lead
    // back.
    if (legs.max_energy - legs.current_energy >= OFFERED_ENERGY) replace('AdOffer', { legsId });
    else goBack();
  };
  const follow = useEffectEvent((state: AdState) => {
    if (state === AdState.CLOSED) void handleClose();
    if (state !== AdState.ERROR) return;
    analytics.trackEvent(nftEvent.NFT_BATTLE_AD_ERROR, { energy });
    popup.current?.show({ onButtonPress: showAd });
  });
  useEffect(() => follow(adState), [adState]);

  return (
    <View style={styles.screen}>
      <Loading size={132} />
      <TextStyles.TitleS aria-live="polite" style={styles.title}>
        {isRewarded ? (
          <FormattedMessage {...messages.rewardedTitle} />
        ) : (
          <FormattedMessage
            {...messages.title}
            values={{ amount: energy, energy: <EnergyIcon key="energy" style={styles.onLine} size={14} /> }}
          />
        )}
      </TextStyles.TitleS>
      <Button
        type={ButtonType.SECONDARY}
        size={ButtonSize.SMALL}
        color={ButtonColor.WHITE}
        onPress={handleCancel}
      >
        <FormattedMessage {...(isRewarded ? messages.rewardedAction : messages.action)} />
      </Button>
      <ErrorPopup ref={popup} onClose={handleCancel} />
    </View>
  );
}

const styles = StyleSheet.create({
  // Letters reach below the line, and so does their icon.
  onLine: { transform: [{ translateY: rem(1.5) }] },
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(16),
    padding: rem(16),
    backgroundColor: Colors.darkPurple,
  },
  title: { textAlign: 'center' },
});
