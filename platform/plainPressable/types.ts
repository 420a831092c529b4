import type { ComponentType } from 'react';
import type { ViewProps } from 'react-native';

/** A touchable that looks the same while it is pressed. */
export type PlainPressable = ComponentType<ViewProps & { onPress: () => void }>;
