import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { TextStyles } from 'src/shared/design';

/** The values of a message with a bold part. */
export const withBold = { Bold: (chunks: ReactNode) => <Text style={TextStyles.BoldFont}>{chunks}</Text> };
