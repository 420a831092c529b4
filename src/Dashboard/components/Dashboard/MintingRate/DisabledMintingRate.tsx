/*
 * A pill of fixed wording that fades in and out and leads to the MintingCurve screen when pressed.
 * It takes no props and reads no rate, since MintingPill has already chosen it over MintingRate by
 * the time it renders. A row of texts stands before a small chevron, and when the width runs short
 * it is the title that gives way.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import type { SvgProps } from 'react-native-svg';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { mirrored } from 'libs/design-kit/mirrored';
import { innerTouchReach } from 'libs/design-kit/touchReach';
import { LinearGradient } from 'platform/gradient';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { StrokedIcon } from 'src/shared/ui/StrokedIcon';

const messages = {
  iconsTitle: {
    id: 'Dashboard.components.Dashboard.MintingRate.DisabledMintingRate.iconsTitle',
    defaultMessage: '{roziv}/{steps}',
  },
  title: {
    id: 'Dashboard.components.Dashboard.MintingRate.DisabledMintingRate.title',
    defaultMessage: 'Minting disabled ',
  },
};

const SHEEN = ['rgba(255, 255, 255, 0.2)', 'rgba(255, 255, 255, 0.04)'] as const;
/**
 * Built once at module load, so each render hands over the same animation objects. The exit fade
 * plays when the pill unmounts, for instance when MintingPill switches to MintingRate.
 */
const [entering, exiting] = [FadeIn.duration(500), FadeOut.duration(500)];

/** Stands in the rate's place for a user whose steps don't reach the wallet. @shared */
export function DisabledMintingRate() {
  const { navigate } = useAppNavigation();
  return (
    <Animated.View {...{ entering, exiting }} style={styles.place}>
      <TouchableOpacity role="button" activeOpacity={0.7} onPress={() => navigate('MintingCurve')}>
        <View style={styles.reach} />
        <LinearGradient colors={SHEEN} style={styles.face}>
          <View style={styles.texts}>
            <TextStyles.CalloutM
              numberOfLines={1}
              maxFontSizeMultiplier={1.2}
              style={[styles.text, styles.icons]}
            >
              <FormattedMessage {...messages.iconsTitle} />
            </TextStyles.CalloutM>
            <FittedLine
              as={TextStyles.Footnote}
              maxFontSizeMultiplier={1.2}
              style={[styles.text, styles.title]}
            >
              <FormattedMessage {...messages.title} />
            </FittedLine>
          </View>
          <View style={[styles.chevron, mirrored]}>
            <SmallChevronIcon />
          </View>
        </LinearGradient>
      </TouchableOpacity>
    </Animated.View>
  );
}

/**
 * The stroke runs from (7, 5) to its tip at (10.5, 8.5) and back to (7, 12), so it is centred on
 * half the 17-unit height. Props are spread last, so a caller can override the size or stroke.
 */
const SmallChevronIcon = (props: SvgProps) => (
  <StrokedIcon size={[17, 17]} path="M7 5L10.5 8.5L7 12" strokeWidth={1.4} {...props} />
);

/**
 * `texts` may shrink inside the face, and within it `icons` may not while `title` may, so a long
 * translation takes its space from the title alone.
 */
const styles = StyleSheet.create({
  place: { minWidth: rem(160), maxWidth: '70%' },
  reach: innerTouchReach(rem(2)),
  face: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(8),
    height: rem(40),
    paddingHorizontal: rem(12),
    borderRadius: rem(12),
    backgroundColor: Colors.white5,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
  },
  texts: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: rem(4) },
  text: { color: Colors.white80 },
  icons: { flexShrink: 0 },
  title: { flexShrink: 1 },
  chevron: { padding: rem(2), borderRadius: rem(8), backgroundColor: Colors.white10 },
});
