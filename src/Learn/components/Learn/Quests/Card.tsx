/*
 * Draws a quest as a card with picture, heading, texts and a bottom row, and opens the quest by
 * its id when pressed. The bottom row pairs a status pill, chosen from the recorded progress, with
 * the box for the reward. Card widths are worked out in a hook that the list of quests uses too,
 * so that the card's size and the list's scroll steps agree.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useFrameSize } from 'platform/frame';
import { LinearGradient } from 'platform/gradient';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { PressableScale } from 'src/shared/ui/PressableScale';
import { QuestStatus } from '../../../store/questRules';
import type { QuestContainer } from '../../../store/records';
import { Heading } from '../../Quest/Heading';
import { Action } from './Action';
import { Available } from './Status/Available';
import { Completed } from './Status/Completed';
import { Expired } from './Status/Expired';
import { Progress } from './Status/Progress';

/** The width of a card that stands alone, and of one beside which the next shows. */
export function useCardWidths() {
  // With rem at one to one, a frame of 375 gives 355 for the full width and 303 for the small one.
  // The 20 taken off matches the padding of 10 on either side in the quests list.
  const full = Math.round(useFrameSize().width - rem(20));
  return { full, small: full - rem(52) };
}

interface Props {
  container: QuestContainer;
  /**
   * Picks the full width and also adds a bottom margin, for cards that stand below one another.
   */
  isFullSize?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * The passed style comes last, so a list can override the card's own margin, as the horizontal row
 * does.
 */
export function Card({ container, isFullSize = false, style }: Props) {
  const { id, kind, title, info, image } = container.quest;
  const { navigate } = useAppNavigation();
  const { full, small } = useCardWidths();
  const open = () => navigate('QuestNavigator', { screen: 'Quest', params: { id } });
  return (
    <PressableScale
      delayAnimation
      onPress={open}
      style={[styles.card, { width: isFullSize ? full : small }, isFullSize && styles.apart, style]}
      testID={`quest-${title}`}
    >
      <LinearGradient
        colors={['rgba(236, 229, 244, 0.1)', 'rgba(230, 222, 239, 0.2)']}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={StyleSheet.absoluteFill}
      />
      <FastImage source={{ uri: image }} aria-hidden style={styles.picture} />
      <View style={styles.texts}>
        <Heading kind={kind} />
        <TextStyles.TitleS numberOfLines={1} maxFontSizeMultiplier={1.2}>
          {title}
        </TextStyles.TitleS>
        <TextStyles.BodyS numberOfLines={2} maxFontSizeMultiplier={1.1} style={styles.info}>
          {info}
        </TextStyles.BodyS>
        <View style={styles.row}>
          <Status container={container} />
          <Action container={container} />
        </View>
      </View>
    </PressableScale>
  );
}

function Status({ container }: { container: QuestContainer }) {
  // A quest without progress, or in a state not named here, falls to the default and is shown as
  // available. Progress may still draw the expired pill itself, once the time of an active quest
  // is up.
  switch (container.progress?.state) {
    case QuestStatus.ACTIVE:
      return <Progress container={container} />;
    case QuestStatus.FAILED:
      return <Expired />;
    case QuestStatus.COMPLETED:
      return <Completed container={container} />;
    default:
      return <Available />;
  }
}

/**
 * The description keeps room for two lines of 19.6, or 39.2 in all, even if it fills only one.
 * With the title held to one line, cards side by side keep their bottom rows level.
 */
const styles = StyleSheet.create({
  card: { borderWidth: 1, borderColor: Colors.white10, borderRadius: rem(16), overflow: 'hidden' },
  apart: { marginBottom: rem(12) },
  picture: { width: '100%', height: rem(130) },
  texts: { gap: rem(4), padding: rem(16) },
  info: { minHeight: 2 * rem(19.6), color: Colors.white80 },
  row: {
    flexDirection: 'row',
    // Where both don't fit side by side, what is offered goes below.
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: rem(8),
    marginTop: rem(8),
  },
});
