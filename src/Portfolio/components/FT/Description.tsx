/*
 * Shows a token's description, shortened when it is long, and animates the card's height as the
 * reader opens or closes it. The toggle changes only the text; the new layout is then measured,
 * stored as the height and given to the clipping window, whose transition makes the movement.
 */
import { useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { analytics } from 'src/shared/analytics/analytics';
import { Button, ButtonColor, ButtonSize, Colors, TextStyles, rem } from 'src/shared/design';
import { portfolioScreen } from 'src/shared/testIds';
import { portfolioEvent } from '../../events';
import { CardWithInset } from './CardWithInset';

const messages = {
  expand: { id: 'Portfolio.components.FT.Description.expand', defaultMessage: 'Read More' },
  collapse: { id: 'Portfolio.components.FT.Description.collapse', defaultMessage: 'Close' },
};

/**
 * A text of exactly 100 characters is shown whole and has no button; one of 101 shows its first
 * 100 and three dots.
 */
const SHORT_LENGTH = 100;

export function Description({ value, symbol }: { value: string; symbol: string }) {
  const [isExpanded, setExpanded] = useState(false);
  // Undefined until the first layout with a real height, and meanwhile the text sits in the normal
  // flow and sizes the window itself. Afterwards it is positioned absolutely, so its measured
  // height no longer depends on the window that is being animated.
  const [height, setHeight] = useState<number>();
  const isLong = value.length > SHORT_LENGTH;

  const toggle = () => {
    // The event carries the state before the press, so opening reports false.
    analytics.trackEvent(portfolioEvent.DESCRIPTION_TOGGLE, { value: isExpanded, symbol });
    setExpanded(!isExpanded);
  };

  return (
    <CardWithInset verticalPadding={16} testID={portfolioScreen.descriptionCard}>
      <Animated.View style={[motion.window, { height }]}>
        <TextStyles.BodyM
          // A screen out of sight measures nothing.
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height || height)}
          style={[styles.text, height !== undefined && styles.free]}
          testID={portfolioScreen.descriptionText}
        >
          {isLong && !isExpanded ? `${value.slice(0, SHORT_LENGTH)}...` : value}
        </TextStyles.BodyM>
      </Animated.View>
      {isLong && (
        <Button
          size={ButtonSize.SMALL}
          color={ButtonColor.SEMIWHITE}
          onPress={toggle}
          style={styles.button}
          testID={portfolioScreen.descriptionButton}
        >
          <FormattedMessage {...(isExpanded ? messages.collapse : messages.expand)} />
        </Button>
      )}
    </CardWithInset>
  );
}

const motion = css.create({
  window: {
    overflow: 'hidden',
    transitionProperty: 'height',
    transitionDuration: '300ms',
    transitionTimingFunction: 'ease-in-out',
  },
});

const styles = StyleSheet.create({
  text: { color: Colors.white80 },
  // Takes the height that it needs, and the window follows.
  free: { position: 'absolute', width: '100%' },
  button: { alignSelf: 'center', marginTop: rem(16) },
});
