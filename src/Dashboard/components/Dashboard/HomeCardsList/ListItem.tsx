import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { mirrored } from 'libs/design-kit/mirrored';
import { SwitchingView } from 'platform/switchingView';
import { Colors, rem } from 'src/shared/design';
import { Painted, type Paint } from 'src/shared/ui/Painted';
import { DashboardCardKind as Kind } from '../../../constants/DashboardCardKind';
import { cardSpacing } from '../HomeCard';
import type { Fold } from './foldDeck';

const UNFOLDING_TIME = 300;
/** The colours that the cards' own pictures show at their lower edge, from the start of the lines to their end. */
const GROUNDS: Partial<Record<string, Paint>> = {
  [Kind.earn_more_roziv]: ['#1B0B3D', '#512343', '#632A44'],
  [Kind.grow_promo]: ['#0F0730', '#4C114A', '#981C6A'],
  [Kind.hero]: ['#230C3B', '#9B0D4D'],
  [Kind.learn_promo]: ['#100731', '#481E5C', '#7C3887'],
  [Kind.minting_rate]: ['#1A0838', '#3F0B4E', '#6B0D55'],
  [Kind.reward_promo]: ['#100731', '#481E5C', '#7C3887'],
  [Kind.topic_promo]: ['#140831', '#191A56', '#203A98'],
  [Kind.trade]: ['#130730', '#1B215B', '#284BA2'],
  [Kind.vote_main]: ['#140934', '#3D0A3E', '#8D0B55'],
};
const PLAIN_GROUND: Paint = ['#170A38', '#2B0B5C'];
/** What darkens a card by its place in the deck: the further behind, the darker. */
const SHADES = [undefined, 'rgba(10, 5, 28, 0.15)', 'rgba(10, 5, 28, 0.45)'];

interface Props extends Fold {
  kind: string;
  index: number;
  isUnfolded: Readonly<SharedValue<boolean>>;
  onHeight: (kind: string, height: number) => void;
  children: ReactNode;
}

/** A card keeps its place in the layout and is only moved, so that the list is as long folded as unfolded. */
export const ListItem = memo(function ListItem(props: Props) {
  const { kind, index, isUnfolded, translateY, scale, isVisible, onHeight, children } = props;
  const unfolding = { isOn: isUnfolded, onTime: UNFOLDING_TIME };

  return (
    <SwitchingView
      {...unfolding}
      off={{ translateY, scale, opacity: isVisible ? 1 : 0 }}
      onLayout={({ nativeEvent }) => onHeight(kind, nativeEvent.layout.height)}
      style={{ zIndex: -index }}
      testID={`homeCard-${kind}`}
    >
      {children}
      {/* A card that lies behind another shows only its edge: half a button would look cut off. */}
      {scale < 1 && isVisible && (
        <SwitchingView {...unfolding} off={{ opacity: 1 }} on={{ opacity: 0 }} style={styles.back}>
          <Painted paint={GROUNDS[kind] ?? PLAIN_GROUND} style={[StyleSheet.absoluteFill, mirrored]} />
          <View style={[styles.rim, { backgroundColor: SHADES[index] }]} />
        </SwitchingView>
      )}
    </SwitchingView>
  );
});

const styles = StyleSheet.create({
  back: {
    ...StyleSheet.absoluteFill,
    ...cardSpacing,
    borderRadius: rem(16),
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  // The rim lies on the ground, not around it, where the card's own picture would shine through.
  rim: {
    ...StyleSheet.absoluteFill,
    borderRadius: rem(16),
    borderWidth: 1,
    borderColor: Colors.white10,
  },
});
