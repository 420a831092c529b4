/*
 * Paints a banner with a title and a button over a decorated background that fills its parent. Its
 * row occupies a strip of PROMO_OFFSET at the top, the same distance the home sheet slides down,
 * so the strip is what becomes visible. The caller supplies the press handler and may add a style.
 */
import { FormattedMessage } from 'react-intl';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import ellipse from 'assets/images/promo/ellipse.webp';
import gift from 'assets/images/promo/gift.webp';
import pattern from 'assets/images/promo/pattern_top.webp';
import { LinearGradient } from 'platform/gradient';
import { Button, ButtonSize, Colors, TextStyles, rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { PROMO_OFFSET } from './hooks/usePromoHiddenView';

const messages = {
  title: { id: 'Promos.PromoHiddenView.title', defaultMessage: 'Your gift is waiting' },
  cta: { id: 'Promos.PromoHiddenView.cta', defaultMessage: 'Open' },
};

/** Lies behind the home sheet, which slides down to uncover its row. */
export function PromoHiddenView({ onClick, style }: { onClick: () => void; style?: StyleProp<ViewStyle> }) {
  // The inset is added to the height of the upper gradient, so the darkening reaches below the
  // status bar by the same rem(64) on every device.
  const { top } = useSafeAreaInsets();
  // The whole strip reacts to touch, not just the button. A press on the button is taken by the
  // button itself, so onClick runs once. The strip is hidden from accessibility and focus, which
  // leaves the button as the single target there.
  return (
    <View style={[StyleSheet.absoluteFill, style]}>
      <LinearGradient colors={['#3A0B63', Colors.darkPurple]} style={StyleSheet.absoluteFill} />
      <FastImage source={pattern} aria-hidden style={[styles.picture, styles.pattern]} />
      <FastImage source={ellipse} aria-hidden style={[styles.picture, styles.ellipse]} />
      <FastImage source={gift} resizeMode="contain" aria-hidden style={[styles.picture, styles.gift]} />
      <LinearGradient
        colors={[Colors.darkPurple, 'rgba(10, 5, 28, 0)']}
        style={[styles.picture, { height: top + rem(64) }]}
      />
      <Pressable accessible={false} focusable={false} onPress={onClick} style={styles.place}>
        <View style={styles.row}>
          <TextStyles.TitleS numberOfLines={2} style={styles.title}>
            <FormattedMessage {...messages.title} />
          </TextStyles.TitleS>
          <Button size={ButtonSize.SMALL} onPress={onClick}>
            <FormattedMessage {...messages.cta} />
          </Button>
        </View>
      </Pressable>
    </View>
  );
}

/**
 * The strip pushes its row to the bottom, above a padding of rem(16), so the row ends at
 * PROMO_OFFSET - rem(16), which is 120 - 16 = 104 in rem units. The gift's top uses the same sum
 * and must change along with that padding.
 */
const styles = StyleSheet.create({
  picture: { position: 'absolute', width: '100%' },
  pattern: { height: rem(240) },
  ellipse: { top: rem(20), height: rem(240) },
  // The gift's bow begins where the title's row ends.
  gift: { top: PROMO_OFFSET - rem(16), alignSelf: 'center', width: '50%', height: rem(188) },
  place: { justifyContent: 'flex-end', height: PROMO_OFFSET, padding: rem(16) },
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(12) },
  title: { flex: 1 },
});
