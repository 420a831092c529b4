/*
 * Shows the current level, the next one and a bar with the completed battles between them.
 * Everything hangs on next_level: it supplies the next number, the bar's fill and the progress
 * text, and without it nothing is drawn. The bar takes its fill as a Reanimated shared value,
 * whereas the text below reads the plain numbers from the record.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { mirrored } from 'libs/design-kit/mirrored';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { heroScreen } from 'src/shared/testIds';
import { chunk } from 'src/shared/ui/chunk';
import { nftParamNames } from '../../constants';
import type { Legs } from '../../store/records';
import { getLevelFraction } from '../../store/levels';
import { LevelProgressBar } from '../Battle/RozivNftBattleList/V2/LevelProgressBar';
import { Card } from '../Card';
import { LevelArrow, NftBattleIcon } from '../icons';
import { PlateHeader } from '../PlateHeader';

/**
 * With progress 3 and threshold 10 this reads 3/10 Completed Battles, with the 3 emphasised. The
 * bold tag must match the key under which the renderer is passed in the values.
 */
const messages = {
  title: { id: 'Nft.components.LegsInfo.LegsInfoLevel.title', defaultMessage: 'Level' },
  progressText: {
    id: 'Nft.components.LegsInfo.LegsInfoLevel.progressText',
    defaultMessage: '<bold>{progress}</bold>/{max} Completed Battles',
  },
};

/** How far the legs are on their way to the next level. */
export function LegsInfoLevel({ legs, style }: { legs: Legs; style?: StyleProp<ViewStyle> }) {
  const next = legs.next_level;
  // Created ahead of the early return because hooks may not be skipped between renders. The 0
  // merely satisfies the hook when there is no next level, as no bar is shown then.
  const fill = useSharedValue(next ? getLevelFraction(next) : 0);
  // Legs without a next level have nothing to progress towards, so the whole card is left out.
  if (!next) return null;
  return (
    <Card style={style}>
      <PlateHeader>
        <FormattedMessage {...messages.title} />
      </PlateHeader>
      <View style={styles.levels}>
        <Level level={legs.level} testID={heroScreen.legsInfoLevelText} />
        <View style={styles.arrow}>
          <LevelArrow style={mirrored} testID={heroScreen.levelArrow} />
        </View>
        <Level level={next.number} isDim testID={heroScreen.nextLevelText} />
      </View>
      <LevelProgressBar value={fill} style={styles.bar} />
      <View style={styles.footer}>
        <NftBattleIcon size={14} testID={heroScreen.nftBattleIcon} />
        <TextStyles.Footnote style={styles.dim} testID={heroScreen.completedText}>
          <FormattedMessage
            {...messages.progressText}
            values={{ progress: next.progress, max: next.threshold, bold }}
          />
        </TextStyles.Footnote>
      </View>
    </Card>
  );
}

/**
 * Used for both ends of the arrow; the dimmed variant only changes the colour, so the two levels
 * keep the same size and line height. Font scaling is off, which keeps the row's proportions
 * fixed.
 */
const Level = ({ level, isDim = false, testID }: { level: number; isDim?: boolean; testID: string }) => (
  <Text allowFontScaling={false} style={[styles.level, isDim && styles.nextLevel]} testID={testID}>
    <FormattedMessage {...nftParamNames.level} values={{ level }} />
  </Text>
);

/**
 * The arrow's box takes the width left between the levels, aligns the drawing to its end and clips
 * what does not fit.
 */
const styles = StyleSheet.create({
  levels: { flexDirection: 'row', alignItems: 'center', gap: rem(12), padding: rem(16) },
  level: { ...TextStyles.HeroFont, color: Colors.white, fontSize: rem(16), lineHeight: rem(22.4) },
  nextLevel: { color: Colors.white30 },
  arrow: { flex: 1, alignItems: 'flex-end', overflow: 'hidden' },
  bar: { marginHorizontal: rem(16), marginBottom: rem(16) },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(6),
    paddingVertical: rem(8),
    backgroundColor: Colors.white5,
  },
  dim: { color: Colors.white60 },
});

/**
 * Built once for the module instead of on each render. It may stand below the component because it
 * is read only when the component renders, after the module has finished loading.
 */
const bold = chunk(TextStyles.CalloutM);
