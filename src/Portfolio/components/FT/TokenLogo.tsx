import { useId } from 'react';
import { Circle, ClipPath, Defs, G, Image, Path } from 'react-native-svg';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';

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
  const [tokenClip, ringClip, chainClip] = [useId(), useId(), useId()];
  const [width, height] = [2 * tokenRadius + hOffset, 2 * tokenRadius + vOffset];
  const [x, y] = [width - chainRadius, height - chainRadius];
  const ring = chainRadius + clipSize;
  const hole = `M${x - ring} ${y}a${ring} ${ring} 0 1 0 ${2 * ring} 0a${ring} ${ring} 0 1 0 ${-2 * ring} 0Z`;

  return (
    <ScalableSvg size={[width, height]}>
      <Defs>
        <ClipPath id={tokenClip}>
          <Circle cx={tokenRadius} cy={tokenRadius} r={tokenRadius} />
        </ClipPath>
        <ClipPath id={ringClip}>
          <Path d={`M0 0H${width + clipSize}V${height + clipSize}H0Z${hole}`} clipRule="evenodd" />
        </ClipPath>
        <ClipPath id={chainClip}>
          <Circle cx={x} cy={y} r={chainRadius} />
        </ClipPath>
      </Defs>
      {!!tokenIcon && (
        <G clipPath={chainIcon ? `url(#${ringClip})` : undefined}>
          <Image
            href={{ uri: tokenIcon }}
            width={2 * tokenRadius}
            height={2 * tokenRadius}
            preserveAspectRatio="xMidYMid slice"
            clipPath={`url(#${tokenClip})`}
          />
        </G>
      )}
      {!!chainIcon && (
        <Image
          href={{ uri: chainIcon }}
          x={x - chainRadius}
          y={y - chainRadius}
          width={2 * chainRadius}
          height={2 * chainRadius}
          clipPath={`url(#${chainClip})`}
        />
      )}
    </ScalableSvg>
  );
}
