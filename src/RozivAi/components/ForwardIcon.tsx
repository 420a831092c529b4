import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { mirrored } from 'libs/design-kit/mirrored';
import { Icon } from 'src/shared/design';

/** Points in reading direction. */
export const ForwardIcon = (props: ComponentProps<typeof Icon>) => (
  <View style={mirrored}>
    <Icon {...props} />
  </View>
);
