/*
 * Draws a rounded triangle with an exclamation mark, in an orange gradient for a warning and in
 * plain red otherwise.
 */
import { useId } from 'react';
import { LinearGradient } from 'react-native-svg';
import { Defs, Path, Stop, type SvgProps } from 'react-native-svg';
import { Colors } from 'src/shared/design';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';

export function ExclamationIcon({ type, ...props }: SvgProps & { type?: 'warning' }) {
  // The fill refers to the gradient by id, and in a browser ids are shared by the whole page, so
  // each icon needs its own.
  const id = useId();
  return (
    <ScalableSvg size={[32, 32]} {...props}>
      <Defs>
        <LinearGradient id={id}>
          <Stop offset={0} stopColor="#FFAE57" />
          <Stop offset={1} stopColor="#FFC180" />
        </LinearGradient>
      </Defs>
      <Path
        d="M12.5 5a4 4 0 0 1 7 0L30 23a4 4 0 0 1-3.5 6h-21A4 4 0 0 1 2 23Z"
        fill={type === 'warning' ? `url(#${id})` : '#FF2626'}
      />
      <Path d="M16 11v7M16 23v.1" stroke={Colors.white} strokeWidth={3} strokeLinecap="round" />
    </ScalableSvg>
  );
}
