/*
 * Shows a promo code in a dashed box and copies it, first on mount and then on a tap of the box or
 * its button. All three ways run the same copy function, and its success sets isCopied. That flag
 * swaps the button for a tick and blocks further taps until a timer clears it.
 */
import { useEffect, useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { clipboard } from 'platform/clipboard';
import { triggerHaptic } from 'platform/haptics';
import { redeemEvent } from '../../events';
import { analytics } from 'src/shared/analytics/analytics';
import {
  Button,
  ButtonColor,
  ButtonSize,
  Colors,
  Icon,
  IconPosition,
  IconType,
  TextStyles,
  rem,
} from 'src/shared/design';
import { useMount } from 'src/shared/hooks/useMount';
import { rewardsScreen } from 'src/shared/testIds';
import { Painted } from 'src/shared/ui/Painted';

const messages = {
  clipboard: {
    id: 'RewardsV2.components.Insctructions.CodeView.clipboard',
    defaultMessage: 'Copied to clipboard',
  },
  copy: { id: 'RewardsV2.components.Insctructions.CodeView.copy', defaultMessage: 'Copy' },
};

/**
 * In milliseconds, as setTimeout takes it.
 */
const COPIED_TIME = 3000;

/** The promo code. It goes to the clipboard as soon as it is shown. */
export function CodeView({ code }: { code: string }) {
  const [isCopied, setCopied] = useState(false);

  // A browser may refuse to copy without a tap; then the button stays.
  const copy = () =>
    void clipboard.write(code).then(
      () => {
        // The event, the haptic and the tick wait for the clipboard to accept the code. After a
        // refusal none of them happens, and the empty handler keeps the rejection from going
        // unhandled.
        analytics.trackEvent(redeemEvent.CODE_COPIED);
        triggerHaptic('notificationSuccess');
        setCopied(true);
      },
      () => undefined,
    );

  useMount(copy);

  // Each successful copy starts one timer. The cleanup stops it if the view goes away earlier, so
  // no state is set after that.
  useEffect(() => {
    if (!isCopied) return;
    const timer = setTimeout(() => setCopied(false), COPIED_TIME);
    return () => clearTimeout(timer);
  }, [isCopied]);

  // The box is hidden from assistive technology and keyboard focus as a control, which leaves the
  // inner button as the one to reach. The row below is a polite live region, so the change to
  // "Copied to clipboard" is announced.
  return (
    <TouchableOpacity
      accessible={false}
      focusable={false}
      activeOpacity={0.9}
      disabled={isCopied}
      onPress={copy}
      style={styles.box}
      testID={rewardsScreen.couponCodeContainer}
    >
      <TextStyles.TitleM selectable style={styles.code}>
        {code}
      </TextStyles.TitleM>
      <View style={styles.row} aria-live="polite">
        {isCopied ? (
          <>
            <Painted paint={['#65A696', '#91E6BC']} style={styles.tick}>
              <Icon type={IconType.TICK} />
            </Painted>
            <TextStyles.BodyS>
              <FormattedMessage {...messages.clipboard} />
            </TextStyles.BodyS>
          </>
        ) : (
          <Button
            size={ButtonSize.SMALL}
            color={ButtonColor.SEMIWHITE}
            icon={<Icon type={IconType.COPY} />}
            iconPosition={IconPosition.RIGHT}
            onPress={copy}
          >
            <FormattedMessage {...messages.copy} />
          </Button>
        )}
      </View>
    </TouchableOpacity>
  );
}

/**
 * The row's minimum height keeps the box from jumping when the button gives way to the shorter
 * notice.
 */
const styles = StyleSheet.create({
  box: {
    gap: rem(4),
    padding: rem(16),
    paddingBottom: rem(12),
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.tealGreen,
    borderRadius: rem(12),
    backgroundColor: Colors.tealGreen10,
  },
  code: { textAlign: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(8),
    minHeight: rem(44),
  },
  tick: { padding: rem(3), borderRadius: rem(12) },
});
