import { memo, useEffect } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import type { SvgProps } from 'react-native-svg';
import { LinearGradient } from 'platform/gradient';
import { falling } from '../../shared/looks';
import type { Jar } from '../../../model/records';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { GradientCircularProgress } from 'src/shared/ui/GradientCircularProgress';
import { StrokedIcon } from 'src/shared/ui/StrokedIcon';

const messages = {
  progress: {
    id: 'Grow.components.Product.Jar.Progress.progress',
    defaultMessage: '{progress, number, ::.}%',
  },
};

/** A ring that closes with the term, and then a tick. */
export function Progress({ jar, progress }: { jar: Jar; progress: number }) {
  // A step too small to see would animate the ring each second for nothing.
  if (progress < 1) return <Ring percent={Math.floor(progress * 1000) / 10} />;
  return (
    <LinearGradient colors={jar.state === 'closed' ? GREY : GREEN} {...falling} style={styles.disc}>
      <TickIcon />
    </LinearGradient>
  );
}

const Ring = memo(function Ring({ percent }: { percent: number }) {
  const shown = useSharedValue(0);
  useEffect(() => shown.set(withTiming(percent)), [percent, shown]);
  return (
    <View style={styles.ring}>
      <GradientCircularProgress
        progress={shown}
        radius={rem(24) + 3}
        strokeWidth={rem(5)}
        rotation={-90}
        withSnail={false}
        startColor="#B81FFF"
        endColor="#FF2969"
        style={styles.arc}
      />
      <TextStyles.CalloutM allowFontScaling={false}>
        <FormattedMessage {...messages.progress} values={{ progress: percent }} />
      </TextStyles.CalloutM>
    </View>
  );
});

const TickIcon = (props: SvgProps) => (
  <StrokedIcon size={[18, 14]} path="M2 7.4L6.6 12L16 2" strokeWidth={4} {...props} />
);

const GREEN = ['#44DB5E', '#007013'] as const;
const GREY = [Colors.white10, Colors.white30] as const;

const round = (size: number) =>
  ({
    width: size,
    height: size,
    borderRadius: size / 2,
    alignItems: 'center',
    justifyContent: 'center',
  }) as const;

const styles = StyleSheet.create({
  disc: { ...round(rem(40)), margin: rem(4) },
  ring: { ...round(rem(48)), borderWidth: 3, borderColor: Colors.white10 },
  arc: { position: 'absolute' },
});
