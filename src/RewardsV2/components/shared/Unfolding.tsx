import type { ReactNode } from 'react';
import { View } from 'react-native';
import { clipped } from 'platform/clipping';
import { FoldingView } from 'platform/folding';
import { rem } from 'src/shared/design';
import { usePromoAnimationContext } from './PromoAnimationContext';

export const TAB_BAR_HEIGHT = rem(60);
export const PILLS_HEIGHT = rem(60);

interface Props {
  height: number;
  /** The heights of those below it that unfold too. */
  heightBelow?: number;
  children: ReactNode;
}

/**
 * A bar that the open promo hides, and that grows to its height as the promo folds. It only seems to grow, since a
 * new height would have the list below laid out and painted in every frame: the promo holds the list higher by the
 * bar's height, and the bar slides under the list's edge.
 */
export function Unfolding(props: Props) {
  if (usePromoAnimationContext().hasPromo) return <SlidingBar {...props} />;
  return <View style={[clipped, { height: props.height }]}>{props.children}</View>;
}

function SlidingBar({ height, heightBelow = 0, children }: Props) {
  const { animationSharedValue: openness } = usePromoAnimationContext();
  return (
    <FoldingView openness={openness} open={{ translateY: heightBelow }} style={[clipped, { height }]}>
      <FoldingView openness={openness} open={{ opacity: 0, translateY: height }}>
        {children}
      </FoldingView>
    </FoldingView>
  );
}
