import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextStyles, rem } from 'src/shared/design';

export const HEADER_HEIGHT = rem(50);

/** The row above a section of a vertical list. */
export const Title = memo(function Title({ text }: { text: string }) {
  return (
    <View style={styles.row}>
      <TextStyles.TitleS role="heading" numberOfLines={1} maxFontSizeMultiplier={1.6}>
        {text}
      </TextStyles.TitleS>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { height: HEADER_HEIGHT, justifyContent: 'center', paddingHorizontal: rem(6) },
});
