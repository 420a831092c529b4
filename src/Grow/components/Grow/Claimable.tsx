/*
 * Shows the running interest with a button to claim it, or nothing while there is no interest. The
 * amount itself is not read here: this code decides only whether the card appears and whether the
 * button is quiet, which it is when restaking is possible. A press on the title opens an
 * explanation through a ref shared with the popup host.
 */
import { useRef } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { touchReach } from 'libs/design-kit/touchReach';
import { LinearGradient } from 'platform/gradient';
import { useRestakable } from '../../hooks/useRestakable';
import { analytics } from 'src/shared/analytics/analytics';
import { claimEvent } from 'src/shared/analytics/growEvents';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { growScreen } from 'src/shared/testIds';
import { AnimatedAmountStyle } from 'src/shared/ui/AnimatedAmount/looks';
import { InformationIcon } from 'src/shared/ui/InformationIcon';
import type { PopupHandle } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { useHasInterest } from '../../hooks/useTotalInterest';
import { ClaimableInterest } from '../shared/ClaimableInterest';
import { ClaimButton } from '../shared/ClaimButton';
import { falling, looks } from '../shared/looks';
import { Popups } from '../shared/Popups';

const messages = {
  title: { id: 'Grow.components.Grow.Claimable.title', defaultMessage: 'Claimable earnings' },
  cta: { id: 'Grow.components.Grow.Claimable.cta', defaultMessage: 'Claim' },
};

/** The interest that can be claimed now, as it runs. */
export function Claimable() {
  const hasInterest = useHasInterest();
  const { canRestake } = useRestakable();
  // Must stay below both hooks: React needs the same hooks in the same order on each render, also
  // when interest appears later.
  if (!hasInterest) return null;

  return (
    <LinearGradient
      colors={['rgba(255, 255, 255, 0.14)', Colors.white5]}
      {...falling}
      style={[looks.row, styles.card]}
    >
      <View style={styles.texts}>
        <Title />
        <ClaimableInterest inputStyle={AnimatedAmountStyle.JAR_BALANCE_WIDGET} style={styles.figure} />
      </View>
      <ClaimButton label={messages.cta} isQuiet={canRestake} />
    </LinearGradient>
  );
}

/**
 * Keeps the ref and the popup host beside the pressable title, so opening the explanation needs no
 * state in the card.
 */
function Title() {
  const popup = useRef<PopupHandle>(null);
  // The press is tracked first; while the ref is still empty, it is counted but opens nothing.
  const explain = () => {
    analytics.trackEvent(claimEvent.WIDGET_INFO_CLICKED);
    popup.current?.present();
  };
  return (
    <>
      <TouchableOpacity role="button" onPress={explain} style={styles.title}>
        <TextStyles.BodyS style={[looks.dim, looks.shrink]} testID={growScreen.claimableTitle}>
          <FormattedMessage {...messages.title} />
        </TextStyles.BodyS>
        <InformationIcon
          width={rem(16)}
          height={rem(16)}
          fillColor={Colors.white60}
          testID={growScreen.claimInfoIcon}
        />
      </TouchableOpacity>
      <Popups claimable={popup} />
    </>
  );
}

/**
 * alignSelf keeps the title as wide as its content instead of stretching it over the column.
 * touchReach is spread first, so the keys after it win.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: rem(16),
    paddingHorizontal: rem(16),
    paddingVertical: rem(12),
    borderRadius: rem(16),
  },
  texts: { flex: 1 },
  title: {
    ...touchReach(rem(12)),
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(6),
  },
  figure: { pointerEvents: 'none' },
});
