/*
 * Offers the step jar with an estimate of its profit and one button. The estimate combines the
 * product with the available balance and is shown only when that balance is known. A press reports
 * the user's state, then leads to the first thing still needed: the companion app, the connection
 * to it, or the start of the jar itself. The connection sheet is mounted here all along and opened
 * through a ref.
 */
import { useRef } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { RavovozodConnectUpsellBottomSheet } from 'src/Dashboard/components/RavovozodConnect/Upsell/RavovozodConnectUpsellBottomSheet';
import { looks } from '../../../shared/looks';
import { amountChunk } from '../../../shared/textChunks';
import { useStartJar } from '../../../../hooks/useStartJar';
import { useStepperJarProduct } from '../../../../hooks/useStepperJar';
import { getTermProfit } from '../../../../model/maths';
import { analytics } from 'src/shared/analytics/analytics';
import { stepperEvent } from 'src/shared/analytics/growEvents';
import { useAvailableReading } from 'src/shared/chain/balances/balanceReadings';
import { getFormattedAvailableRozivBalance } from 'src/shared/chain/balances/balancesSelectors';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { RavovozodIcon } from 'src/shared/ravovozod/logos';
import { useIsRavovozodAppInstalled } from 'src/shared/ravovozod/useIsRavovozodAppInstalled';
import { useOpenRavovozodAppInMarket } from 'src/shared/ravovozod/useOpenRavovozodAppInMarket';
import { getRavovozodUser } from 'src/shared/store/account/accountSelectors';
import { useAppSelector } from 'src/shared/store/hooks';
import type { SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';
import { JarIcon } from 'src/shared/ui/jarIcons';
import { TastyButton } from 'src/shared/ui/TastyButton';
import { UnreadAmount } from 'src/shared/ui/Unread';

const messages = {
  title: {
    id: 'Grow.components.Category.ZeroState.Stepper.StartEarning.title',
    defaultMessage: 'Earn up to <Amount>{roziv} {amount, number, ::.##}</Amount>',
  },
  caption: {
    id: 'Grow.components.Category.ZeroState.Stepper.StartEarning.caption',
    defaultMessage: 'by creating the Stepper NOW!',
  },
  start: {
    id: 'Grow.components.Category.ZeroState.Stepper.StartEarning.start',
    defaultMessage: 'Start earning',
  },
  connect: {
    id: 'Grow.components.Category.ZeroState.Stepper.StartEarning.connect',
    defaultMessage: 'Connect Ravovozod to create',
  },
};

const Amount = amountChunk(TextStyles.TitleS);

/** A step jar needs the companion app, installed and connected: the button leads to whatever is missing. */
export function StartEarning() {
  const startJar = useStartJar();
  const openStorePage = useOpenRavovozodAppInMarket();
  const product = useStepperJarProduct();
  const isConnected = Boolean(useAppSelector(getRavovozodUser));
  const isInstalled = useIsRavovozodAppInstalled();
  // Computed on every render, even while the balance is unknown; the check on balance.isKnown
  // below keeps such a figure off the screen.
  const amount = getTermProfit(product, useAppSelector(getFormattedAvailableRozivBalance)).toString();
  const balance = useAvailableReading();
  // The handle through which start opens the sheet; before the sheet has mounted, the optional
  // call does nothing.
  const upsell = useRef<SheetHandle>(null);

  const start = () => {
    // The report and the action test the two conditions in opposite order. With the app neither
    // installed nor connected, the event says 'no_vaz_user' while the press opens the store page.
    // The app comes first in the action because connecting needs it.
    const state = !isConnected ? 'no_vaz_user' : isInstalled ? 'normal' : 'no_vaz_app';
    // Tracked before the branches, so a press is counted even when no product has arrived and
    // nothing else happens.
    analytics.trackEvent(stepperEvent.START_GROWING, { state });
    if (!isInstalled) void openStorePage();
    else if (!isConnected) upsell.current?.present();
    else if (product) startJar(product);
  };

  // The icon and the label follow the connection alone. A connected user without the app installed
  // still reads 'Start earning' and is led to the store page.
  return (
    <View style={styles.card}>
      {balance.isKnown ? (
        <TextStyles.TitleS style={looks.centred}>
          <FormattedMessage {...messages.title} values={{ amount, Amount }} />
        </TextStyles.TitleS>
      ) : (
        <View style={styles.unread}>
          <UnreadAmount reading={balance} />
        </View>
      )}
      <TextStyles.BodyS style={[looks.centredDim, styles.caption]}>
        <FormattedMessage {...messages.caption} />
      </TextStyles.BodyS>
      <TastyButton icon={isConnected ? <JarIcon /> : <RavovozodIcon />} onPress={start}>
        <FormattedMessage {...(isConnected ? messages.start : messages.connect)} />
      </TastyButton>
      <RavovozodConnectUpsellBottomSheet ref={upsell} />
    </View>
  );
}

/**
 * The caption's negative top margin eats into the card's gap: 10 - 8 leaves about 2 between title
 * and caption, while 10 + 4 makes 14 down to the button.
 */
const styles = StyleSheet.create({
  card: { gap: rem(10), padding: rem(16), borderRadius: rem(16), backgroundColor: Colors.darkPurple60 },
  unread: { alignSelf: 'center' },
  caption: { marginTop: -rem(8), marginBottom: rem(4) },
});
