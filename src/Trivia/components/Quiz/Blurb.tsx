import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import question from 'assets/images/trivia/question.webp';
import roziv from 'assets/images/trivia/roziv.webp';
import { LinearGradient } from 'platform/gradient';
import type { PictureProps } from 'platform/picture/types';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useOnLayout } from 'src/shared/hooks/useOnLayout';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import type { Id } from 'src/utils/ids';
import { useTrivia } from '../../hooks/useTrivia';
import { BorderPath } from '../shared/BorderPath';
import { GlowCard } from '../shared/GlowCard';

interface Props {
  questionId: Id;
  isCorrectAnswer: boolean;
}

/** Explains a question that was answered. */
export function Blurb({ questionId, isCorrectAnswer }: Props) {
  const { membership, questions, blurbs, isWinner } = useTrivia();
  const [{ width, height }, onLayout] = useOnLayout();
  const [room, onRoomLayout] = useOnLayout();
  const [textHeight, setTextHeight] = useState(0);
  const progress = membership?.quiz_progress?.question_index ?? 0;
  // After a right answer the user stands at the next question, but for the last one.
  const answered = questions[isCorrectAnswer && !isWinner ? progress - 1 : progress];
  const blurb = blurbs[questionId];
  if (!answered || !blurb) return null;

  return (
    <GlowCard style={styles.card} onLayout={onLayout}>
      {width > 0 && (
        <>
          <BorderPath frameWidth={width - 24} frameHeight={height} style={styles.frame} />
          <BorderPath
            frameWidth={width - 24}
            frameHeight={height}
            style={[styles.frame, { transform: [{ rotate: '180deg' }] }]}
          />
        </>
      )}
      <Sticker source={question} side={20} turn={-19} place={styles.topLeft} />
      <Sticker source={roziv} side={27} place={styles.topRight} />
      <Sticker source={roziv} side={27} place={styles.bottomLeft} />
      <Sticker source={question} side={20} turn={-19} place={styles.bottomRight} />
      <ScrollView
        nestedScrollEnabled
        onLayout={onRoomLayout}
        onContentSizeChange={(_, contentHeight) => setTextHeight(contentHeight)}
        contentContainerStyle={styles.text}
        style={styles.column}
      >
        <TextStyles.BodyM style={styles.question}>{answered.text}</TextStyles.BodyM>
        <TextStyles.TitleL role="heading">{blurb.title}</TextStyles.TitleL>
        <TextStyles.BodyS style={styles.description}>{blurb.description}</TextStyles.BodyS>
      </ScrollView>
      {textHeight > room.height && (
        <LinearGradient colors={['rgba(16, 4, 27, 0)', 'rgba(16, 4, 27, 0.8)']} style={styles.fade} />
      )}
    </GlowCard>
  );
}

interface StickerProps {
  source: PictureProps['source'];
  side: number;
  turn?: number;
  place: object;
}

const Sticker = ({ source, side, turn = 0, place }: StickerProps) => (
  <View aria-hidden style={[styles.sticker, place]}>
    <FastImage source={source} style={{ width: side, height: side, transform: [{ rotate: `${turn}deg` }] }} />
  </View>
);

const styles = StyleSheet.create({
  // In a round it stands between header and footer, and gives way on phones that have less room for it.
  card: { flexGrow: 1, flexShrink: 1, flexBasis: rem(496) },
  frame: { position: 'absolute', top: 0, left: 12, pointerEvents: 'none' },
  sticker: { position: 'absolute' },
  topLeft: { top: 16, left: 12 },
  topRight: { top: 16, right: 12 },
  bottomLeft: { bottom: 16, left: 12 },
  bottomRight: { bottom: 16, right: 12 },
  column: { position: 'absolute', top: 56, bottom: 56, start: 0, end: 0 },
  text: { paddingHorizontal: rem(24), paddingBottom: rem(60) },
  question: { marginBottom: rem(6), color: Colors.white80 },
  description: { marginTop: rem(16), color: Colors.white80 },
  fade: { position: 'absolute', bottom: 56, start: 1, end: 1, height: rem(60), pointerEvents: 'none' },
});
