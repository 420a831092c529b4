import { BlurView as SystemBlur } from 'expo-blur';
import { View, type ViewProps } from 'react-native';
import { OS } from 'platform/os';
import { Colors } from 'src/shared/design/Colors';

interface Props extends ViewProps {
  blurType?: 'dark' | 'light';
  /** The radius, up to 25. */
  blurAmount?: number;
  /** The plain colour that stands in for the blur on Android. */
  reducedTransparencyFallbackColor?: string;
}

export const BlurView = ({
  blurType = 'dark',
  blurAmount = 10,
  reducedTransparencyFallbackColor: backgroundColor = Colors.darkPurple60,
  ...props
}: Props) =>
  OS === 'android' ? (
    <View {...props} style={[{ backgroundColor }, props.style]} />
  ) : (
    <SystemBlur {...props} tint={blurType} intensity={blurAmount * 4} />
  );
