import { memo, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { SwitchingView } from 'platform/switchingView';
import { Colors, rem } from 'src/shared/design';
import { cardSpacing } from '../HomeCard';
import type { Fold } from './foldDeck';

const UNFOLDING_TIME = 300;
/** By place in the deck: the further behind, the darker. */
const BACKS = [undefined, '#3A1670', '#260E50'];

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
      {/* Of a card that lies behind another only the edge shows: half a button would look cut off. */}
      {scale < 1 && isVisible && (
        <SwitchingView
          {...unfolding}
          off={{ opacity: 1 }}
          on={{ opacity: 0 }}
          style={[styles.back, { backgroundColor: BACKS[index] }]}
        />
      )}
    </SwitchingView>
  );
});

const styles = StyleSheet.create({
  back: {
    ...StyleSheet.absoluteFill,
    ...cardSpacing,
    borderRadius: rem(16),
    borderWidth: 1,
    borderColor: Colors.white10,
    pointerEvents: 'none',
  },
});
