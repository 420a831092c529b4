import { StyleSheet, View, type ImageStyle, type StyleProp } from 'react-native';
import { Notched } from 'platform/notched';
import { rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { leftToRight } from 'src/shared/ui/leftToRight';

interface Props {
  tokenIcon?: string;
  chainIcon?: string;
  tokenRadius?: number;
  chainRadius?: number;
  /** The width of the ring that is cut out of the token around the badge. */
  clipSize?: number;
  /** How far the badge reaches beyond the token. */
  hOffset?: number;
  vOffset?: number;
}

/** A token's picture with the badge of its chain. Sizes are design units. @shared */
export function TokenLogo({
  tokenIcon,
  chainIcon,
  tokenRadius = 15,
  chainRadius = 8,
  clipSize = 2,
  hOffset = 4,
  vOffset = 2,
}: Props) {
  const [width, height] = [rem(2 * tokenRadius + hOffset), rem(2 * tokenRadius + vOffset)];
  const radius = rem(chainRadius);
  const notch = { x: width - radius, y: height - radius, radius: radius + rem(clipSize) };
  const token = <Disc uri={tokenIcon} radius={rem(tokenRadius)} />;
  return (
    <View aria-hidden style={[leftToRight, { width, height }]}>
      {chainIcon ? (
        <Notched size={rem(2 * tokenRadius)} notch={notch}>
          {token}
        </Notched>
      ) : (
        token
      )}
      <Disc uri={chainIcon} radius={radius} style={styles.badge} />
    </View>
  );
}

interface DiscProps {
  uri?: string;
  radius: number;
  style?: StyleProp<ImageStyle>;
}

const Disc = ({ uri, radius, style }: DiscProps) =>
  !!uri && (
    <FastImage
      source={{ uri }}
      style={[{ width: 2 * radius, height: 2 * radius, borderRadius: radius }, style]}
    />
  );

const styles = StyleSheet.create({ badge: { position: 'absolute', right: 0, bottom: 0 } });
