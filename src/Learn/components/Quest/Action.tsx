/*
 * Shows the bar with the one button that suits the state of a quest: start it, or check its
 * progress. The state comes from the container through the quest rules, and the work is left to
 * the two callbacks.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LinearGradient } from 'platform/gradient';
import { Button, Colors, rem } from 'src/shared/design';
import { BackgroundImage } from 'src/shared/ui/Background/BackgroundImages';
import { isQuestInProgress, isQuestNotStarted } from '../../store/questRules';
import type { QuestContainer } from '../../store/records';

const messages = {
  start: { id: 'Learn.components.Quest.Action.start', defaultMessage: 'Start quest' },
  check: { id: 'Learn.components.Quest.Action.check', defaultMessage: 'Check progress' },
  loading: { id: 'Learn.components.Quest.Action.loading', defaultMessage: 'Loading' },
};

interface Props {
  container: QuestContainer;
  isLoading?: boolean;
  onStart: () => void;
  onCheckProgress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The one thing to do with a quest, below it. */
export function Action({ container, isLoading = false, onStart, onCheckProgress, style }: Props) {
  const { bottom } = useSafeAreaInsets();
  // The state decides before isLoading does. A quest not started or in progress keeps its own text
  // and callback while loading. In any other state the loading button appears only while isLoading
  // is true, and its press does nothing. Otherwise action is false.
  const action = isQuestNotStarted(container)
    ? { text: messages.start, press: onStart }
    : isQuestInProgress(container)
      ? { text: messages.check, press: onCheckProgress }
      : isLoading && { text: messages.loading, press: () => undefined };
  // A false action renders nothing at all, neither the bar nor the fade above it.
  return (
    action && (
      <View style={style}>
        <LinearGradient colors={['rgba(10, 5, 28, 0)', Colors.darkPurple]} style={styles.fade} />
        <View style={[styles.bar, { paddingBottom: bottom + rem(16) }]}>
          <BackgroundImage />
          <Button loading={isLoading} onPress={action.press}>
            <FormattedMessage {...action.text} />
          </Button>
        </View>
      </View>
    )
  );
}

/**
 * The bar clips its background to the rounded corners. The fade therefore has to be its sibling,
 * as it lies wholly above the bar.
 */
const styles = StyleSheet.create({
  /** Keeps what scrolls behind the bar from ending at an edge. */
  fade: { position: 'absolute', bottom: '100%', width: '100%', height: rem(32), pointerEvents: 'none' },
  bar: {
    paddingTop: rem(16),
    paddingHorizontal: rem(16),
    borderTopLeftRadius: rem(16),
    borderTopRightRadius: rem(16),
    overflow: 'hidden',
  },
});
