import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Path, type SvgProps } from 'react-native-svg';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { glyphs } from 'libs/design-kit/icons/glyphs';
import { Colors, Icon, IconFilling, IconType, TextStyles, rem } from 'src/shared/design';
import { rewardsScreen } from 'src/shared/testIds';
import { Painted } from 'src/shared/ui/Painted';
import { goldGradient, greenGlow, greenGradient } from 'src/shared/ui/ProgressBar/types';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';
import { MAX_GROWTH } from '../../shared/CardFrame';

export enum RewardCardTagIcon {
  NONE,
  CIRCLE_GREEN,
  CIRCLE_GOLD,
  STAR,
  ALARM,
}

interface Props {
  icon: RewardCardTagIcon;
  text: string;
  isPink?: boolean;
}

const AlarmIcon = (props: SvgProps) => (
  <ScalableSvg size={[16, 16]} {...props}>
    <Path d={glyphs.alarmChecked.at(-1)} fill="#FF0D75" transform="scale(0.0625)" />
  </ScalableSvg>
);

function renderIcon(icon: RewardCardTagIcon): ReactNode {
  switch (icon) {
    case RewardCardTagIcon.CIRCLE_GREEN:
      return <Painted paint={greenGradient} style={[styles.dot, greenGlow]} />;
    case RewardCardTagIcon.CIRCLE_GOLD:
      return <Painted paint={goldGradient} style={[styles.dot, greenGlow]} />;
    case RewardCardTagIcon.STAR:
      return <Icon type={IconType.STAR} filling={IconFilling.FILLED} color={Colors.pink} />;
    case RewardCardTagIcon.ALARM:
      return <AlarmIcon testID={rewardsScreen.iconAlarm} />;
    default:
      return null;
  }
}

export const RewardCardTag = ({ icon, text, isPink = false }: Props) => (
  <View
    style={[styles.tag, { backgroundColor: isPink ? Colors.pink : Colors.white10 }]}
    testID={rewardsScreen.rewardCardTagRoot}
  >
    {renderIcon(icon)}
    <FittedLine
      as={TextStyles.CalloutL}
      maxFontSizeMultiplier={MAX_GROWTH}
      style={styles.text}
      testID={rewardsScreen.rewardCardTagTitle}
    >
      {text}
    </FittedLine>
  </View>
);

const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: rem(8),
    maxWidth: '100%',
    paddingVertical: rem(9),
    paddingHorizontal: rem(12),
    borderRadius: rem(12),
  },
  text: { flexShrink: 1 },
  dot: { width: rem(10), height: rem(10), borderRadius: rem(5) },
});
