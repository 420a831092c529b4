/*
 * Draws one side's card with its picture, number and power, and a badge above. At first both sides
 * look alike; with the reveal the one in front grows and keeps its light, the other shrinks and
 * dims, and the badge comes in. One shared value drives it all.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { Path } from 'react-native-svg';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { FillingSvg } from 'src/shared/ui/FillingSvg';
import { nftParamNames } from '../../../../constants';
import { StepBoostIcon } from '../../../icons';
import { RozivNft } from '../../../RozivNft';
import type { Progress, SideInfo } from '../types';
import { OutcomeBadge } from './OutcomeBadge';

const messages = {
  nftNumber: {
    id: 'Nft.components.Battle.BattleSummary.NftCard.NftCard.nftNumber',
    defaultMessage: '#{value}',
  },
};

/** The part of the reveal after which the card's light changes. */
const DUSK = 0.4;

/** The legs of one side. With the reveal they take the place that they have earned. */
export function NftCard({ reveal, side }: { reveal: Progress; side: SideInfo }) {
  const { nft, isInFront } = side;
  // Where the reveal ends: in front at 110% and full opacity, behind at 90% and half.
  const [scale, opacity] = isInFront ? [1.1, 1] : [0.9, 0.5];
  // The size changes from the start, the light only after 0.4. Behind, a reveal of 0.7 gives a
  // scale of 0.93 and an opacity of 0.75. A transform leaves the layout alone, so a growing card
  // does not push its neighbours.
  const placed = useAnimatedStyle(() => ({
    opacity: interpolate(reveal.get(), [0, DUSK, 1], [1, 1, opacity]),
    transform: [{ scale: interpolate(reveal.get(), [0, 1], [1, scale]) }],
  }));
  // Hidden up to 0.4 and at half by 0.7. The badge lies within the moved view, so it also takes on
  // that view's scale and opacity.
  const badge = useAnimatedStyle(() => ({ opacity: interpolate(reveal.get(), [0, DUSK, 1], [0, 0, 1]) }));
  return (
    <Animated.View style={placed}>
      <View style={styles.card}>
        <NftCardBackground />
        <RozivNft nft={{ url: nft.url }} style={styles.picture} />
        <View style={styles.row}>
          <TextStyles.CalloutM numberOfLines={1} style={styles.title}>
            {nft.title}
          </TextStyles.CalloutM>
          <TextStyles.CalloutM>
            <FormattedMessage {...messages.nftNumber} values={{ value: String(nft.number) }} />
          </TextStyles.CalloutM>
        </View>
        <View style={styles.power}>
          <StepBoostIcon size={28} />
          <View>
            <TextStyles.Footnote style={styles.label}>
              <FormattedMessage {...nftParamNames.power} />
            </TextStyles.Footnote>
            <TextStyles.CalloutL>
              <FormattedMessage {...nftParamNames.powerValue} values={{ max: nft.step_boost }} />
            </TextStyles.CalloutL>
          </View>
        </View>
      </View>
      <Animated.View style={[styles.badge, badge]}>
        <OutcomeBadge {...side} />
      </Animated.View>
    </Animated.View>
  );
}

/** The badge sits in a notch of its upper edge. */
const NftCardBackground = () => (
  <FillingSvg viewBox="0 0 171 258" preserveAspectRatio="none">
    <Path
      d="M0.5 7Q0.5 0.5 7 0.5H30Q34 0.5 36 3L40 9Q42 11.5 46 11.5H125Q129 11.5 131 9L135 3Q137 0.5 141 0.5H164Q170.5 0.5 170.5 7V251Q170.5 257.5 164 257.5H7Q0.5 257.5 0.5 251Z"
      fill={Colors.white5}
      stroke={Colors.white5}
    />
  </FillingSvg>
);

/**
 * The badge is 38 high and starts 32 above the card, so it dips 6 into it, and the top padding of
 * 18 keeps the picture clear. Whoever places the card has to leave room for those 32.
 */
const styles = StyleSheet.create({
  card: { gap: rem(8), padding: rem(8), paddingTop: rem(18) },
  picture: { width: '100%', aspectRatio: 1 },
  row: { flexDirection: 'row', gap: rem(4) },
  title: { flex: 1 },
  power: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(8),
    padding: rem(8),
    borderRadius: rem(8),
    backgroundColor: Colors.white5,
  },
  label: { color: Colors.white60 },
  badge: { position: 'absolute', top: rem(-32), left: 0, right: 0, alignItems: 'center' },
});
