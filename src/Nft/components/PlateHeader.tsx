import { useId, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Defs, LinearGradient, Path, Stop, Svg } from 'react-native-svg';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { heroScreen } from 'src/shared/testIds';

/** The head of a card about levels: a plate that fades out at both ends, with a tab in its middle. */
export const PlateHeader = ({ children }: { children: ReactNode }) => (
  <View style={styles.header} testID={heroScreen.header}>
    <LevelHeader />
    <TextStyles.CalloutM role="heading">{children}</TextStyles.CalloutM>
  </View>
);

function LevelHeader() {
  const [fill, line] = [useId(), useId()];
  const fade = (id: string, strength: number) => (
    <LinearGradient id={id}>
      <Stop offset={0} stopColor={Colors.white} stopOpacity={0} />
      <Stop offset={0.5} stopColor={Colors.white} stopOpacity={strength} />
      <Stop offset={1} stopColor={Colors.white} stopOpacity={0} />
    </LinearGradient>
  );
  return (
    <Svg
      width="100%"
      height="100%"
      viewBox="0 0 344 30"
      preserveAspectRatio="none"
      style={StyleSheet.absoluteFill}
    >
      <Defs>
        {fade(fill, 0.14)}
        {fade(line, 0.4)}
      </Defs>
      <Path
        d="M4.5 0.5H339.5Q343.5 0.5 343.5 4.5V19Q343.5 23 339.5 23H228L220 29.5H124L116 23H4.5Q0.5 23 0.5 19V4.5Q0.5 0.5 4.5 0.5Z"
        fill={`url(#${fill})`}
        stroke={`url(#${line})`}
      />
    </Svg>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', justifyContent: 'center', height: rem(30) },
});
