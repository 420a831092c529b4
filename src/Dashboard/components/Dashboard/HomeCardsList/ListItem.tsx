import { memo, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { SwitchingView } from 'platform/switchingView';
import { rem } from 'src/shared/design';
import { cardSpacing } from '../HomeCard';
import type { Fold } from './foldDeck';

const UNFOLDING_TIME = 300;

interface Props extends Fold {
  kind: string;
  index: number;
  isUnfolded: Readonly<SharedValue<boolean>>;
  onHeight: (kind: string, height: number) => void;
  children: ReactNode;
}

/** It keeps its place in the layout and is only moved, so that the list is as long folded as unfolded. */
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
      {/* A card that lies behind another is in its shade. */}
      {scale < 1 && isVisible && (
        <SwitchingView
          {...unfolding}
          off={{ opacity: 0.3 + 0.25 * index }}
          on={{ opacity: 0 }}
          style={styles.shade}
        />
      )}
    </SwitchingView>
  );
});

const styles = StyleSheet.create({
  shade: {
    ...StyleSheet.absoluteFill,
    ...cardSpacing,
    borderRadius: rem(16),
    backgroundColor: '#2A0F58',
    pointerEvents: 'none',
  },
});
