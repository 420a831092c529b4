import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { leftMiddle, rightMiddle } from 'libs/design-kit/gradientEnds';
import { LinearGradient } from 'platform/gradient';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { nftParamNames } from '../../../constants';
import type { Legs } from '../../../store/records';
import { StepBoostIcon } from '../../icons';
import { GameplayNftBackground } from './backgrounds';

/** The legs that have played, with their Power. */
export const Nft = ({ nft: { url, step_boost } }: { nft: Legs }) => (
  <View style={styles.card}>
    <GameplayNftBackground style={StyleSheet.absoluteFill} />
    <View style={styles.content}>
      <FastImage source={{ uri: url }} resizeMode="contain" style={styles.picture} />
      <View style={styles.strip}>
        <LinearGradient
          colors={['rgba(0, 0, 0, 0)', 'rgba(75, 224, 215, 1)', 'rgba(0, 0, 0, 0)']}
          start={leftMiddle}
          end={rightMiddle}
          style={styles.line}
        />
        <StepBoostIcon size={32} />
        <View>
          <TextStyles.FootnoteCaps allowFontScaling={false} style={styles.label}>
            <FormattedMessage {...nftParamNames.power} />
          </TextStyles.FootnoteCaps>
          <TextStyles.BodyM allowFontScaling={false} style={styles.power}>
            <FormattedMessage {...nftParamNames.powerValue} values={{ max: step_boost }} />
          </TextStyles.BodyM>
        </View>
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { width: rem(200), height: rem(200) },
  content: { flex: 1, justifyContent: 'flex-end', margin: rem(1), borderRadius: rem(8), overflow: 'hidden' },
  // The strip would hide the feet.
  picture: { ...StyleSheet.absoluteFill, transform: [{ translateY: rem(-24) }] },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(8),
    padding: rem(6),
    backgroundColor: Colors.darkPurple,
  },
  line: { position: 'absolute', top: 0, left: 0, right: 0, height: rem(1) },
  label: { color: Colors.white60 },
  power: { color: 'rgba(77, 222, 213, 1)' },
});
