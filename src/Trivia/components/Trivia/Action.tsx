import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { loader18White } from 'assets/lottie/loader18White';
import { Animation } from 'platform/animation';
import { Colors, rem } from 'src/shared/design';
import { Swipeable } from 'src/shared/ui/Swipeable/Swipeable';
import { useTrivia } from '../../hooks/useTrivia';

const messages = {
  action: {
    id: 'Trivia.components.Trivia.Action.action',
    defaultMessage: 'Collect {roziv}{amount, number, ::.##}',
  },
};

interface Props {
  isLoading: boolean;
  onSwipe: () => void;
  /** Below 0 it lies below the screen's edge. */
  marginBottom: SharedValue<number>;
}

/** The panel on which a winner collects the prize. */
export function Action({ isLoading, onSwipe, marginBottom }: Props) {
  const { bottom } = useSafeAreaInsets();
  const { pool } = useTrivia();
  const place = useAnimatedStyle(() => ({ marginBottom: marginBottom.get() }));
  return (
    <Animated.View style={[styles.panel, { paddingBottom: bottom + rem(16) }, place]}>
      {isLoading ? (
        <View role="progressbar" style={styles.loading}>
          <Animation source={loader18White} autoPlay loop style={styles.loader} />
        </View>
      ) : (
        <Swipeable onSwipe={onSwipe}>
          <FormattedMessage {...messages.action} values={{ amount: Number(pool?.quiz.prize.human ?? 0) }} />
        </Swipeable>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  panel: {
    padding: rem(16),
    borderTopLeftRadius: rem(16),
    borderTopRightRadius: rem(16),
    backgroundColor: '#2A1440',
  },
  loading: {
    alignItems: 'center',
    justifyContent: 'center',
    height: rem(60),
    borderRadius: rem(12),
    backgroundColor: Colors.mediumPurple60,
  },
  loader: { width: rem(70), height: rem(30) },
});
