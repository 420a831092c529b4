import { useId, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Defs, LinearGradient, Path, Stop, Svg } from 'react-native-svg';

interface Props {
  width: number;
  height: number;
  borderRadius: number;
  strokeWidth?: number;
  /** From 0 to 100. */
  progress: number;
  startColor: string;
  endColor: string;
  emptyColor: string;
  /** Stand in its middle. */
  children?: ReactNode;
  testID?: string;
}

/** A rounded outline that fills clockwise from the middle of its top. */
export function RectangleProgress({
  width,
  height,
  borderRadius,
  strokeWidth = 2,
  progress,
  startColor,
  endColor,
  emptyColor,
  children,
  testID,
}: Props) {
  const gradient = useId();
  const inset = strokeWidth / 2;
  const radius = Math.max(0, Math.min(borderRadius, width / 2, height / 2) - inset);
  const across = width - strokeWidth - 2 * radius;
  const down = height - strokeWidth - 2 * radius;
  const corner = (x: number, y: number) => `a${radius} ${radius} 0 0 1 ${x * radius} ${y * radius}`;
  const line = {
    d: `M${width / 2} ${inset}h${across / 2}${corner(1, 1)}v${down}${corner(-1, 1)}h${-across}${corner(-1, -1)}v${-down}${corner(1, -1)}Z`,
    fill: 'none',
    strokeWidth,
  };
  const length = 2 * (across + down + Math.PI * radius);

  return (
    <View
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={progress}
      style={[styles.box, { width, height }]}
      testID={testID}
    >
      <Svg width={width} height={height} style={StyleSheet.absoluteFill}>
        <Defs>
          <LinearGradient id={gradient}>
            <Stop offset={0} stopColor={startColor} />
            <Stop offset={1} stopColor={endColor} />
          </LinearGradient>
        </Defs>
        <Path {...line} stroke={emptyColor} />
        {progress > 0 && (
          <Path
            {...line}
            stroke={`url(#${gradient})`}
            strokeLinecap="round"
            strokeDasharray={[(length * progress) / 100, length]}
          />
        )}
      </Svg>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
});
