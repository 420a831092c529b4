/*
 * Draws a course as a pressable card: texts on the start side, the picture laid against the end
 * side, and a row of steps that mirrors the number of stages. The only state is the picture's
 * aspect ratio, which is unknown until the image loads and then stays as first measured. A press
 * does nothing here but call the handler passed in by the parent.
 */
import { Fragment, useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { mirrored } from 'libs/design-kit/mirrored';
import { LinearGradient } from 'platform/gradient';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { imageSize } from 'src/shared/ui/FastImage/imageSize';
import { PressableScale } from 'src/shared/ui/PressableScale';
import { chunk } from 'src/shared/ui/chunk';
import type { Course } from '../../../hooks/useLearnContent';
import { BookIcon, HexagonIcon, LockIcon } from './stageIcons';

const messages = {
  profit: {
    id: 'Learn.components.Learn.Lessons.CourseCard.profit',
    defaultMessage: 'EARN <Value>{roziv}{value, number, ::.##}</Value>',
  },
};

/** A course that is announced. */
export function CourseCard({ course, onPress }: { course: Course; onPress: () => void }) {
  // Undefined until the first load, and the picture is drawn as a square meanwhile. Its height
  // comes from the card, since it is pinned to top and bottom, so this ratio alone decides how
  // wide it gets.
  const [aspectRatio, setAspectRatio] = useState<number>();
  return (
    <PressableScale delayAnimation onPress={onPress} style={styles.card}>
      <LinearGradient colors={[Colors.white10, Colors.white5]} style={StyleSheet.absoluteFill} />
      <FastImage
        source={{ uri: course.image }}
        aria-hidden
        onLoad={(event) => {
          // Only the first load sets the ratio, because ?? keeps a value that is already there. A
          // picture of 640 by 360 gives 1.777…, stored as 1.78. Were each load to set it, the
          // changed ratio would resize the view and could set off another load.
          const { width, height } = imageSize(event);
          // With each new size of the view an iPhone loads the picture anew, and rounds its sides in another way.
          setAspectRatio((known) => known ?? Math.round((width / height) * 100) / 100);
        }}
        style={[styles.picture, { aspectRatio: aspectRatio ?? 1, transform: mirrored?.transform }]}
      />
      <View style={styles.texts}>
        <TextStyles.TitleS>{course.title}</TextStyles.TitleS>
        <TextStyles.BodyS style={styles.description}>{course.description}</TextStyles.BodyS>
        <View style={styles.stages}>
          {Array.from({ length: course.stages }, (_, index) => (
            <Fragment key={index}>
              {index > 0 && <View style={styles.divider} />}
              <View style={styles.stage}>
                <HexagonIcon isActive={index === 0} />
                <View style={styles.glyph}>{index === 0 ? <BookIcon /> : <LockIcon />}</View>
              </View>
            </Fragment>
          ))}
        </View>
        <TextStyles.Footnote>
          <FormattedMessage
            {...messages.profit}
            values={{ value: course.roziv_amount_to_reward, Value: chunk(TextStyles.CalloutL) }}
          />
        </TextStyles.Footnote>
      </View>
    </PressableScale>
  );
}

/**
 * The texts take 72% of the width and are in the flow, so they set the card's height, while the
 * absolutely placed picture adapts to it. The glyph is absolute too, which lets the centring of
 * its stage put it in the middle of the hexagon.
 */
const styles = StyleSheet.create({
  card: { borderWidth: 1, borderColor: Colors.white10, borderRadius: rem(16), overflow: 'hidden' },
  picture: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    end: 0,
  },
  texts: { alignItems: 'flex-start', gap: rem(8), width: '72%', padding: rem(16) },
  description: { color: Colors.white80 },
  stages: { flexDirection: 'row', alignItems: 'center', gap: rem(3) },
  divider: { width: rem(8), height: rem(2), borderRadius: rem(1), backgroundColor: Colors.white30 },
  stage: { alignItems: 'center', justifyContent: 'center' },
  glyph: { position: 'absolute' },
});
