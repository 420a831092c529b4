/*
 * Builds one fill component for each look and maps the looks to them. A single factory gives them
 * the same shape, so they differ just in paint, outer style and test id.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { mirrored } from 'libs/design-kit/mirrored';
import { Colors, rem } from 'src/shared/design';
import { rewardsScreen } from 'src/shared/testIds';
import { Painted, type Paint } from '../Painted';
import { ProgressBarType, greenGlow, greenGradient } from './types';

/**
 * Call this at module level: each call makes a new component type, and one made during a render
 * would be mounted anew each time. A value of 0.25 becomes a width of `25%` of the track.
 */
const createBar = (paint: Paint, look?: ViewStyle, testID?: string) =>
  function Bar({ value }: { value: number }) {
    return (
      <View style={[styles.fill, look, { width: `${value * 100}%` }]} testID={testID}>
        <Painted paint={paint} style={[styles.fill, mirrored]} />
      </View>
    );
  };

/**
 * A border lies inside the box, so in a track 10 high the paint keeps 10 - 2 * 3 = 4.
 */
const edge = (borderColor: string): ViewStyle => ({ borderWidth: rem(3), borderColor });

const DefaultBar = createBar(['#B81FFF', '#FF2969'], { boxShadow: '0 0 10px rgba(209, 35, 201, 0.75)' });
const GreenBar = createBar(greenGradient, greenGlow, rewardsScreen.greenBar);
const LightBar = createBar([Colors.white], edge(Colors.white30), rewardsScreen.lightBar);
const DarkBar = createBar([Colors.darkPurple60], edge(Colors.white10));
const GoldBar = createBar(['rgb(235, 212, 90)', 'rgb(223, 138, 57)'], greenGlow);
const PinkBar = createBar(['#FF0D75', '#FF57A0']);

/** The fill of each look. */
export const bars: Partial<Record<ProgressBarType, typeof DefaultBar>> = {
  [ProgressBarType.DEFAULT]: DefaultBar,
  [ProgressBarType.GREEN]: GreenBar,
  [ProgressBarType.LIGHT]: LightBar,
  [ProgressBarType.DARK]: DarkBar,
  [ProgressBarType.GOLD]: GoldBar,
  [ProgressBarType.PINK]: PinkBar,
};

const styles = StyleSheet.create({
  fill: { height: '100%', borderRadius: rem(5) },
});
