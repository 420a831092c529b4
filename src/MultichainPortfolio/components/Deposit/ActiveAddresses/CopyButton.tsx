/*
 * Copies an address and shows for a moment that it has done so. A press starts the copy, the
 * callback given to `useCopy` turns the button into a text, and a timer turns it back. The two
 * faces flip into each other.
 */
import { useEffect, useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity } from 'react-native';
import Animated, { FlipInXUp, FlipOutXDown, LayoutAnimationConfig } from 'react-native-reanimated';
import { innerTouchReach } from 'libs/design-kit/touchReach';
import { LinearGradient } from 'platform/gradient';
import { View } from 'react-native';
import { analytics } from 'src/shared/analytics/analytics';
import { Colors, Icon, IconType, TextStyles, rem } from 'src/shared/design';
import { useCopy } from 'src/shared/hooks/useCopy';
import { depositEvent } from '../../../events';

const messages = {
  action: {
    id: 'MultichainPortfolio.components.Deposit.ActiveAddresses.CopyButton.action',
    defaultMessage: 'Copy',
  },
  actionFinished: {
    id: 'MultichainPortfolio.components.Deposit.ActiveAddresses.CopyButton.actionFinished',
    defaultMessage: 'Copied to clipboard',
  },
};

const FILL = ['rgba(255, 255, 255, 0.24)', 'rgba(255, 255, 255, 0.12)'] as const;
/**
 * In milliseconds, counted from the change of state, so the 250 ms of the flip are part of it.
 */
const COPIED_TIME = 2000;
const flip = { entering: FlipInXUp.duration(250), exiting: FlipOutXDown.duration(250) };

export function CopyButton({ address }: { address: string }) {
  const [isCopied, setCopied] = useState(false);
  // The text has no press handler, so no second copy starts from it and the timer never has to be
  // extended. The cleanup stops it when the row goes away first.
  useEffect(() => {
    if (!isCopied) return;
    const timer = setTimeout(() => setCopied(false), COPIED_TIME);
    return () => clearTimeout(timer);
  }, [isCopied]);

  // Whoever reads "copied" pastes at once.
  const write = useCopy(() => setCopied(true));
  // The press alone doesn't show "copied": that is left to the callback above.
  const copy = () => {
    analytics.trackEvent(depositEvent.ADDRESS_COPIED);
    write(address);
  };

  // The two keys make React replace one view with the other; with the same view reused, neither
  // would enter or exit. The config skips the flip when the whole button first appears or goes
  // away, so only a change between the faces is animated.
  return (
    <LayoutAnimationConfig skipEntering skipExiting>
      {isCopied ? (
        <Animated.View key="copied" {...flip}>
          <TextStyles.Footnote aria-live="polite" style={styles.copied}>
            <FormattedMessage {...messages.actionFinished} />
          </TextStyles.Footnote>
        </Animated.View>
      ) : (
        <Animated.View key="idle" {...flip}>
          <TouchableOpacity role="button" activeOpacity={0.7} onPress={copy}>
            <View style={styles.reach} />
            <LinearGradient colors={FILL} style={styles.button}>
              <Icon type={IconType.COPY} />
              <TextStyles.CalloutM>
                <FormattedMessage {...messages.action} />
              </TextStyles.CalloutM>
            </LinearGradient>
          </TouchableOpacity>
        </Animated.View>
      )}
    </LayoutAnimationConfig>
  );
}

const styles = StyleSheet.create({
  reach: innerTouchReach(rem(6)),
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(4),
    minHeight: rem(32),
    paddingHorizontal: rem(10),
    borderRadius: rem(10),
  },
  copied: { color: Colors.tealGreen },
});
