import { useId } from 'react';
import { Defs, LinearGradient, Path, Rect, Stop, type SvgProps } from 'react-native-svg';
import { Colors } from 'src/shared/design';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';

interface FadeProps {
  id: string;
  /** Where the colour begins to show, from 0 at the top to 1. */
  from: number;
  opacity: number;
}

const Fade = ({ id, from, opacity }: FadeProps) => (
  <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
    <Stop offset={from} stopColor={Colors.white} stopOpacity={0} />
    <Stop offset={1} stopColor={Colors.white} stopOpacity={opacity} />
  </LinearGradient>
);

const filling = { width: '100%', height: '100%', preserveAspectRatio: 'none' } as const;

/** Frames the legs. */
export function GameplayNftBackground(props: SvgProps) {
  const line = useId();
  return (
    <ScalableSvg size={[156, 156]} {...filling} {...props}>
      <Defs>
        <Fade id={line} from={0.3} opacity={0.1} />
      </Defs>
      <Rect x={0.5} y={0.5} width={155} height={155} rx={6} fill="#0A051C" stroke={`url(#${line})`} />
    </ScalableSvg>
  );
}

/** Frames the score, and leaves room for the accuracy under its lower edge. */
export function GameplayNftFinalScoreBackground(props: SvgProps) {
  const [haze, line] = [useId(), useId()];
  return (
    <ScalableSvg size={[213, 229]} {...filling} {...props}>
      <Defs>
        <Fade id={haze} from={0.27} opacity={0.1} />
        <Fade id={line} from={0.5} opacity={0.06} />
      </Defs>
      <Path
        d="M12.5 .5H200.5A12 12 0 0 1 212.5 12.5V216.5A12 12 0 0 1 200.5 228.5H195C190 228.5 188 215.5 174 215.5H38C24 215.5 23 228.5 18 228.5H12.5A12 12 0 0 1 .5 216.5V12.5A12 12 0 0 1 12.5 .5Z"
        fill={`url(#${haze})`}
        stroke={`url(#${line})`}
      />
    </ScalableSvg>
  );
}
