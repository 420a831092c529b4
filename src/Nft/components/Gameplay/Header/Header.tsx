import { memo, type ReactElement, type Ref } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type ViewProps } from 'react-native';
import Animated from 'react-native-reanimated';
import headerGlow from 'assets/images/hero/run/gameplay_header_glow.webp';
import { FlashingView } from 'platform/flash';
import { withDevMenu } from 'src/DevMenu/withDevMenu';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { leftToRight } from 'src/shared/ui/leftToRight';
import { useFlashFor, useGameInput } from '../../../hooks/useGameInput';
import { useGameResult } from '../../../hooks/useGameResult';
import { HitResult } from '../../../model/steps';
import type { BattlePlayer } from '../../../store/records';
import { StepBoostIcon } from '../../icons';
import { useFade } from '../useFade';
import { GameplayHeaderBackground, GameplayHeaderPowerBackground, ScoreUpIcon } from './backgrounds';
import { ProgressBar } from './ProgressBar';

const messages = {
  power: {
    id: 'Nft.components.Gameplay.Header.Header.power',
    defaultMessage: '{power, number, ::.##}',
  },
  scoreTitle: { id: 'Nft.components.Gameplay.Header.Header.scoreTitle', defaultMessage: 'Total Score' },
  score: {
    id: 'Nft.components.Gameplay.Header.Header.score',
    defaultMessage: '{score, number, ::.##}',
  },
  lastScore: {
    id: 'Nft.components.Gameplay.Header.Header.lastScore',
    defaultMessage: '+{steps, number, ::.##}',
  },
};

interface Props extends Pick<ViewProps, 'style' | 'onLayout'> {
  player: Pick<BattlePlayer, 'nft'>;
  /** The figures go at once, their panel with the road. */
  isOver?: boolean;
  ref?: Ref<View>;
}

/** The figures of a run, above its road. */
export const Header = ({ player, isOver = false, style, ...props }: Props) =>
  withGameDevMenu(
    <View {...props} style={style}>
      <Animated.View style={[styles.panel, useFade(!isOver, isOver)]}>
        <GameplayHeaderBackground />
      </Animated.View>
      <View style={[styles.figures, isOver && styles.gone]}>
        <Power power={player.nft.step_boost} />
        <Figures />
      </View>
    </View>,
  );

const withGameDevMenu = (content: ReactElement) => withDevMenu(content, 'GameDevMenu');

const Power = memo(function Power({ power }: { power: number }) {
  return (
    <View style={styles.power}>
      <GameplayHeaderPowerBackground style={StyleSheet.absoluteFill} />
      <FastImage source={headerGlow} resizeMode="contain" style={styles.glow} />
      <StepBoostIcon size={16} />
      <TextStyles.CalloutL allowFontScaling={false} style={styles.powerText}>
        <FormattedMessage {...messages.power} values={{ power }} />
      </TextStyles.CalloutL>
    </View>
  );
});

/** All that changes during a run. */
function Figures() {
  const { score = 0, progress = 0 } = useGameResult() ?? {};
  return (
    <>
      <View style={styles.score}>
        <TextStyles.FootnoteCaps allowFontScaling={false} style={styles.scoreTitle}>
          <FormattedMessage {...messages.scoreTitle} />
        </TextStyles.FootnoteCaps>
        <View style={leftToRight}>
          <TextStyles.TitleM allowFontScaling={false} style={styles.scoreText} testID="gameplayScore">
            <FormattedMessage {...messages.score} values={{ score }} />
          </TextStyles.TitleM>
          <View style={styles.scoreEnd}>
            <LastScore />
          </View>
        </View>
      </View>
      <View style={styles.progress}>
        <ProgressBar progress={progress} />
      </View>
    </>
  );
}

const FADE = { hold: 0, fade: 1000 };

/** The points of the last taps, beside the score. */
function LastScore() {
  const input = useGameInput();
  const last = useFlashFor(input?.score ? input : undefined, FADE);
  const color = input?.hitResult === HitResult.perfect ? '#4DDED5' : '#F6CD1B';
  return (
    <FlashingView isHidden flash={last?.flash} style={styles.lastScore}>
      <ScoreUpIcon color={color} />
      <TextStyles.CalloutM allowFontScaling={false} numberOfLines={1} style={{ color }}>
        <FormattedMessage {...messages.lastScore} values={{ steps: last?.shown.score ?? 0 }} />
      </TextStyles.CalloutM>
    </FlashingView>
  );
}

const styles = StyleSheet.create({
  figures: { alignItems: 'center' },
  gone: { opacity: 0 },
  panel: { position: 'absolute', top: 0, left: 0, right: 0, bottom: rem(6) },
  power: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(4),
    height: rem(30),
  },
  glow: { position: 'absolute', width: rem(100), height: rem(30) },
  powerText: { color: '#4DDED5', textShadowColor: 'rgba(77, 222, 213, 0.6)', textShadowRadius: 3.6 },
  score: { alignItems: 'center', gap: rem(4), marginTop: rem(12) },
  scoreTitle: { color: Colors.white60 },
  scoreText: {
    ...TextStyles.HeroFont,
    color: Colors.white,
    fontSize: rem(24),
    lineHeight: rem(24),
    letterSpacing: rem(2),
  },
  // The place of what follows the score. Phones would take a share of the score's width as one of the screen's.
  scoreEnd: { position: 'absolute', top: 0, bottom: 0, right: 0, width: 0 },
  lastScore: {
    position: 'absolute',
    bottom: rem(2),
    left: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(2),
    marginLeft: rem(11),
  },
  progress: { width: '73.5%', height: rem(12), marginTop: rem(20) },
});
