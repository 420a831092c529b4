/*
 * Draws a wrapping row of chips, one for each known engine that the feature flag lists. The logos
 * are vector paths drawn in code, and the caller passes in what stands beside the ChatGPT one.
 * `chips` pairs an engine's key with its logo and name, and `Engines` drops the pairs whose key
 * the flag lacks.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Circle, Path } from 'react-native-svg';
import { LinearGradient } from 'platform/gradient';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { GradientBorderedView } from 'src/shared/ui/GradientBorderedView';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';
import { useRozivAiFeature } from '../../flags';

/**
 * The top petal in a 22 by 22 box. Its tip ends at y 9.8, just short of the centre at 11, so six
 * copies turned about (11, 11) leave a small gap in the middle. Another box size needs a new path
 * and a new centre of rotation.
 */
const petal = 'M11 2.5C13.8 2.5 15.6 4.6 15.4 7.2L11 9.8 6.6 7.2C6.4 4.6 8.2 2.5 11 2.5Z';

/** Six petals around a middle. */
const ChatGptLogo = () => (
  <ScalableSvg size={[22, 22]}>
    {[0, 60, 120, 180, 240, 300].map((angle) => (
      <Path
        key={angle}
        d={petal}
        fill="none"
        stroke={Colors.white}
        strokeWidth={1.4}
        transform={`rotate(${angle} 11 11)`}
      />
    ))}
  </ScalableSvg>
);

/** A loop that crosses itself. */
const MetaLogo = () => (
  <ScalableSvg size={[30, 20]}>
    <Path
      d="M3 13.5C3 8 5.6 4 8.8 4 13.6 4 16.2 16 21.2 16 24.4 16 27 12 27 7.5"
      fill="none"
      stroke="#4C8DFF"
      strokeWidth={3}
      strokeLinecap="round"
    />
    <Path
      d="M27 7.5C26.6 5.4 25 4 22.8 4 17 4 14.4 16 8 16 4.8 16 3 15 3 13.5"
      fill="none"
      stroke="#7FB2FF"
      strokeWidth={3}
      strokeLinecap="round"
    />
  </ScalableSvg>
);

const MetaWordMark = () => <TextStyles.CalloutL>Meta</TextStyles.CalloutL>;

/** A four-pointed star, beside its name. */
const GeminiLogo = () => (
  <>
    <ScalableSvg size={[22, 22]}>
      <Path d="M11 1Q12 10 21 11Q12 12 11 21Q10 12 1 11Q10 10 11 1Z" fill="#8FB8FF" />
      <Circle cx={11} cy={11} r={1.6} fill={Colors.white} />
    </ScalableSvg>
    <TextStyles.CalloutL>Gemini</TextStyles.CalloutL>
  </>
);

/**
 * The order of this list is the order on screen. Each key must be spelled as in the flag's list,
 * or its chip stays hidden.
 */
const chips = (chatGpt: ReactNode): [engine: string, logo: ReactNode][] => [
  [
    'chatgpt',
    <>
      <ChatGptLogo />
      <TextStyles.CalloutL>{chatGpt}</TextStyles.CalloutL>
    </>,
  ],
  [
    'llama',
    <>
      <MetaLogo />
      <MetaWordMark />
    </>,
  ],
  ['gemini', <GeminiLogo />],
];

/**
 * A faint fill under the logo; the first stop is the stronger one.
 */
const FILL = [Colors.white10, 'rgba(255, 255, 255, 0.02)'] as const;

/** The engines that answer, in this order whatever the server's. */
export function Engines({ chatGpt }: { chatGpt: ReactNode }) {
  // With `['gemini', 'chatgpt']` from the flag the row shows ChatGPT, then Gemini. A key that
  // `chips` doesn't know adds nothing, and an empty list leaves an empty row.
  const { availableEngines } = useRozivAiFeature();
  return (
    <View style={styles.row}>
      {chips(chatGpt).map(
        ([engine, logo]) =>
          availableEngines.includes(engine) && (
            <GradientBorderedView
              key={engine}
              colors={[Colors.white10, Colors.white60]}
              startPoint={{ x: 0, y: 1 }}
              endPoint={{ x: 1, y: 0 }}
              style={styles.chip}
            >
              <LinearGradient colors={FILL} style={StyleSheet.absoluteFill} />
              {logo}
            </GradientBorderedView>
          ),
      )}
    </View>
  );
}

/**
 * The chip's radius is half its least height, 22 to 44, which gives round ends. `overflow:
 * 'hidden'` cuts the absolutely placed fill to that shape.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: rem(8) },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(8),
    minHeight: rem(44),
    paddingHorizontal: rem(14),
    borderRadius: rem(22),
    borderWidth: 1,
    overflow: 'hidden',
  },
});
