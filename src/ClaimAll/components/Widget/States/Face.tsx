// What the widget's faces are made of.
import type { ComponentProps } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { ImageBackground } from 'src/shared/ui/FastImage/ImageBackground';

export const FACE_RADIUS = 16;

export const Face = ({ style, ...props }: ComponentProps<typeof ImageBackground>) => (
  <ImageBackground {...props} style={[styles.face, style]} />
);

export const Row = ({ style, ...props }: ViewProps) => <View {...props} style={[styles.row, style]} />;

/** Takes the width that the rest of its row leaves. */
export const Column = (props: ViewProps) => <View {...props} style={styles.column} />;

export const Title = ({ message }: { message: MessageDescriptor }) => (
  <TextStyles.Footnote allowFontScaling={false} style={styles.title}>
    <FormattedMessage {...message} />
  </TextStyles.Footnote>
);

export const Body = ({ message }: { message: MessageDescriptor }) => (
  <TextStyles.CalloutM allowFontScaling={false}>
    <FormattedMessage {...message} />
  </TextStyles.CalloutM>
);

const styles = StyleSheet.create({
  face: { borderRadius: rem(FACE_RADIUS), overflow: 'hidden', backgroundColor: Colors.violet },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(12),
    minHeight: rem(80),
    paddingHorizontal: rem(16),
  },
  column: { flex: 1, alignItems: 'flex-start', paddingVertical: rem(12) },
  title: { color: Colors.white80 },
});
