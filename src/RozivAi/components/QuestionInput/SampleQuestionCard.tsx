/*
 * Draws one suggested question as a pressable card: category on top, up to four lines of text, an
 * arrow at the bottom. Its width follows from the frame's, so that a row of such cards shows one
 * whole and part of the next. A press is first recorded as an event and then handed to the parent
 * with the question's text.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import glow from 'assets/images/rozivAi/glow.webp';
import { useFrameSize } from 'platform/frame';
import { LinearGradient } from 'platform/gradient';
import { analytics } from 'src/shared/analytics/analytics';
import { Colors, Icon, IconType, TextStyles, rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { PressableScale } from 'src/shared/ui/PressableScale';
import { RozivAiEvent, asParameter } from '../../events';
import type { AiSampleQuestion } from '../../store/rozivAiApi';
import { ForwardIcon } from '../ForwardIcon';
import { getQuestionCategoryConfig } from './QuestionCategoryConfig';

/** How many of them stand side by side: the last is cut, as a hint at the others. */
const IN_VIEW = 1.7;

interface Props {
  sampleQuestion: AiSampleQuestion;
  onCardPress: (text: string) => void;
}

export function SampleQuestionCard({ sampleQuestion: { text, category }, onCardPress }: Props) {
  const config = getQuestionCategoryConfig(category);
  // The 28 is the row's padding of 16 and one gap of 12, set in `SampleQuestionCards`; change them
  // together. If `rem` left numbers as they are, a frame of 390 would give (390 - 28) / 1.7, about
  // 213: 16 + 213 + 12 leaves 149, or 0.7 of a card.
  const side = (useFrameSize().width - rem(28)) / IN_VIEW;
  // The event carries a shortened text, while `onCardPress` gets the whole one.
  const press = () => {
    analytics.trackEvent(RozivAiEvent.PREVIEW_QUESTION_CLICKED, asParameter(text));
    onCardPress(text);
  };
  return (
    <PressableScale
      weight="light"
      delayAnimation
      role="button"
      onPress={press}
      style={[styles.card, { width: side, minHeight: side }]}
    >
      <LinearGradient
        colors={['rgba(255, 13, 117, 0.28)', 'rgba(122, 44, 255, 0.28)']}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={StyleSheet.absoluteFill}
      />
      <FastImage source={glow} aria-hidden style={styles.glow} />
      <View style={styles.category}>
        <Icon type={config.icon} color={Colors.white60} />
        <TextStyles.CalloutM style={styles.faint}>
          <FormattedMessage {...config.text} />
        </TextStyles.CalloutM>
      </View>
      <TextStyles.CalloutL numberOfLines={4} style={styles.text}>
        {text}
      </TextStyles.CalloutL>
      <View style={styles.arrow}>
        <ForwardIcon type={IconType.CHEVERON_RIGHT} />
      </View>
    </PressableScale>
  );
}

/**
 * `minHeight` equals the width, so a card starts as a square and grows with large letters. The
 * growing text takes up spare height and keeps the arrow at the bottom. The glow hangs over the
 * top and end edges by its negative offsets, and `overflow: 'hidden'` cuts it to the rounded
 * corner.
 */
const styles = StyleSheet.create({
  card: {
    gap: rem(8),
    padding: rem(14),
    borderRadius: rem(20),
    borderWidth: 1,
    borderColor: 'rgba(255, 87, 160, 0.5)',
    overflow: 'hidden',
  },
  glow: { position: 'absolute', top: -rem(36), end: -rem(30), width: rem(104), height: rem(98) },
  category: { flexDirection: 'row', alignItems: 'center', gap: rem(6) },
  faint: { color: Colors.white60 },
  text: { flexGrow: 1 },
  arrow: {
    alignSelf: 'flex-end',
    alignItems: 'center',
    justifyContent: 'center',
    width: rem(32),
    height: rem(32),
    borderRadius: rem(10),
    backgroundColor: Colors.white10,
  },
});
