import { StyleSheet, View } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { mirrored } from 'libs/design-kit/mirrored';
import { Colors, rem } from 'src/shared/design';
import { StrokedIcon } from './StrokedIcon';

export const ChevronRight = (props: SvgProps) => (
  <StrokedIcon size={[12, 12]} path="M4.5 2L8.5 6L4.5 10" strokeWidth={1.7} {...props} />
);

/** Stands at the end of a pill, and says that it can be tapped. */
export const ChevronBadge = ({ testID }: { testID?: string }) => (
  <View style={[styles.badge, mirrored]} testID={testID}>
    <ChevronRight />
  </View>
);

const styles = StyleSheet.create({
  badge: { padding: rem(4), borderRadius: rem(10), backgroundColor: Colors.white10 },
});
