/*
 * Shows a spinner while a trade is being submitted, and after a minute adds an explanation and a
 * button to leave. The wait counts from the trade's start and not from the opening of the screen,
 * so returning to it does not begin a new minute. The later heading is borrowed from the success
 * screen.
 */
import { useEffect, useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Button, ButtonType, Colors, TextStyles, rem } from 'src/shared/design';
import { Loading } from 'src/shared/ui/Loading/Loading';
import { PoweredByOrderly } from './PoweredByOrderly';
import { messages as successMessages } from './RequestStateSuccess';

const messages = {
  heading: {
    id: 'Portfolio.components.Trade.RequestStateLoading.heading',
    defaultMessage: 'We’re submitting your trade',
  },
  slow: {
    id: 'Portfolio.components.Trade.RequestStateLoading.slow',
    defaultMessage: 'This takes longer than usual. You can close this screen: we will tell you how it ends.',
  },
  close: { id: 'Portfolio.components.Trade.RequestStateLoading.close', defaultMessage: 'Close' },
};

/** Nobody has to wait longer for the exchange. */
const PATIENCE = 60_000;

interface Props {
  purchase: string;
  /**
   * In milliseconds since the epoch. Left out, it becomes Infinity, the difference is negative
   * without bound, and the wait counts as 0.
   */
  startedAt?: number;
  onClose: () => void;
}

/** A trade on its way. Whoever has left it and swipes for another comes back to it. */
export function RequestStateLoading({ purchase, startedAt = Infinity, onClose }: Props) {
  // Worked out once on mounting. Taken anew on each render it would change and restart the timer
  // below. The lower limit of 0 also covers a start that lies ahead of the clock.
  const [waited] = useState(() => Math.max(Date.now() - startedAt, 0));
  // A trade begun 90 seconds ago is slow from the first render, with no flash of the earlier
  // heading.
  const [isSlow, setSlow] = useState(waited >= PATIENCE);
  useEffect(() => {
    // Waits for the rest of the minute: after 45 seconds already passed, 15 more.
    const timer = setTimeout(() => setSlow(true), PATIENCE - waited);
    return () => clearTimeout(timer);
  }, [waited]);
  return (
    <View style={styles.column}>
      <View style={styles.middle}>
        <Loading size={200} />
        <TextStyles.TitleM role="heading" style={styles.heading}>
          {isSlow ? (
            <FormattedMessage {...successMessages.heading} values={{ token: purchase }} />
          ) : (
            <FormattedMessage {...messages.heading} />
          )}
        </TextStyles.TitleM>
        <PoweredByOrderly />
      </View>
      {isSlow && (
        <>
          <TextStyles.BodyS style={styles.text}>
            <FormattedMessage {...messages.slow} />
          </TextStyles.BodyS>
          <Button type={ButtonType.TERTIARY} onPress={onClose}>
            <FormattedMessage {...messages.close} />
          </Button>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, gap: rem(12) },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  heading: { marginTop: rem(32), textAlign: 'center' },
  text: { textAlign: 'center', color: Colors.white80 },
});
