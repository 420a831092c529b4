/*
 * Centres a picture, a heading and a verdict over a wide band of fog. The fog is positioned
 * absolutely and comes first, so it takes no room in the column and lies behind the rest.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import fog from 'assets/images/learn/fog.webp';
import token from 'assets/images/learn/token.webp';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { quizSummary } from 'src/shared/testIds';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';

interface Props {
  title: ReactNode;
  /** How the quiz went. */
  verdict: ReactNode;
  /** How large the token's picture is, in design units. */
  size: number;
}

/**
 * The margins cancel what the picture has beyond 200 units, so it takes 200 of height whatever its
 * size. At 400 each margin is (200 - 400) / 2 = -100, and the light spills over its neighbours; at
 * 200 the margins are 0.
 */
export const QuizHeader = ({ title, verdict, size }: Props) => (
  <View style={styles.block}>
    <FastImage source={fog} aria-hidden style={styles.fog} />
    <FastImage
      source={token}
      aria-hidden
      resizeMode="contain"
      // The token's light may reach over the texts and the screen's edges.
      style={{ width: rem(size), height: rem(size), marginVertical: rem(200 - size) / 2 }}
    />
    <TextStyles.TitleL role="heading" style={styles.centred} testID={quizSummary.header}>
      {title}
    </TextStyles.TitleL>
    <TextStyles.BodyM style={[styles.centred, styles.verdict]} testID={quizSummary.noPayment}>
      {verdict}
    </TextStyles.BodyM>
  </View>
);

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: rem(4) },
  fog: { position: 'absolute', top: rem(-40), left: '-15%', width: '130%', height: rem(320) },
  centred: { textAlign: 'center' },
  verdict: { color: Colors.white80 },
});
